import { useForm } from "react-hook-form";

/** The name that is typed for a new list, or for one that is renamed. */
export const useFormShopList = () => useForm({ defaultValues: { name: "" } });

export type ShopListForm = ReturnType<typeof useFormShopList>;
