import type { ImageProps } from "expo-image";
import { ScrollView, StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export type StepperPage = {
  id: number;
  /** `titleTx` and `bodyTx` are the texts themselves, not their keys. */
  titleTx: string;
  bodyTx: string;
  imageSourse: ImageProps["source"];
};

type Props = { page: StepperPage; width: number; isCurrent: boolean };

export function StepperPageView({ page, width, isCurrent }: Props) {
  return (
    <View aria-hidden={!isCurrent} style={[styles.page, { width }]}>
      <Image source={page.imageSourse} contentFit="contain" style={styles.picture} />
      <Text
        accessibilityRole="header"
        text={page.titleTx}
        size="md"
        weight="bold"
        style={styles.title}
      />
      <ScrollView showsVerticalScrollIndicator={false} style={styles.body}>
        <Text text={page.bodyTx} style={styles.bodyText} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { height: "100%", alignItems: "center", paddingTop: "12%" },
  picture: { width: "80%", height: 242, flexShrink: 1 },
  title: {
    width: "80%",
    marginTop: spacing.medium,
    textAlign: "center",
    color: colors.palette.blue100,
  },
  body: { width: "90%", maxHeight: "43%", flexGrow: 0, flexShrink: 0, marginTop: spacing.small },
  bodyText: { textAlign: "center" },
});
