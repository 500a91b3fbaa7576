import { RefreshControl as PullToRefresh } from "react-native";
import type { RefreshControlComponent } from "@/platform/refresh/types";

export const RefreshControl: RefreshControlComponent = PullToRefresh;
