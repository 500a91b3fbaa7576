import { createContext, type ReactNode, useContext } from "react";
import { StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const ICON_SIZE = 28;

export type BottomSheetHeading = {
  /** Wins over `titleTx`. */
  title?: string;
  titleTx?: TextKey;
  backButton?: boolean;
  closeButton?: boolean;
  renderHeader?: (close: () => void) => ReactNode;
  close: () => void;
  onBackPress: () => void;
  onClosePress: () => void;
};

/** The sheet library renders the header itself, so the header gets its values from this context. */
export const BottomSheetHeadingContext = createContext<BottomSheetHeading | null>(null);

export function BottomSheetModalHeader() {
  const heading = useContext(BottomSheetHeadingContext);
  if (!heading) return null;
  if (heading.renderHeader) return heading.renderHeader(heading.close);
  const { title, titleTx, backButton, closeButton, onBackPress, onClosePress } = heading;
  return (
    <View style={styles.row}>
      <HeaderIcon icon="back" label="common.goBack" isShown={backButton} onPress={onBackPress} />
      <Text
        aria-hidden
        size="sm"
        weight="medium"
        tx={title ? undefined : titleTx}
        text={title}
        style={styles.title}
      />
      <HeaderIcon icon="x" label="common.close" isShown={closeButton} onPress={onClosePress} />
    </View>
  );
}

type IconProps = { icon: IconName; label: TextKey; isShown?: boolean; onPress: () => void };

function HeaderIcon({ icon, label, isShown = false, onPress }: IconProps) {
  if (!isShown) return <View style={styles.noIcon} />;
  return (
    <Icon
      icon={icon}
      accessibilityLabel={translate(label)}
      color={colors.palette.blue100}
      hitSlop={spacing.small}
      onPress={onPress}
      size={ICON_SIZE}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingTop: spacing.large,
    paddingHorizontal: spacing.medium,
  },
  title: { flex: 1, textAlign: "center", color: colors.palette.blue100 },
  noIcon: { width: ICON_SIZE, height: ICON_SIZE },
});
