import { useRef, useState } from "react";
import type { Problem } from "@/services/http/problems";
import {
  clearSearchResultsIntelligent,
  setLoadingSearchResultsIntelligent,
} from "@/store/catalog/catalog";
import { searchProductsIntelligent } from "@/store/catalog/catalog.thunks";
import { setSearchHistory } from "@/store/catalog/searchHistory";
import { useAppDispatch } from "@/store/hooks";
import { watchSession } from "@/utils/watchSession";

const PAUSE_MS = 750;

export function useSearchTerm() {
  const dispatch = useAppDispatch();
  const [term, setTerm] = useState("");
  const [problem, setProblem] = useState<Problem["kind"]>();
  // The timer isn't cleared on unmount: a term typed just before closing must enter the history.
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  function onSearch(text: string) {
    setTerm(text);
    setProblem(undefined);
    dispatch(clearSearchResultsIntelligent());
    clearTimeout(pause.current);
    if (!text.trim()) return;
    dispatch(setLoadingSearchResultsIntelligent(true));
    const hasLeft = watchSession();
    pause.current = setTimeout(() => {
      if (hasLeft()) return;
      dispatch(searchProductsIntelligent({ text })).then((kind) => kind && setProblem(kind));
      dispatch(setSearchHistory({ value: text }));
    }, PAUSE_MS);
  }

  return { term, problem, onSearch };
}
