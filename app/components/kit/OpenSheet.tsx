import BottomSheet, { BottomSheetScrollView } from "@gorhom/bottom-sheet";
import { type ReactNode, useEffect, useRef, useState } from "react";
import {
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from "react-native";
import { Easing, useSharedValue } from "react-native-reanimated";
import { SheetBackdrop } from "@/components/kit/SheetBackdrop";
import { type SheetButton, SheetFooter, SheetFooterContext } from "@/components/kit/SheetFooter";
import { SheetHeading } from "@/components/kit/SheetHeading";
import { useBottomInset } from "@/components/kit/useBottomInset";
import { useDialog } from "@/components/kit/useDialog";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const MAX_HEIGHT = 600;

/** What always stays free above the sheet, also on a small phone. */
const ROOM_ABOVE = 48;

/** Takes up the speed of the finger and settles without a bounce. */
const SPRING = {
  stiffness: 400,
  damping: 40,
  mass: 1,
  overshootClamping: true,
  energyThreshold: 3e-6,
};

const LEAVING = { duration: 200, easing: Easing.in(Easing.quad) };

export type SheetProps = {
  visible: boolean;
  /** Called after every close, and also when a close is asked for: safe to repeat. */
  onClose?: () => void;
  /** Texts are shown as they are: translated by the caller. */
  title?: string;
  subtitle?: string;
  children?: ReactNode;
  buttons?: readonly SheetButton[];
  /** "Cerrar" in the footer, when there are no `buttons`. */
  closeButton?: boolean;
  showFooter?: boolean;
  titleCustomStyle?: StyleProp<TextStyle>;
  subTitleCustomStyle?: StyleProp<TextStyle>;
  closeButtonOnHeader?: boolean;
  /** Height of the on-screen keyboard, from hosts with text fields. */
  keyboardOffset?: number;
  /** A swipe down and a press on the backdrop may close the sheet. */
  dismissible?: boolean;
  footerBottomInset?: number;
  keyboardShouldPersistTaps?: ScrollViewProps["keyboardShouldPersistTaps"];
};

type Props = SheetProps & { onClosed: () => void };

/** Rises when it is mounted and tells when it has closed. */
export function OpenSheet({
  visible,
  onClose,
  onClosed,
  title,
  subtitle,
  children,
  buttons,
  closeButton = false,
  showFooter = true,
  titleCustomStyle,
  subTitleCustomStyle,
  closeButtonOnHeader = false,
  keyboardOffset = 0,
  dismissible = true,
  footerBottomInset = 0,
  keyboardShouldPersistTaps,
}: Props) {
  const view = useRef<View>(null);
  const sheet = useRef<BottomSheet>(null);
  const [room, setRoom] = useState(0);
  const openness = useSharedValue(-1);
  const bottomInset = useBottomInset() + footerBottomInset;

  useEffect(() => {
    if (visible) sheet.current?.snapToIndex(0);
    else sheet.current?.close(LEAVING);
  }, [visible]);

  function close() {
    sheet.current?.close(LEAVING);
    onClose?.();
  }

  function dismiss() {
    if (dismissible) close();
  }

  useDialog(view, visible, dismiss);

  const hasFooter = showFooter || closeButton || buttons !== undefined;
  const footerRoom = (buttons?.length ?? 0) > 1 ? spacing.giantXxL : spacing.largest;
  const paddingBottom = keyboardOffset > 0 ? keyboardOffset + 20 : footerRoom + bottomInset;

  return (
    <View
      ref={view}
      accessibilityViewIsModal
      aria-label={title}
      aria-modal
      onAccessibilityEscape={dismiss}
      onLayout={(event) => setRoom(event.nativeEvent.layout.height)}
      pointerEvents="box-none"
      role="dialog"
      style={styles.layer}
    >
      <SheetBackdrop isPressable={visible} onPress={dismiss} openness={openness} />
      {room > 0 && (
        <SheetFooterContext value={{ buttons, closeButton, onClose, bottomInset }}>
          <BottomSheet
            ref={sheet}
            accessibilityLabel={null}
            accessibilityRole={null}
            accessible={false}
            android_keyboardInputMode="adjustResize"
            animatedIndex={openness}
            animationConfigs={SPRING}
            bottomInset={keyboardOffset / 2}
            enablePanDownToClose={dismissible}
            footerComponent={hasFooter ? SheetFooter : undefined}
            handleComponent={null}
            keyboardBehavior="interactive"
            keyboardBlurBehavior="restore"
            maxDynamicContentSize={Math.min(MAX_HEIGHT, room - ROOM_ABOVE)}
            onChange={(index) => {
              // The host changed its mind before the sheet had risen.
              if (index >= 0 && !visible) sheet.current?.close(LEAVING);
            }}
            onClose={() => {
              onClosed();
              onClose?.();
            }}
            style={styles.sheet}
          >
            <BottomSheetScrollView
              contentContainerStyle={{ padding: spacing.medium, paddingBottom }}
              keyboardShouldPersistTaps={keyboardShouldPersistTaps}
              showsVerticalScrollIndicator={false}
            >
              <SheetHeading
                title={title}
                titleStyle={titleCustomStyle}
                subtitle={subtitle}
                subtitleStyle={subTitleCustomStyle}
                hasCloseIcon={closeButtonOnHeader}
                onClose={onClose}
              />
              {children}
            </BottomSheetScrollView>
          </BottomSheet>
        </SheetFooterContext>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Android draws by elevation first, and screens have raised cards and bars.
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, elevation: 24 },
  sheet: {
    overflow: "hidden",
    borderTopLeftRadius: spacing.medium,
    borderTopRightRadius: spacing.medium,
    backgroundColor: colors.palette.neutral100,
  },
});
