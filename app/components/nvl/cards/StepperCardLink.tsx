import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";

const { blue100, lightBlue400, neutral100 } = colors.palette;

const HEIGHT = 22;

type Props = { index: number; labelTipText?: string };

/** The step's number on the top edge of its card, with a line to the previous card. */
export function StepperCardLink({ index, labelTipText = "" }: Props) {
  const isFirst = index === 0;
  return (
    <View
      style={[
        styles.link,
        labelTipText ? styles.wideLink : styles.roundLink,
        !isFirst && styles.joined,
      ]}
    >
      {!isFirst && (
        <>
          <View style={styles.dot} />
          <View style={styles.bar} />
        </>
      )}
      <View style={[styles.badge, labelTipText ? styles.pill : styles.circle]}>
        <Text size="sm" weight="bold" numberOfLines={1} style={styles.text}>
          {labelTipText + (index + 1)}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  link: { position: "absolute", zIndex: 1, top: -HEIGHT / 2, alignItems: "center" },
  joined: { top: -30 },
  wideLink: { left: horizontalScale(15) },
  roundLink: { left: horizontalScale(30) },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: lightBlue400 },
  bar: { width: 4, height: 12, backgroundColor: lightBlue400 },
  badge: {
    height: HEIGHT,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: HEIGHT / 2,
    backgroundColor: blue100,
  },
  pill: { width: horizontalScale(54) },
  circle: { width: HEIGHT },
  text: { lineHeight: HEIGHT, color: neutral100 },
});
