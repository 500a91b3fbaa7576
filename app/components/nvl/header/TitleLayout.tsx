import { StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { layoutStyles } from "@/components/nvl/header/layoutStyles";
import { ProfileBlock } from "@/components/nvl/header/ProfileBlock";
import type { NVLHeaderProps } from "@/components/nvl/header/types";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

const CLOSING_ICONS: readonly IconName[] = ["x", "close"];

type Props = NVLHeaderProps & { color: string };

export function TitleLayout({ color, ...props }: Props) {
  const { title, titleTx, titleStyle, leftIcon, rightIcon, rightContainerStyle } = props;
  const text = titleTx ? translate(titleTx) : title;
  return (
    <>
      <View style={layoutStyles.row}>
        {leftIcon && <HeaderIcon icon={leftIcon} color={color} onPress={props.onLeftPress} />}
        <View style={[layoutStyles.main, styles.titleAndIcon, rightContainerStyle]}>
          <Text
            accessibilityRole={text ? "header" : undefined}
            numberOfLines={2}
            text={text}
            style={[layoutStyles.title, { color }, titleStyle]}
          />
          {rightIcon && <HeaderIcon icon={rightIcon} color={color} onPress={props.onRightPress} />}
        </View>
      </View>
      {props.profile && props.user && (
        <ProfileBlock
          user={props.user}
          avatarUrl={props.avatarUrl}
          onPressProfile={props.onPressProfile}
          color={color}
        />
      )}
    </>
  );
}

type HeaderIconProps = { icon: IconName; color: string; onPress?: () => void };

function HeaderIcon({ icon, color, onPress }: HeaderIconProps) {
  const label = CLOSING_ICONS.includes(icon) ? "common.close" : "common.goBack";
  return (
    <Icon
      icon={icon}
      size={24}
      color={color}
      hitSlop={spacing.small}
      accessibilityLabel={onPress && translate(label)}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  titleAndIcon: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
