import type { ReactNode } from "react";
import {
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Icon } from "@/components/base/Icon";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

type Props = {
  isXVisible: boolean;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** The margins keep a tall card clear of the status bar and of the phone's bottom bar. */
export function DialogCard({ isXVisible, onClose, style, children }: Props) {
  const { width } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const place = {
    width: width * 0.85,
    marginTop: top + spacing.medium,
    marginBottom: bottom + spacing.medium,
  };
  return (
    <View style={[styles.card, place, style]}>
      {isXVisible && (
        <Icon
          icon="x"
          size={24}
          color={colors.palette.blue100}
          accessibilityLabel={translate("common.close")}
          hitSlop={spacing.small}
          onPress={onClose}
          containerStyle={styles.close}
        />
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: "center",
    alignItems: "center",
    padding: spacing.medium,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.neutral100,
  },
  close: { alignSelf: "flex-end" },
});
