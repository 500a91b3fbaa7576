import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ModalFrame, type ModalSettings } from "@/components/kit/ModalFrame";

export type ShownDialog = { content: ReactNode; settings: ModalSettings };

type Props = {
  children: ReactNode;
  dialog: ShownDialog | null;
  /** A press beside the dialog does not close it. */
  modalBlock: boolean;
  onHide: () => void;
};

/** What a modal host draws: the app, and one dialog above it. */
export function ModalLayer({ children, dialog, modalBlock, onHide }: Props) {
  return (
    <View style={styles.fill}>
      <View aria-hidden={dialog !== null} style={styles.fill}>
        {children}
      </View>
      {dialog && (
        <ModalFrame
          content={dialog.content}
          onBackdropPress={modalBlock ? () => {} : onHide}
          {...dialog.settings}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
