import BottomSheet, { BottomSheetScrollView } from "@gorhom/bottom-sheet";
import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { SheetBackdrop } from "@/components/kit/SheetBackdrop";
import { SheetFooter, SheetFooterContext } from "@/components/kit/SheetFooter";
import { SheetHeading } from "@/components/kit/SheetHeading";
import type { SheetProps } from "@/components/kit/SheetProps";
import { useBottomBars } from "@/components/kit/useBottomBars";
import { useDialog } from "@/components/kit/useDialog";
import { useSheet } from "@/components/kit/useSheet";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const MAX_HEIGHT = 600;

/** What always stays free above the sheet, also on a small phone. */
const ROOM_ABOVE = 48;

/** Room for a title, a field and the buttons. With less left, the keyboard raises the sheet less. */
const ROOM_TO_TYPE = 280;

/** Takes up the speed of the finger and settles without a bounce. */
const SPRING = {
  stiffness: 400,
  damping: 40,
  mass: 1,
  overshootClamping: true,
  energyThreshold: 3e-6,
};

type Props = SheetProps & { onClosed: () => void };

/** Rises when it is mounted and tells when it has closed. */
export function OpenSheet({
  visible,
  onClose,
  onClosed,
  title,
  accessibilityLabel,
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
  const [room, setRoom] = useState(0);
  const { sheet, dismiss, onShut } = useSheet({
    visible,
    dismissible,
    hasRoom: room > 0,
    onClose,
    onClosed,
  });
  const openness = useSharedValue(-1);
  const { tabBar, phoneBar } = useBottomBars();
  const bottomInset = tabBar + phoneBar + footerBottomInset;

  useDialog(view, visible, dismiss);

  const hasFooter = showFooter || closeButton || buttons !== undefined;
  const footerRoom = (buttons?.length ?? 0) > 1 ? spacing.giantXxL : spacing.largest;
  const roomBelow = keyboardOffset > 0 ? keyboardOffset + 20 : footerRoom + bottomInset;
  const raisedBy = Math.max(0, Math.min(keyboardOffset / 2, room - ROOM_ABOVE - ROOM_TO_TYPE));

  return (
    <View
      ref={view}
      accessibilityViewIsModal
      aria-label={accessibilityLabel || title || subtitle || translate("components.dialog")}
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
            backgroundComponent={null}
            bottomInset={raisedBy}
            enablePanDownToClose={dismissible}
            footerComponent={hasFooter ? SheetFooter : undefined}
            handleComponent={null}
            keyboardBehavior="interactive"
            keyboardBlurBehavior="restore"
            maxDynamicContentSize={Math.min(MAX_HEIGHT, room - raisedBy - ROOM_ABOVE)}
            onClose={onShut}
            style={styles.sheet}
          >
            <BottomSheetScrollView
              contentContainerStyle={styles.content}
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
              <View style={{ height: roomBelow }} />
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
  content: { padding: spacing.medium, paddingBottom: 0 },
  sheet: {
    overflow: "hidden",
    borderTopLeftRadius: spacing.medium,
    borderTopRightRadius: spacing.medium,
    backgroundColor: colors.palette.neutral100,
  },
});
