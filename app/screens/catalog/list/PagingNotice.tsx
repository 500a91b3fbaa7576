import { useEffect, useState } from "react";
import { InfoFloatingModal } from "@/components/base/InfoFloatingModal";
import { translate } from "@/texts/translate";

type Props = { hasFailed: boolean; offsetBottom: number };

export function PagingNotice({ hasFailed, offsetBottom }: Props) {
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    if (hasFailed) setVisible(true);
  }, [hasFailed]);
  return (
    <InfoFloatingModal
      visible={visible}
      onClose={() => setVisible(false)}
      type="error"
      primaryIcon
      title={translate("plp.error.title")}
      description={translate("plp.error.pagination")}
      offsetBottom={offsetBottom}
    />
  );
}
