import { useEffect } from "react";
import { ASYNC_STORAGE } from "@/config/constants/storageKeys";
import { setSearchHistory, setShouldUpdate } from "@/store/catalog/searchHistory";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { load, save } from "@/utils/storage";

const KEY = ASYNC_STORAGE.USER_SEARCH_HISTORY;

export function useStoredSearchHistory() {
  const dispatch = useAppDispatch();
  const { history, shouldFetch, shouldUpdate } = useAppSelector((state) => state.searchHistory);

  useEffect(() => {
    if (!shouldFetch) return;
    let isWanted = true;
    load(KEY).then((text) => {
      if (!isWanted || typeof text !== "string" || !text) return;
      dispatch(setSearchHistory({ value: text.split("|"), initialLoad: true }));
    });
    return () => {
      isWanted = false;
    };
  }, [shouldFetch, dispatch]);

  useEffect(() => {
    if (!shouldUpdate) return;
    save(KEY, history.filter(Boolean).join("|"));
    dispatch(setShouldUpdate(false));
  }, [shouldUpdate, history, dispatch]);
}
