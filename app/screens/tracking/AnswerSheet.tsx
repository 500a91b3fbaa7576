import { StyleSheet } from "react-native";
import { BottomSheetModal } from "@/components/kit/BottomSheetModal";
import { TextWithUrls } from "@/components/nvl/TextWithUrls";
import { textStyles } from "@/screens/tracking/textStyles";
import type { FaqQuestion } from "@/services/faqs/types";
import { translate } from "@/texts/translate";

type Props = { faq?: FaqQuestion; visible: boolean; onClose: () => void };

export function AnswerSheet({ faq, visible, onClose }: Props) {
  return (
    <BottomSheetModal
      visible={visible}
      onClose={onClose}
      title={translate("tracking.faqDetailTitle")}
      subtitle={faq?.question}
      subTitleCustomStyle={[textStyles.heading, styles.question]}
      buttons={[{ title: translate("tracking.continue"), onPress: onClose }]}
    >
      <TextWithUrls text={faq?.answer ?? ""} />
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({ question: { textAlign: "left" } });
