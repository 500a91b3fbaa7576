import { useState } from "react";
import type { FieldPath, FieldValues } from "react-hook-form";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
import { TextField, type TextFieldProps } from "@/components/base/TextField";
import { type FormFieldProps, useFormField } from "@/components/kit/useFormField";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey200, grey700, neutral100, neutral900 } = colors.palette;

type Props<Values extends FieldValues, Name extends FieldPath<Values>> = FormFieldProps<
  Values,
  Name
> &
  Omit<TextFieldProps, "defaultValue"> & {
    /** Wins over `errorMessage`. */
    errorMessageTx?: TextKey;
    errorMessage?: string;
    showError?: boolean;
    labelAndInputContainerStyle?: StyleProp<ViewStyle>;
    labelStyle?: StyleProp<TextStyle>;
    errorMessageStyle?: StyleProp<TextStyle>;
  };

/** If `label` and `labelTx` are undefined, a focused field shows its placeholder as the label. */
export function NVLInput<Values extends FieldValues, Name extends FieldPath<Values>>(
  props: Props<Values, Name>,
) {
  const field = useFormField(props);
  const {
    errorMessageTx,
    errorMessage,
    showError = true,
    placeholderTx,
    onFocus,
    onBlur,
    containerStyle,
    labelAndInputContainerStyle,
    inputWrapperStyle,
    style,
    labelStyle,
    errorMessageStyle,
    ...others
  } = field.others;
  const [isFocused, setIsFocused] = useState(false);

  const hasOwnLabel = others.label !== undefined || others.labelTx !== undefined;
  const labelAtFocus = hasOwnLabel ? undefined : placeholderTx;
  const hasBlankLabel = others.label?.trim() === "";
  const showsError = showError && field.isInvalid;

  return (
    <View style={containerStyle}>
      <TextField
        ref={field.ref}
        accessibilityLabel={hasBlankLabel && placeholderTx ? translate(placeholderTx) : undefined}
        value={field.value}
        onChangeText={field.change}
        count={field.value.length}
        labelTx={isFocused ? labelAtFocus : undefined}
        placeholderTx={isFocused ? undefined : placeholderTx}
        status={showsError ? "error" : undefined}
        textAlignVertical={others.multiline ? "top" : "center"}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          field.leave();
          onBlur?.(event);
        }}
        LabelTextProps={{ size: "xxs", style: [styles.fullWidth, labelStyle] }}
        HelperTextProps={{ size: "xxs", style: styles.fullWidth }}
        containerStyle={[
          !isFocused && labelAtFocus && styles.roomForLabel,
          labelAndInputContainerStyle,
        ]}
        inputWrapperStyle={[styles.frame, isFocused && styles.focusedFrame, inputWrapperStyle]}
        style={[styles.text, isFocused && styles.focusedText, style]}
        {...others}
      />
      {showError && (field.isInvalid || errorMessage) && (
        <SpokenText
          size="xxs"
          tx={field.isInvalid ? errorMessageTx : undefined}
          text={field.isInvalid ? errorMessage : undefined}
          style={[styles.message, errorMessageStyle]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fullWidth: { width: "100%" },
  /**
   * Keeps room for a label that shows only with the focus. Otherwise the button below would move
   * while it is pressed, because in browsers the press ends the focus.
   */
  roomForLabel: { paddingTop: 18 + spacing.extraSmall },
  frame: { width: "100%", height: 56, borderColor: grey200, backgroundColor: neutral100 },
  focusedFrame: { borderColor: blue100 },
  text: { fontFamily: typography.primary.regular, color: grey700 },
  focusedText: { color: neutral900 },
  /** With `errorMessage`, this line keeps its room while the field is valid. */
  message: { minHeight: 18, marginVertical: spacing.tiny },
});
