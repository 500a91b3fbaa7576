import { createContext } from "react";

/** True for the part of the app that the dialog of a `ModalLayer` covers. */
export const CoveredContext = createContext(false);
