import { useState } from "react";
import { InfoFloatingModal } from "@/components/base/InfoFloatingModal";
import { translate } from "@/texts/translate";

type Notice = { outcome: "added" | "failed" | null; count: number };

/** `onSuccess` and `onError` are for the screen's hearts, `notice` for its `FavoriteNotices`. */
export function useFavoriteNotices() {
  const [notice, setNotice] = useState<Notice>({ outcome: null, count: 0 });
  const show = (outcome: Notice["outcome"]) =>
    setNotice(({ count }) => ({ outcome, count: count + 1 }));
  return {
    onSuccess: () => show("added"),
    onError: () => show("failed"),
    notice: { ...notice, onClose: () => show(null) },
  };
}

type Props = { onClose: () => void; offsetBottom?: number };

/** Each notice gets a new `key`, which restarts the timer that closes it. */
export function FavoriteNotices({ outcome, count, ...place }: Notice & Props) {
  if (outcome === "added") return <FavFloatingModal key={count} visible {...place} />;
  return (
    <InfoFloatingModal
      key={count}
      {...place}
      visible={outcome === "failed"}
      type="error"
      primaryIcon
      title={translate("pdp.favoritesErrorTitle")}
      description={translate("pdp.toastErrorSubtitle")}
    />
  );
}

function FavFloatingModal(props: Props & { visible: boolean }) {
  const description = translate("plp.favFloatingModal.title");
  return <InfoFloatingModal {...props} type="success" primaryIcon description={description} />;
}
