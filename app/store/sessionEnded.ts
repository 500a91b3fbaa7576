import { createAction } from "@reduxjs/toolkit";

/** Raised at logout; a slice with personal data and no reset of its own answers with its initial state. */
export const sessionEnded = createAction("session/ended");
