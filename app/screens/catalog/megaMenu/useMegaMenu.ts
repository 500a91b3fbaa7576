import { useEffect, useEffectEvent, useState } from "react";
import { getMegaMenu } from "@/store/catalog/catalog.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

export function useMegaMenu(selectedCategoryId: string | undefined) {
  const dispatch = useAppDispatch();
  const menus = useAppSelector(({ catalog }) => catalog.megaMenu?.menus);
  const isLoading = useAppSelector(({ catalog }) => catalog.loadingMegaMenu);
  const hasFailed = useAppSelector(({ catalog }) => catalog.errorMegaMenu);
  const session = useAppSelector(({ ecommerceLogin }) => ecommerceLogin.data?.sessionToken);
  const load = () => dispatch(getMegaMenu());

  // The shop's home may be loading the categories already.
  const loadOnce = useEffectEvent(() => isLoading || load());
  useEffect(() => {
    if (session && !menus) loadOnce();
  }, [session, menus]);

  const [choice, setChoice] = useState({ askedFor: selectedCategoryId, id: selectedCategoryId });
  if (choice.askedFor !== selectedCategoryId) {
    setChoice({ askedFor: selectedCategoryId, id: selectedCategoryId });
  }

  return {
    menus,
    isLoading,
    hasFailed,
    load,
    active: choice.id ? menus?.find(({ id }) => id === choice.id) : menus?.[0],
    choose: (id: string) => setChoice({ askedFor: selectedCategoryId, id }),
  };
}
