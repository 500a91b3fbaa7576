import type { ReactElement } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { HeaderAction } from "@/components/base/HeaderAction";
import type { IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import {
  type SafeAreaEdge,
  useSafeAreaInsetsStyle,
} from "@/components/base/useSafeAreaInsetsStyle";
import { type TextKey, type TextOptions, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

type Props = {
  title?: string;
  titleTx?: TextKey;
  titleTxOptions?: TextOptions;
  /** Centres the title in the whole bar (`center`) or between the two actions (`flex`). */
  titleMode?: "center" | "flex";
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  safeAreaEdges?: readonly SafeAreaEdge[];
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;

  LeftActionComponent?: ReactElement;
  leftText?: string;
  leftTx?: TextKey;
  leftTxOptions?: TextOptions;
  leftIcon?: IconName;
  leftIconColor?: string;
  /** What screen readers say for the icon. */
  leftLabel?: string;
  onLeftPress?: () => void;

  RightActionComponent?: ReactElement;
  rightText?: string;
  rightTx?: TextKey;
  rightTxOptions?: TextOptions;
  rightIcon?: IconName;
  rightIconColor?: string;
  rightLabel?: string;
  onRightPress?: () => void;
};

export function Header(props: Props) {
  const { titleMode = "center", backgroundColor = colors.background } = props;
  const insets = useSafeAreaInsetsStyle(props.safeAreaEdges ?? ["top"]);
  const title = props.titleTx ? translate(props.titleTx, props.titleTxOptions) : props.title;
  return (
    <View style={[styles.header, { backgroundColor }, insets, props.containerStyle]}>
      <View style={[styles.bar, props.style]}>
        {props.LeftActionComponent ?? (
          <HeaderAction
            text={props.leftText}
            tx={props.leftTx}
            txOptions={props.leftTxOptions}
            icon={props.leftIcon}
            iconColor={props.leftIconColor}
            label={props.leftLabel}
            onPress={props.onLeftPress}
            backgroundColor={backgroundColor}
          />
        )}
        {!!title && (
          <View style={[styles[titleMode], props.titleContainerStyle]}>
            <Text
              accessibilityRole="header"
              numberOfLines={2}
              weight="medium"
              size="md"
              text={title}
              style={[styles.title, props.titleStyle]}
            />
          </View>
        )}
        {props.RightActionComponent ?? (
          <HeaderAction
            text={props.rightText}
            tx={props.rightTx}
            txOptions={props.rightTxOptions}
            icon={props.rightIcon}
            iconColor={props.rightIconColor}
            label={props.rightLabel}
            onPress={props.onRightPress}
            backgroundColor={backgroundColor}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { width: "100%" },
  bar: {
    height: 56,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  center: {
    position: "absolute",
    width: "100%",
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: spacing.extraLarge,
    zIndex: 1,
    pointerEvents: "none",
  },
  flex: { flex: 1, justifyContent: "center" },
  title: { textAlign: "center" },
});
