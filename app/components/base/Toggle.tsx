import type { ComponentProps } from "react";
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import { Text, type TextProps } from "@/components/base/Text";
import { Checkbox } from "@/components/base/toggle/Checkbox";
import type { ControlProps } from "@/components/base/toggle/control";
import { FieldLabel, type FieldLabelProps } from "@/components/base/toggle/FieldLabel";
import { Radio } from "@/components/base/toggle/Radio";
import { Switch } from "@/components/base/toggle/Switch";
import type { TextKey, TextOptions } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const controls = { checkbox: Checkbox, radio: Radio, switch: Switch };

type Props = Omit<ComponentProps<typeof Pressable>, "style" | "children" | "onPress"> &
  Omit<FieldLabelProps, "isError" | "position"> &
  Pick<ControlProps, "checkboxIcon" | "customStyle" | "switchAccessibilityMode"> & {
    variant?: keyof typeof controls;
    value?: boolean;
    onValueChange?: (value: boolean) => void;
    onPress?: (event: GestureResponderEvent) => void;
    editable?: boolean;
    status?: "error" | "disabled";
    labelPosition?: "left" | "right";
    helper?: string;
    helperTx?: TextKey;
    helperTxOptions?: TextOptions;
    HelperTextProps?: TextProps;
    containerStyle?: StyleProp<ViewStyle>;
    inputWrapperStyle?: StyleProp<ViewStyle>;
    /** Styles of the control's frame (outer), fill (inner), and tick, dot or knob (detail). */
    inputOuterStyle?: ControlProps["outerStyle"];
    inputInnerStyle?: ControlProps["innerStyle"];
    inputDetailStyle?: ControlProps["detailStyle"];
  };

export function Toggle({
  variant = "checkbox",
  value = false,
  onValueChange,
  onPress,
  editable = true,
  disabled,
  status,
  labelPosition = "right",
  label,
  labelTx,
  labelTxOptions,
  LabelTextProps,
  labelStyle,
  helper,
  helperTx,
  helperTxOptions,
  HelperTextProps,
  containerStyle,
  inputWrapperStyle,
  inputOuterStyle,
  inputInnerStyle,
  inputDetailStyle,
  checkboxIcon,
  customStyle,
  switchAccessibilityMode,
  ...others
}: Props) {
  const isDisabled = !editable || status === "disabled" || !!disabled;
  const isError = status === "error";
  const Control = controls[variant];
  const fieldLabel = (
    <FieldLabel
      {...{ label, labelTx, labelTxOptions, LabelTextProps, labelStyle, isError }}
      position={labelPosition}
    />
  );

  function press(event: GestureResponderEvent) {
    onValueChange?.(!value);
    onPress?.(event);
  }

  return (
    <Pressable
      accessibilityRole={variant}
      aria-checked={value}
      aria-disabled={isDisabled}
      {...others}
      disabled={isDisabled}
      onPress={press}
      style={containerStyle}
    >
      <View style={[styles.row, inputWrapperStyle]}>
        {labelPosition === "left" && fieldLabel}
        {Control && (
          <Control
            on={value}
            {...{ isDisabled, isError, checkboxIcon, customStyle, switchAccessibilityMode }}
            outerStyle={inputOuterStyle}
            innerStyle={inputInnerStyle}
            detailStyle={inputDetailStyle}
          />
        )}
        {labelPosition === "right" && fieldLabel}
      </View>
      {(helper || helperTx) && (
        <Text
          preset="formHelper"
          tx={helperTx}
          txOptions={helperTxOptions}
          text={helper}
          {...HelperTextProps}
          style={[styles.helper, isError && styles.error, HelperTextProps?.style]}
        />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  helper: { marginTop: spacing.extraSmall },
  error: { color: colors.error },
});
