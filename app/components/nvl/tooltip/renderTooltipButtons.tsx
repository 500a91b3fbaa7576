import { StyleSheet, View } from "react-native";
import { NVLButton } from "@/components/nvl/NVLButton";
import { StyledText } from "@/components/nvl/StyledText";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

export function renderTooltipButtons(
  txContent: TextKey,
  isActive: boolean,
  onSkip: () => void,
  onNext: () => void,
  step: number,
  totalSteps = 4,
) {
  const isLast = isActive || step >= totalSteps - 1;
  const button = { hitSlop: spacing.extraSmall, textStyle: styles.label };
  return (
    <>
      <StyledText
        tx={txContent}
        containerStyle={styles.text}
        style={styles.run}
        customStyle={[styles.run, styles.marked]}
      />
      {isLast ? (
        <NVLButton
          {...button}
          tx="tutorial.endTutorial"
          onPress={onSkip}
          style={[styles.button, styles.finish]}
        />
      ) : (
        <View style={styles.row}>
          <NVLButton
            {...button}
            preset="ghost"
            tx="selectBranchScreen.button"
            onPress={onSkip}
            style={styles.button}
          />
          <NVLButton {...button} tx="stepper.after" onPress={onNext} style={styles.button} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  text: { marginBottom: spacing.small, lineHeight: 20 },
  run: { fontSize: 14, lineHeight: 20, color: colors.palette.blue100 },
  marked: { fontFamily: typography.primary.bold },
  row: { flexDirection: "row", marginTop: spacing.small, marginBottom: spacing.tiny },
  button: { width: "50%", height: 25 },
  finish: { marginTop: spacing.extraSmall },
  label: { fontSize: 14, lineHeight: 20 },
});
