import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Card } from "@/components/base/Card";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { NVLButton } from "@/components/nvl/NVLButton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

type Props = {
  /** Name of the branch's store format. */
  type: string;
  address: string;
  locality: string;
  province: string;
  icon: IconName;
  onPress?: () => void;
  /** Offers to change the branch. */
  onPressBottom?: () => void;
  cardContainerStyle?: StyleProp<ViewStyle>;
  textAddresStyle?: StyleProp<TextStyle>;
};

/** The card of one branch. */
export function CardBranch({
  type,
  address,
  locality,
  province,
  icon,
  onPress,
  onPressBottom,
  cardContainerStyle,
  textAddresStyle,
}: Props) {
  return (
    <Card
      onPress={onPress}
      style={[styles.card, cardContainerStyle]}
      LeftComponent={<Icon icon={icon} size={24} />}
      HeadingComponent={
        <View>
          <Text
            tx="cardBranch.norvaleName"
            txOptions={{ type }}
            size="sm"
            weight="bold"
            style={styles.name}
          />
          <Text
            text={[address, locality, province].join(", ")}
            numberOfLines={2}
            style={[styles.address, textAddresStyle]}
          />
          {onPressBottom && (
            <NVLButton
              preset="ghost"
              tx="scanneedProduct.changeBranch"
              onPress={onPressBottom}
              style={styles.button}
              RightAccessory={ChangeIcon}
            />
          )}
        </View>
      }
    />
  );
}

function ChangeIcon() {
  return <Icon icon="btnBack" color={palette.blue100} containerStyle={styles.buttonIcon} />;
}

const styles = StyleSheet.create({
  card: {
    width: "100%",
    alignSelf: "center",
    padding: spacing.extraSmall,
    marginTop: spacing.medium,
    borderColor: palette.grey300,
    elevation: 0,
    shadowOpacity: 0,
  },
  name: { color: palette.grey900 },
  address: {
    maxWidth: "90%",
    marginTop: spacing.tiny,
    fontFamily: typography.primary.regular,
  },
  button: {
    width: 180,
    height: 40,
    alignSelf: "flex-start",
    justifyContent: "flex-start",
    paddingHorizontal: 0,
  },
  buttonIcon: { maxWidth: "10%" },
});
