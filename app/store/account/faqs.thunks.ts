import { FaqsCategoryApi } from "@/services/faqs/FaqsCategoryApi";
import { setCategories, setErrorCategories, setLoaderCategories } from "@/store/account/faqs";
import type { AppThunk } from "@/store/store";

/** A failure keeps the questions that were there. */
export function getFaqsAction(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(setLoaderCategories(false));
    const result = await new FaqsCategoryApi().fetchFAQSCategory();
    if (result.kind === "ok") dispatch(setCategories(result.faqsCategory));
    dispatch(setErrorCategories(result.kind !== "ok"));
    dispatch(setLoaderCategories(true));
  };
}
