import { StyleSheet } from "react-native";
import { Text, type TextProps } from "@/components/base/Text";
import type { TextKey, TextOptions } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export type FieldLabelProps = {
  label?: string;
  labelTx?: TextKey;
  labelTxOptions?: TextOptions;
  LabelTextProps?: TextProps;
  labelStyle?: TextProps["style"];
  position: "left" | "right";
  isError: boolean;
};

export function FieldLabel({
  label,
  labelTx,
  labelTxOptions,
  LabelTextProps,
  labelStyle,
  position,
  isError,
}: FieldLabelProps) {
  if (!label && !labelTx && !LabelTextProps?.children) return null;
  return (
    <Text
      preset="formLabel"
      tx={labelTx}
      txOptions={labelTxOptions}
      text={label}
      {...LabelTextProps}
      style={[
        styles.label,
        isError && styles.error,
        position === "right" ? styles.afterControl : styles.beforeControl,
        labelStyle,
        LabelTextProps?.style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  label: { flex: 1 },
  error: { color: colors.error },
  afterControl: { marginStart: spacing.medium },
  beforeControl: { marginEnd: spacing.medium },
});
