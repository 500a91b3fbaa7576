import { View } from "react-native";
import type { GestureRootView } from "@/platform/gestureRoot/types";

/** Browsers need no such root, and loading the library's would delay the first screen. */
export const GestureRoot: GestureRootView = View;
