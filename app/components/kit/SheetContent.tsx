import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from "@gorhom/bottom-sheet";
import { type ReactNode, useRef } from "react";
import { type HostInstance, StyleSheet, View } from "react-native";
import type { SheetProps } from "@/components/kit/SheetProps";
import { spacing } from "@/theme/spacing";

/** Room below a field for the line that says what is wrong. */
const ERROR_ROOM = spacing.large + spacing.tiny;

type Props = Pick<SheetProps, "keyboardShouldPersistTaps"> & {
  children: ReactNode;
  /** Room for the sheet's buttons, which cover the end of the content. */
  roomBelow: number;
  /** Whether the on-screen keyboard is open. */
  isTyping: boolean;
};

export function SheetContent({ children, roomBelow, isTyping, keyboardShouldPersistTaps }: Props) {
  const scroller = useRef<BottomSheetScrollViewMethods>(null);
  const content = useRef<View>(null);
  const field = useRef<HostInstance>(null);
  const height = useRef(0);

  /** Scrolls the focused field above the sheet's buttons. Phones would leave the field behind them. */
  function showField() {
    if (!isTyping || !content.current) return;
    field.current?.measureLayout(content.current, (_left, top, _width, fieldHeight) => {
      const y = top + fieldHeight + ERROR_ROOM + roomBelow - height.current;
      scroller.current?.scrollTo({ y: Math.max(0, y) });
    });
  }

  return (
    <BottomSheetScrollView
      ref={scroller}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        showField();
      }}
      showsVerticalScrollIndicator={false}
    >
      <View
        ref={content}
        onFocus={({ target }) => {
          field.current = target;
          showField();
        }}
        style={[styles.content, { paddingBottom: roomBelow }]}
      >
        {children}
      </View>
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({ content: { padding: spacing.medium } });
