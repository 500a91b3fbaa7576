import type { ComponentType } from "react";
import type { ViewProps } from "react-native";

/** The view around everything that uses gestures. */
export type GestureRootView = ComponentType<ViewProps>;
