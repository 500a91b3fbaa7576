import { View } from "react-native";
import type { GestureRootView } from "@/platform/gestureRoot/types";

/** A browser needs no such root, and the library would start before the first screen. */
export const GestureRoot: GestureRootView = View;
