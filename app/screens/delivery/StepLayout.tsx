import type { ComponentProps, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { TitleText } from "@/components/delivery/TitleText";
import { BottomCTAScreenLayout } from "@/components/kit/BottomCTAScreenLayout";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Props = Pick<ComponentProps<typeof BottomCTAScreenLayout>, "cta" | "keyboardAware"> & {
  title: TextKey;
  besideTitle?: ReactNode;
  description?: TextKey;
  onBack: () => void;
  children: ReactNode;
};

export function StepLayout({ title, besideTitle, description, onBack, children, ...frame }: Props) {
  return (
    <BottomCTAScreenLayout goBack customBackAction={onBack} padding={spacing.medium} {...frame}>
      <View style={styles.titleRow}>
        <TitleText noCenter>{translate(title)}</TitleText>
        {besideTitle}
      </View>
      {description && <Text tx={description} style={styles.description} />}
      {children}
    </BottomCTAScreenLayout>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: "row", justifyContent: "space-between", marginTop: spacing.tiny },
  description: { ...typography.styles.bodyM("", colors.palette.grey800), marginTop: spacing.tiny },
});
