import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { DialogCard } from "@/components/kit/DialogCard";
import { useDialogName } from "@/components/kit/useDialogName";
import { SkeletonPlaceholderModalInviteList } from "@/components/lists/SkeletonPlaceholderModalInviteList";

type Props = { name: string; isLoading: boolean; onClose: () => void; children: ReactNode };

export function InviteCard({ name, isLoading, onClose, children }: Props) {
  useDialogName(name);
  return (
    <DialogCard isXVisible={!isLoading} onClose={onClose} style={styles.card}>
      {isLoading ? <SkeletonPlaceholderModalInviteList /> : children}
    </DialogCard>
  );
}

const styles = StyleSheet.create({ card: { width: "90%", maxWidth: 400 } });
