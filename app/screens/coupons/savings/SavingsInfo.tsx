import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { useDialogName } from "@/components/kit/useDialogName";
import { Modal } from "@/components/nvl/modal/Modal";
import { StyledText } from "@/components/nvl/StyledText";
import { savingsStyles } from "@/screens/coupons/savings/savingsStyles";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const infoImage = require("@/assets/images/infoImage.svg");

const entries = [
  ["savings.whatYouBought", "savings.infoDescription1"],
  ["savings.whatYouSaved", "savings.infoDescription2"],
  ["savings.whatYouPaid", "savings.infoDescription3"],
] as const;

export function SavingsInfo({ onClose }: { onClose: () => void }) {
  useDialogName(translate("savings.explain"));
  return <Modal image={infoImage} onClose={onClose} ContentComponent={Entries} />;
}

function Entries() {
  return entries.map(([title, description]) => (
    <View key={title} style={styles.entry}>
      <Text accessibilityRole="header" tx={title} style={savingsStyles.marked} />
      <StyledText
        tx={description}
        containerStyle={styles.text}
        style={styles.text}
        customStyle={[styles.text, styles.bold]}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  entry: { alignSelf: "stretch", marginTop: spacing.small, paddingHorizontal: spacing.extraSmall },
  text: { fontSize: 14, lineHeight: 19, color: colors.palette.grey900 },
  bold: { fontFamily: typography.primary.bold },
});
