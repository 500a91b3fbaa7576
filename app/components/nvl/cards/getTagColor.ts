import { colors } from "@/theme/colors";

export function getTagColor(tagColor?: string | null): string {
  return tagColor || colors.palette.orange100;
}
