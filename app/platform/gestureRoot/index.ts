import { GestureHandlerRootView } from "react-native-gesture-handler";
import type { GestureRootView } from "@/platform/gestureRoot/types";

export const GestureRoot: GestureRootView = GestureHandlerRootView;
