import { BottomSheetFooter, type BottomSheetFooterProps } from "@gorhom/bottom-sheet";
import { createContext, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { CustomButton } from "@/components/kit/CustomButton";
import type { SheetButton } from "@/components/kit/SheetProps";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const PADDING = spacing.mediumSmall;

type Footer = {
  buttons?: readonly SheetButton[];
  closeButton: boolean;
  onClose?: () => void;
  bottomInset: number;
};

/**
 * `BottomSheet` mounts the footer anew for every new `footerComponent`. `SheetFooter` therefore
 * stays the same function and gets its values from this context.
 */
export const SheetFooterContext = createContext<Footer>({ closeButton: false, bottomInset: 0 });

export function SheetFooter({ animatedFooterPosition }: BottomSheetFooterProps) {
  const { buttons, closeButton, onClose, bottomInset } = useContext(SheetFooterContext);
  const closing: SheetButton[] = closeButton
    ? [{ title: translate("pdp.closeText"), onPress: onClose }]
    : [];
  return (
    <BottomSheetFooter animatedFooterPosition={animatedFooterPosition}>
      <View style={[styles.band, { paddingBottom: PADDING + bottomInset }]}>
        {(buttons?.length ? buttons : closing).map(({ style, ...button }) => (
          <CustomButton key={button.title} {...button} style={[styles.button, style]} />
        ))}
      </View>
    </BottomSheetFooter>
  );
}

const styles = StyleSheet.create({
  band: {
    gap: spacing.small,
    paddingHorizontal: spacing.medium,
    paddingTop: PADDING,
    borderTopWidth: 1,
    borderTopColor: colors.palette.grey150,
    backgroundColor: colors.palette.neutral100,
  },
  button: { alignSelf: "stretch" },
});
