import { createContext } from "react";

/** True for what lies below an open dialog of the app's hosts. */
export const CoveredContext = createContext(false);
