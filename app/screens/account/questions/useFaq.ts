import { useEffect, useLayoutEffect, useState } from "react";
import { Keyboard } from "react-native";
import { goBack } from "@/navigation/ref";
import { searchQuestions } from "@/screens/account/questions/searchQuestions";
import { getFaqsAction } from "@/store/account/faqs.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useBackAction } from "@/utils/useBackAction";

const SEARCH_MS = 500;

export function useFaq() {
  const dispatch = useAppDispatch();
  const faqs = useAppSelector((state) => state.faqs);
  const [text, setText] = useState("");
  const [searched, setSearched] = useState("");
  const [answered, setAnswered] = useState("");

  // Before the first frame, which would show the last visit's questions for a moment.
  useLayoutEffect(() => void dispatch(getFaqsAction()), [dispatch]);

  useEffect(() => {
    const timer = setTimeout(() => setAnswered(searched), SEARCH_MS);
    return () => clearTimeout(timer);
  }, [searched]);

  function handleOnChangeSearch(typed: string) {
    setText(typed);
    if (!typed) setSearched("");
  }

  function backAction() {
    if (!searched) goBack();
    Keyboard.dismiss();
    handleOnChangeSearch("");
  }
  useBackAction(backAction);

  return {
    ...faqs,
    text,
    isSearching: searched !== "",
    /** Null while the search runs. */
    found: answered === searched ? searchQuestions(faqs.faqsCategories, searched) : null,
    handleOnChangeSearch,
    search: () => setSearched(text),
    backAction,
    fetchFaqs: () => dispatch(getFaqsAction()),
  };
}
