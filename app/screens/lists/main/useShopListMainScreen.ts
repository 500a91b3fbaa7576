import { useIsFocused } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { showingToast } from "@/components/kit/toasts";
import { Constants } from "@/config/constants/Constants";
import { LIST_LIMITS } from "@/config/constants/shoppingLists";
import { appState } from "@/platform/appState";
import { useFormShopList } from "@/screens/lists/main/useFormShopList";
import { useShopListAsyncActions } from "@/screens/lists/main/useShopListAsyncActions";
import { useShopListModalMainScreen } from "@/screens/lists/main/useShopListModalMainScreen";
import type { ShoppingList } from "@/services/lists/types";
import { useAppDispatch, useAppSelector, useAppStore } from "@/store/hooks";
import {
  createNewShopList,
  deleteShopList,
  getShopLists,
  updateShopListName,
  updateStatusShopLists,
} from "@/store/lists/lists.thunks";
import type { TextKey } from "@/texts/translate";

const TEXTS = "shopList.shopListMainScreen";

const refuse = (key: TextKey) => showingToast("error", key);
const isAdmin = (list: ShoppingList) => list.role === Constants.ADMIN;

const updateOf = ({ name: shopListName }: ShoppingList) =>
  ({
    successMsg: `${TEXTS}.successToastUpdateList`,
    errorMsg: `${TEXTS}.errorToastUpdateList`,
    successOptions: { shopListName },
  }) as const;

export function useShopListMainScreen() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const shopingLists = useAppSelector((state) => state.shopList.shopingLists);
  const isLoadingShopList = useAppSelector((state) => state.shopList.isLoadingShopList);
  const errorShopLists = useAppSelector((state) => state.shopList.errorShopLists);
  const newList = useFormShopList();
  const renamedList = useFormShopList();
  const { handleModal: askForNewList } = useShopListModalMainScreen(newList);
  const { handleModal } = useShopListModalMainScreen(renamedList);
  const { handleAsyncAction } = useShopListAsyncActions();

  // Loading starts before the first frame, which would otherwise say that the user has no lists.
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (!isFocused) return;
    dispatch(getShopLists());
    // Other members may have changed the lists while the app was in the background.
    return appState.onChange((state) => {
      if (state === "active") dispatch(getShopLists(true));
    });
  }, [dispatch, isFocused]);

  function handleCreateShopList() {
    const name = newList.getValues("name");
    // The lists may have loaded while the dialog was open, so they are counted now.
    const count = store.getState().shopList.shopingLists.length;
    if (count >= LIST_LIMITS.LISTS) return refuse(`${TEXTS}.errorToastLimitShopList`);
    if (name === "") return refuse(`${TEXTS}.errorToastNameShopList`);
    newList.reset();
    handleAsyncAction(createNewShopList(name), {
      successMsg: `${TEXTS}.successToastCreateList`,
      errorMsg: `${TEXTS}.errorToastCreateShopList`,
    });
  }

  function handleModalUpdateInput(list: ShoppingList) {
    if (!isAdmin(list)) return refuse(`${TEXTS}.errorToastDeleteListNoAdmin`);
    if (list.name === "") return refuse(`${TEXTS}.errorToastNameShopList`);
    renamedList.setValue("name", list.name);
    handleModal("updateShopList", () => {
      const name = renamedList.getValues("name");
      if (name === "") return refuse(`${TEXTS}.errorToastNameShopList`);
      handleAsyncAction(updateShopListName(list.listId, name), updateOf(list));
    });
  }

  function updateStatus(list: ShoppingList) {
    if (!isAdmin(list)) return refuse(`${TEXTS}.errorToastDeleteListNoAdmin`);
    if (list.products.total === 0) return refuse(`${TEXTS}.errorToastUpdateListNoProducts`);
    handleAsyncAction(updateStatusShopLists(list.listId), updateOf(list));
  }

  function handleModalDeleteControl(list: ShoppingList) {
    handleModal(isAdmin(list) ? "deleteShopList" : "deleteShopListNoAdmin", () =>
      handleAsyncAction(deleteShopList(list.listId), {
        successMsg: `${TEXTS}.successTotasDeleteList`,
        errorMsg: `${TEXTS}.errorToastDeleteList`,
        successOptions: { shopListName: list.name },
      }),
    );
  }

  return {
    shopingLists,
    isLoadingShopList,
    errorShopLists,
    retry: () => dispatch(getShopLists()),
    create: () => askForNewList("createShopList", handleCreateShopList),
    actions: { handleModalUpdateInput, updateStatus, handleModalDeleteControl },
  };
}

export type ListActions = ReturnType<typeof useShopListMainScreen>["actions"];
