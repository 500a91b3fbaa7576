import { View } from "react-native";
import type { GestureRootView } from "@/platform/gestureRoot/types";

/** Browsers don't need `GestureHandlerRootView`. Loading it would delay the first screen. */
export const GestureRoot: GestureRootView = View;
