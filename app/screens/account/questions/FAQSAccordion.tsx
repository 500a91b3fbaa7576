import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { Chip } from "@/components/nvl/Chip";
import { navigate } from "@/navigation/ref";
import type { FaqQuestion } from "@/services/faqs/types";
import { useAppSelector } from "@/store/hooks";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey200, grey900 } = colors.palette;

type Props = {
  entry: FaqQuestion;
  category: string;
  /** A search result: in a card of its own that names the category. */
  isResult?: boolean;
  /** In a closed section, where no key may reach it. */
  isFolded?: boolean;
};

/** A question that opens its answer. */
export function FAQSAccordion({
  entry: { question, answer },
  category,
  isResult,
  isFolded,
}: Props) {
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  const route = isAuth ? "QuestionDetailScreen" : "QuestionDetailScreenGuest";
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={isFolded}
      onPress={() => navigate(route, { question, answer, subTitle: category })}
      style={isResult ? styles.card : styles.row}
    >
      {isResult && <Chip text={category} />}
      <View style={styles.line}>
        <View style={styles.dot} />
        <Text size="xs" text={question} style={[styles.question, isResult && styles.result]} />
        <Icon icon="caretRight" size={20} color={blue100} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: spacing.small, marginTop: -1, borderTopWidth: 1, borderColor: grey200 },
  card: {
    gap: spacing.extraSmall,
    padding: spacing.small,
    borderWidth: 1,
    borderRadius: spacing.extraSmall,
    borderColor: grey200,
  },
  line: { flexDirection: "row", alignItems: "center", gap: spacing.small },
  dot: { width: 13, height: 13, borderRadius: 7, backgroundColor: blue100 },
  question: { flex: 1, color: grey900 },
  result: { color: blue100 },
});
