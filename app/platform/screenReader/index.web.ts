import type { UseScreenReader } from "@/platform/screenReader/types";

export const useScreenReader: UseScreenReader = () => false;
