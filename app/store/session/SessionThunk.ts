import type { RootState } from "@/store/store";

/**
 * The types of a `createAsyncThunk`. The thunk rejects with an error message, or with null if
 * nobody wants the answer any more, for example after a logout.
 */
export type SessionThunk = {
  state: RootState;
  rejectValue: string | null;
};
