import type { UnknownAction } from "@reduxjs/toolkit";
import type { AppThunk } from "@/store/store";
import { sessionNumber } from "@/utils/sessionNumber";

export type Send = (action: UnknownAction) => void;

/** A thunk whose actions no longer reach the store once its user has logged out. */
export function untilLogout<Result>(
  work: (send: Send) => Promise<Result>,
): AppThunk<Promise<Result>> {
  return (dispatch) => {
    const session = sessionNumber();
    return work((action) => {
      if (session === sessionNumber()) dispatch(action);
    });
  };
}
