import { StyleSheet } from "react-native";
import { BottomSheetModal } from "@/components/kit/BottomSheetModal";
import { CustomVStyledText } from "@/components/kit/CustomVStyledText";
import { settings } from "@/config/settings";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { openAddress } from "@/utils/openAddress";

const { blue100, grey900 } = colors.palette;

type Props = { isOpen: boolean; setIsOpen: (isOpen: boolean) => void };

export function ReturnPolicyModal({ isOpen, setIsOpen }: Props) {
  return (
    <BottomSheetModal
      visible={isOpen}
      onClose={() => setIsOpen(false)}
      closeButton
      title={translate("pdp.returnPolicyModalTitle")}
      titleCustomStyle={styles.title}
    >
      <CustomVStyledText
        text={translate("pdp.returnPolicyModalText")}
        style={styles.text}
        customParagraph={[
          { tag: "custom", customStyle: styles.bold },
          { tag: "customLink", customStyle: styles.link, onPress: openQuestions },
        ]}
      />
    </BottomSheetModal>
  );
}

function openQuestions() {
  openAddress(`${settings.retailerSite}/preguntas-frecuentes`).catch(() =>
    console.warn("Nothing opened the frequent questions"),
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: spacing.medium },
  text: {
    ...typography.styles.bodyM("", grey900),
    marginBottom: spacing.medium,
    textAlign: "center",
  },
  bold: typography.styles.BodyMBold("", grey900),
  link: { ...typography.styles.BodyMBold("", blue100), textDecorationLine: "underline" },
});
