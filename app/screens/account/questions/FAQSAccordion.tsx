import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { Chip } from "@/components/nvl/Chip";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey200 } = colors.palette;

type Props = {
  data: Record<string, string>;
  subTitle?: string;
  showBlueBall?: boolean;
  onPress: (question: string, answer: string) => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

export function FAQSAccordion({ data, subTitle, showBlueBall = false, onPress, ...props }: Props) {
  return Object.entries(data).map(([question, answer]) => (
    <TouchableOpacity
      key={question}
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={props.disabled}
      onPress={() => onPress(question, answer)}
      style={[!subTitle && styles.row, props.containerStyle]}
    >
      {!!subTitle && <Chip text={subTitle} />}
      <View style={styles.line}>
        {showBlueBall && <View style={styles.dot} />}
        <Text size="xs" text={question} style={[styles.question, props.titleStyle]} />
        <Icon icon="caretRight" size={20} color={blue100} />
      </View>
    </TouchableOpacity>
  ));
}

const styles = StyleSheet.create({
  row: { paddingVertical: spacing.small, marginTop: -1, borderTopWidth: 1, borderColor: grey200 },
  line: { flexDirection: "row", alignItems: "center", gap: spacing.small },
  dot: { width: 13, height: 13, borderRadius: 7, backgroundColor: blue100 },
  question: { flex: 1, color: blue100 },
});
