import type { RootState } from "@/store/store";

/**
 * A thunk that asks something for the signed-in user. It rejects with the message of its failure,
 * and with null when the user has logged out meanwhile and nobody wants the answer any more.
 */
export type SessionThunk = {
  state: RootState;
  rejectValue: string | null;
};
