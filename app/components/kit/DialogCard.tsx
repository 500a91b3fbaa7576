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

/** The white card of a dialog. Its margins keep a long card clear of the phone's own bars. */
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
