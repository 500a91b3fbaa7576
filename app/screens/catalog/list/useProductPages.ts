import { useEffect, useState } from "react";
import { PAGE_SIZE, type SearchQuery } from "@/screens/catalog/list/searchQuery";
import type { Problem } from "@/services/http/problems";
import { clearSearchResultsOnly, setErrorSearchResults } from "@/store/catalog/catalog";
import { type SearchOutcome, searchProducts } from "@/store/catalog/catalog.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

/** Changes that follow each other within this time lead to a single request. */
const QUIET_MS = 200;

/**
 * `first`, `retry` and `next` load a page and end in `ready`. After a failure, `stalled` waits for
 * the shopper; if `next` has failed, `back` first loads the previous page again.
 */
export type PagingStep = "first" | "retry" | "next" | "back" | "ready" | "stalled";

type Paging = {
  query: SearchQuery;
  page: number;
  step: PagingStep;
  problem?: Problem["kind"];
  /** The page held no product, so there is no next page, whatever the total says. */
  isEmpty?: boolean;
};

/** Each new `query` object starts at page 1. */
export function useProductPages(query: SearchQuery) {
  const dispatch = useAppDispatch();
  const totalResults = useAppSelector(({ catalog }) => catalog.totalResults ?? 0);
  const hasRows = useAppSelector(({ catalog }) => Boolean(catalog.searchResults?.length));
  const [paging, setPaging] = useState<Paging>({ query, page: 1, step: "first" });
  const { page, step, problem } = paging;
  const hasMore = !paging.isEmpty && page * PAGE_SIZE < totalResults;
  if (paging.query !== query) setPaging({ query, page: 1, step: "first" });
  // Sold-out products get no row. If the list is still empty, the next page is loaded at once.
  else if (step === "ready" && !hasRows && hasMore) turnTo(page + 1, "next");

  useEffect(() => {
    const { query, page, step } = paging;
    if (step === "ready" || step === "stalled") return;
    let isWanted = true;

    async function ask() {
      const request = { ...query, pagination: { page, size: PAGE_SIZE } };
      const outcome = await dispatch(searchProducts(request, page > 1));
      if (!isWanted) return;
      if (outcome !== "ok" && outcome !== "empty") {
        const isFirst = isFirstOf(step);
        // The store may still hold the rows of an earlier query, which would look like the answer
        // to this query.
        if (isFirst) dispatch(clearSearchResultsOnly());
        dispatch(setErrorSearchResults(isFirst));
      }
      setPaging((now) => (now === paging ? afterAnswer(paging, outcome) : now));
    }

    const timer = setTimeout(ask, step === "retry" ? 0 : QUIET_MS);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [paging, dispatch]);

  /** Only the first of several calls before the next render counts. */
  function turnTo(page: number, step: PagingStep) {
    setPaging((now) => (now === paging ? { query, page, step } : now));
  }

  const canGoOn = hasMore && (step === "ready" || step === "stalled");
  return {
    step,
    problem,
    hasMore,
    isSearching: isFirstOf(step) || (!hasRows && (step === "next" || step === "back")),
    loadNextPage: () => canGoOn && turnTo(page + 1, "next"),
    fetchProducts: () => turnTo(1, "retry"),
  };
}

const isFirstOf = (step: PagingStep) => step === "first" || step === "retry";

function afterAnswer(paging: Paging, outcome: SearchOutcome): Paging {
  if (paging.step === "back") return { ...paging, step: "stalled" };
  if (outcome === "ok" || outcome === "empty") {
    return { ...paging, step: "ready", isEmpty: outcome === "empty" };
  }
  if (paging.step !== "next") return { ...paging, step: "stalled", problem: outcome };
  return { ...paging, page: paging.page - 1, step: "back", problem: outcome };
}
