import type { ReactElement } from "react";
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text, type TextProps } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

type Props = Omit<TouchableOpacityProps, "children"> &
  Pick<TextProps, "text" | "tx" | "txOptions" | "children"> & {
    TextProps?: TextProps;
    textStyle?: StyleProp<TextStyle>;
    height?: number;
    topSeparator?: boolean;
    bottomSeparator?: boolean;
    LeftComponent?: ReactElement;
    leftIcon?: IconName;
    leftIconColor?: string;
    RightComponent?: ReactElement;
    rightIcon?: IconName;
    rightIconColor?: string;
    containerStyle?: StyleProp<ViewStyle>;
  };

export function ListItem({
  text,
  tx,
  txOptions,
  children,
  TextProps: textSettings,
  textStyle,
  height = 56,
  topSeparator,
  bottomSeparator,
  LeftComponent,
  leftIcon,
  leftIconColor,
  RightComponent,
  rightIcon,
  rightIconColor,
  style,
  containerStyle,
  ...others
}: Props) {
  const iconBox = [styles.icon, { height }];
  return (
    <View
      style={[
        topSeparator && styles.topSeparator,
        bottomSeparator && styles.bottomSeparator,
        containerStyle,
      ]}
    >
      <TouchableOpacity
        activeOpacity={0.7}
        accessibilityRole={others.onPress && "button"}
        {...others}
        style={[styles.row, { minHeight: height }, style]}
      >
        {LeftComponent ?? (
          <Icon icon={leftIcon} color={leftIconColor} size={24} containerStyle={iconBox} />
        )}
        <Text
          {...textSettings}
          tx={tx}
          text={text}
          txOptions={txOptions}
          style={[styles.text, textStyle, textSettings?.style]}
        >
          {children}
        </Text>
        {RightComponent ?? (
          <Icon icon={rightIcon} color={rightIconColor} size={24} containerStyle={iconBox} />
        )}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  topSeparator: { borderTopWidth: 1, borderTopColor: colors.separator },
  bottomSeparator: { borderBottomWidth: 1, borderBottomColor: colors.separator },
  row: { flexDirection: "row", alignItems: "flex-start", gap: spacing.medium },
  text: { flex: 1, alignSelf: "center", paddingVertical: spacing.extraSmall },
  icon: { alignItems: "center", justifyContent: "center" },
});
