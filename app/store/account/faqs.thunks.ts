import { FaqsCategoryApi } from "@/services/faqs/FaqsCategoryApi";
import { setCategories, setErrorCategories, setLoaderCategories } from "@/store/account/faqs";
import { fill } from "@/store/fill";

export const getFaqsAction = () =>
  fill("faqs", () => new FaqsCategoryApi().fetchFAQSCategory(), {
    loading: (isLoading) => setLoaderCategories(!isLoading),
    loaded: ({ faqsCategory }) => setCategories(faqsCategory),
    failed: setErrorCategories,
  });
