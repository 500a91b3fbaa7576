import { useForm } from "react-hook-form";

/** The typed name of a new list, or of a list that is renamed. */
export const useFormShopList = () => useForm({ defaultValues: { name: "" } });

export type ShopListForm = ReturnType<typeof useFormShopList>;
