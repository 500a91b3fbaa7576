import { useState } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { TextWithUrls } from "@/components/nvl/TextWithUrls";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

type MarkProps = { iconName?: IconName; iconSize?: number; iconColor?: string };

type Props = MarkProps & {
  data: Readonly<Record<string, string>>;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  leftIcon?: boolean;
  subTitle?: string;
};

export function Accordion({
  data,
  containerStyle,
  titleStyle,
  leftIcon,
  subTitle,
  ...mark
}: Props) {
  const [openTitle, setOpenTitle] = useState<string>();
  return (
    <View style={containerStyle}>
      {Object.entries(data).map(([title, body]) => {
        const open = title === openTitle;
        const toggle = () => setOpenTitle(open ? undefined : title);
        return (
          // This outer `Pressable` closes the entry when its text is pressed. If it were
          // `accessible`, screen readers wouldn't find the links in the text.
          <Pressable
            key={title}
            accessible={false}
            tabIndex={-1}
            onPress={toggle}
            style={!subTitle && styles.bordered}
          >
            {subTitle && (
              <View style={styles.tag}>
                <Text size="xxs" style={styles.tagText}>
                  {subTitle}
                </Text>
              </View>
            )}
            <Pressable
              accessibilityRole="button"
              aria-expanded={open}
              onPress={toggle}
              style={styles.row}
            >
              {leftIcon && <Mark {...mark} />}
              <Text style={[styles.title, titleStyle]}>{title}</Text>
              <Icon icon={open ? "caretUp" : "caretDown"} color={palette.blue100} />
            </Pressable>
            {open && (
              <View style={styles.body}>
                <TextWithUrls text={body} />
              </View>
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

function Mark({ iconName, iconSize = 20, iconColor }: MarkProps) {
  if (!iconName) return <View style={styles.circle} />;
  return <Icon icon={iconName} size={iconSize} color={iconColor} containerStyle={styles.icon} />;
}

const styles = StyleSheet.create({
  bordered: {
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: palette.grey200,
    paddingVertical: spacing.medium,
  },
  tag: {
    alignSelf: "flex-start",
    paddingVertical: spacing.tiny,
    paddingHorizontal: spacing.extraSmall,
    marginBottom: spacing.tiny,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.grey200,
    backgroundColor: palette.neutral100,
  },
  tagText: { fontFamily: typography.primary.regular, lineHeight: 13.79, textAlign: "left" },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  title: {
    flex: 1,
    marginEnd: spacing.extraSmall,
    color: palette.blue100,
    fontFamily: typography.primary.regular,
  },
  body: { marginTop: spacing.extraSmall },
  icon: { marginEnd: spacing.small },
  circle: {
    width: 13,
    height: 13,
    borderRadius: 13,
    marginEnd: spacing.small,
    backgroundColor: palette.blue100,
  },
});
