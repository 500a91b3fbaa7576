import { useState } from "react";
import { View } from "react-native";
import { Nothing } from "@/components/kit/Nothing";
import { Spinner } from "@/components/kit/Spinner";
import { CollapsibleView } from "@/components/nvl/CollapsibleView";
import { pageStyles } from "@/screens/account/pageStyles";
import { FAQSAccordion } from "@/screens/account/questions/FAQSAccordion";
import { QuestionPage } from "@/screens/account/questions/QuestionPage";
import type { FaqCategory } from "@/services/faqs/types";

export function ListOfCaregories({ categories }: { categories: FaqCategory[] }) {
  const [openItemId, setOpenItemId] = useState<number | null>(null);
  return (
    <QuestionPage headingTx="faqsCategories.title">
      {categories.map(({ id, name, questions }) => {
        const isOpen = id === openItemId;
        const rows = questions.map((entry) => (
          <FAQSAccordion key={entry.id} entry={entry} category={name} isFolded={!isOpen} />
        ));
        return (
          <CollapsibleView
            key={id}
            headerData={{ title: name }}
            isOpen={isOpen}
            onToggle={() => setOpenItemId(isOpen ? null : id)}
            Component={<View>{rows}</View>}
          />
        );
      })}
    </QuestionPage>
  );
}

/** `found` is null while the search runs. */
export function SearchList({ found }: { found: FaqCategory[] | null }) {
  return (
    <QuestionPage headingTx="faqsCategories.search">
      {!found && <Spinner inline style={pageStyles.centred} />}
      {found?.length === 0 && <Nothing preset="faqs" />}
      {found?.flatMap(({ id, name, questions }) =>
        questions.map((entry) => (
          <FAQSAccordion key={`${id}/${entry.id}`} entry={entry} category={name} isResult />
        )),
      )}
    </QuestionPage>
  );
}
