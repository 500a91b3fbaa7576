import type { ComponentType } from "react";
import type { ViewProps } from "react-native";

/** The view that everything with gestures has to lie in. */
export type GestureRootView = ComponentType<ViewProps>;
