import BottomSheet, { type BottomSheetProps, BottomSheetScrollView } from "@gorhom/bottom-sheet";
import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SpokenHeading } from "@/components/base/SpokenHeading";
import { LoadingOverlay } from "@/components/kit/LoadingOverlay";
import { SheetBackdrop } from "@/components/kit/SheetBackdrop";
import { SheetBackground } from "@/components/kit/SheetBackground";
import { useDialog } from "@/components/kit/useDialog";
import {
  type BottomSheetHeading,
  BottomSheetHeadingContext,
  BottomSheetModalHeader,
} from "@/components/nvl/BottomSheetModalHeader";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";

const CLOSED = -1;

export type BottomSheetHandle = {
  expand: () => void;
  collapse: () => void;
  close: () => void;
  snapToIndex: (index: number) => void;
};

type Props = Omit<BottomSheetHeading, "close" | "onBackPress" | "onClosePress"> &
  Pick<
    BottomSheetProps,
    "enablePanDownToClose" | "enableContentPanningGesture" | "backgroundStyle"
  > & {
    ref?: Ref<BottomSheetHandle>;
    /** Heights above the bottom edge in points, or shares of the screen such as "75%". */
    snapPoints: (number | string)[];
    initialSnapIndex?: number;
    /** What screen readers call a sheet while it has no title. */
    accessibilityLabel?: string;
    enableScroll?: boolean;
    isLoading?: boolean;
    backdropOpacity?: number;
    /** Called after every close, whoever asked for it. */
    onClose?: () => void;
    /** Called when the user asks the sheet to leave. */
    onClosing?: () => void;
    onStateChange?: (index: number) => void;
    /** These take the place of closing the sheet when the header's icons are pressed. */
    closeAction?: () => void;
    backAction?: () => void;
    children?: ReactNode;
  };

/** A sheet of fixed heights that its owner moves by `ref`; its content lives on while it is closed. */
export function BottomSheetModal({
  ref,
  snapPoints,
  initialSnapIndex = CLOSED,
  accessibilityLabel = translate("components.dialog"),
  enablePanDownToClose = true,
  enableContentPanningGesture = true,
  backgroundStyle,
  enableScroll = true,
  isLoading = false,
  backdropOpacity,
  onClose,
  onClosing,
  onStateChange,
  closeAction,
  backAction,
  children,
  ...heading
}: Props) {
  const view = useRef<View>(null);
  const sheet = useRef<BottomSheet>(null);
  const openness = useSharedValue(initialSnapIndex);
  const insets = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(initialSnapIndex !== CLOSED);
  const hasRisen = useRef(isOpen);
  const close = () => {
    onClosing?.();
    sheet.current?.close();
  };
  const leave = heading.backButton ? (backAction ?? close) : close;
  const title = heading.title || (heading.titleTx && translate(heading.titleTx));

  useImperativeHandle(ref, () => ({
    expand: () => sheet.current?.expand(),
    collapse: () => sheet.current?.collapse(),
    // A closed sheet whose screen was hidden would take it for a change of place.
    close: () => isOpen && sheet.current?.close(),
    snapToIndex: (index) => sheet.current?.snapToIndex(index),
  }));

  function handleMove(to: number) {
    if (to === CLOSED) return;
    hasRisen.current = true;
    setIsOpen(true);
  }

  /** No change of index tells of a sheet that is closed while it still rises. */
  function handleClosed() {
    if (!hasRisen.current) return;
    hasRisen.current = false;
    setIsOpen(false);
    onClose?.();
  }

  const bottomRoom = { paddingBottom: Math.max(insets.bottom, spacing.medium) };
  return (
    <View
      ref={view}
      aria-hidden={!isOpen}
      aria-label={title || accessibilityLabel}
      aria-modal={isOpen}
      onAccessibilityEscape={leave}
      pointerEvents="box-none"
      role="dialog"
      style={styles.layer}
    >
      {isOpen && (
        <>
          <OpenDialog view={view} onLeave={leave} />
          <SheetBackdrop
            isPressable
            onPress={close}
            openness={openness}
            opacity={backdropOpacity}
          />
          {/* The sheet puts its header after the content, where screen readers find it last. */}
          {title && !heading.renderHeader ? <SpokenHeading text={title} /> : null}
        </>
      )}
      <BottomSheetHeadingContext
        value={{
          ...heading,
          close,
          onBackPress: backAction ?? close,
          onClosePress: closeAction ?? close,
        }}
      >
        <BottomSheet
          ref={sheet}
          accessible={false}
          accessibilityLabel={null}
          accessibilityRole={null}
          animatedIndex={openness}
          backgroundComponent={SheetBackground}
          backgroundStyle={[styles.background, backgroundStyle]}
          enableContentPanningGesture={enableContentPanningGesture}
          enableDynamicSizing={false}
          enableOverDrag={false}
          enablePanDownToClose={enablePanDownToClose}
          handleComponent={BottomSheetModalHeader}
          index={initialSnapIndex}
          onAnimate={(_, to) => handleMove(to)}
          onChange={(index) => {
            handleMove(index);
            onStateChange?.(index);
          }}
          onClose={handleClosed}
          // Else the sheet reaches below the screen, where a browser could scroll to.
          overDragResistanceFactor={0}
          snapPoints={snapPoints.map((point) =>
            typeof point === "number" ? point + insets.bottom : point,
          )}
        >
          <View style={[styles.content, !isOpen && styles.hidden]}>
            {enableScroll ? (
              <BottomSheetScrollView
                contentContainerStyle={[styles.scrolled, bottomRoom]}
                showsVerticalScrollIndicator={false}
              >
                {children}
              </BottomSheetScrollView>
            ) : (
              <View style={[styles.content, bottomRoom]}>{children}</View>
            )}
          </View>
          {isLoading && <LoadingOverlay />}
        </BottomSheet>
      </BottomSheetHeadingContext>
    </View>
  );
}

function OpenDialog({
  view,
  onLeave,
}: {
  view: React.RefObject<View | null>;
  onLeave: () => void;
}) {
  useDialog(view, true, onLeave);
  return null;
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, elevation: 24 },
  background: {
    backgroundColor: colors.palette.neutral100,
    borderRadius: 0,
    borderTopLeftRadius: spacing.large,
    borderTopRightRadius: spacing.large,
    ...shadows.softMini,
  },
  content: { flex: 1 },
  scrolled: { flexGrow: 1 },
  hidden: { display: "none" },
});
