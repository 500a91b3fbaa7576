import { useForm } from "react-hook-form";

export const useFormShopList = () => useForm({ defaultValues: { name: "" } });

export type ShopListForm = ReturnType<typeof useFormShopList>;
