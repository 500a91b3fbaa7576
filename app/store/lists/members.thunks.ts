import type { FoundPerson, InvitationAnswer, ListInvitation } from "@/services/lists/types";
import { listCall, succeeds } from "@/store/lists/listCall";
import {
  deleteMember,
  setLoadingMemberList,
  setMemberList,
  setShopListUserInfo,
} from "@/store/lists/shopList";
import type { AppThunk } from "@/store/store";

export const getListMembers =
  (listId: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isOpen = () => getState().shopList.shopListId === listId;
    if (!isOpen()) return;
    dispatch(setLoadingMemberList(true));
    const result = await listCall((api) => api.getListById(listId));
    // The list that was opened meanwhile has a load of its own, which lowers the flag.
    if (!isOpen()) return;
    if (result.kind === "ok") {
      const { members, userName, userRole } = result.data;
      dispatch(setMemberList(members));
      dispatch(setShopListUserInfo({ name: userName, userRole }));
    }
    dispatch(setLoadingMemberList(false));
  };

export const deleteMemberAction =
  (listId: string, userId: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isDone = await succeeds((api) => api.deleteMember(listId, userId));
    if (isDone && getState().shopList.shopListId === listId) dispatch(deleteMember(userId));
    await dispatch(getListMembers(listId));
    return isDone;
  };

export const checkDniPerson =
  (dni: number): AppThunk<Promise<FoundPerson | null>> =>
  async () => {
    const result = await listCall((api) => api.checkDni(dni));
    return result.kind === "ok" ? result.data : null;
  };

/** Gives the back end's reason for a refusal, or null when the person is invited. */
export const addPersonToList =
  (listId: string, userId: string): AppThunk<Promise<string | null>> =>
  async (dispatch) => {
    const result = await listCall((api) => api.addPersonToShopList(listId, userId));
    await dispatch(getListMembers(listId));
    if (result.kind === "ok") return null;
    return result.kind === "error" ? result.error : "UNKNOWN_ERROR";
  };

export const getInvitations = (): AppThunk<Promise<ListInvitation[]>> => async () => {
  const result = await listCall((api) => api.getInvitationsToList());
  return result.kind === "ok" ? result.data : [];
};

export const answerInvitation =
  (listId: string, answer: InvitationAnswer): AppThunk<Promise<boolean>> =>
  () =>
    succeeds((api) => api.answerInvitation(listId, answer));
