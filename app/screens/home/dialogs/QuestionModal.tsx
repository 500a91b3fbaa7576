import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { RATE_TYPES } from "@/config/constants/rateTypes";
import { RateCard } from "@/screens/home/dialogs/RateCard";
import type { RateType } from "@/services/home/types";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { capitalize } from "@/utils/names";

const { badBorder, regularBorder, goodBorder, blue100 } = colors.palette;

const ANSWERS = [
  { answer: RATE_TYPES.BAD, icon: "calificacionMala", borderColor: badBorder },
  { answer: RATE_TYPES.REGULAR, icon: "calificaionRegular", borderColor: regularBorder },
  { answer: RATE_TYPES.GOOD, icon: "calificacionBuena", borderColor: goodBorder },
] as const;

type Props = {
  question: string;
  mainButtonTx?: TextKey;
  mainOnPress: (answer: RateType) => void;
  onClose: () => void;
};

export function QuestionModal(props: Props) {
  const { question, mainButtonTx = "modal.rateApp.mainButton", mainOnPress, onClose } = props;
  const [chosen, setChosen] = useState<RateType>();
  return (
    <RateCard
      title={question}
      buttonTx={mainButtonTx}
      onSend={chosen && (() => mainOnPress(chosen))}
      onClose={onClose}
    >
      <AnswersModal question={question} chosen={chosen} onAnswerSelect={setChosen} />
    </RateCard>
  );
}

type AnswersProps = {
  question: string;
  chosen?: RateType;
  onAnswerSelect: (answer: RateType) => void;
};

function AnswersModal({ question, chosen, onAnswerSelect }: AnswersProps) {
  return (
    <View role="radiogroup" aria-label={question} style={styles.answers}>
      {ANSWERS.map(({ answer, icon, borderColor }) => (
        <Pressable
          key={answer}
          role="radio"
          aria-checked={answer === chosen}
          onPress={() => onAnswerSelect(answer)}
          style={styles.answer}
        >
          <View style={[styles.box, answer === chosen && { borderColor }]}>
            <Icon icon={icon} size={45} />
          </View>
          <Text text={capitalize(answer)} size="xs" style={answer === chosen && styles.chosen} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  answers: { flexDirection: "row", alignSelf: "stretch", marginVertical: spacing.small },
  answer: { flex: 1, alignItems: "center", gap: spacing.tiny },
  box: {
    width: 60,
    height: 60,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderRadius: spacing.small,
    borderColor: colors.transparent,
  },
  chosen: { color: blue100 },
});
