import type { MegaMenuEntry } from "@/services/catalog/types";
import type { Department } from "@/store/catalog/department";

export function departmentOf(entry: MegaMenuEntry, parent?: MegaMenuEntry): Department | undefined {
  if (entry.clusterId) return { value: entry.clusterId, isClusterId: true };
  if (!entry.categoryPath) return undefined;
  return parent?.categoryPath ? [parent.categoryPath, entry.categoryPath] : entry.categoryPath;
}

export function isShown({ display, mobile }: MegaMenuEntry): boolean {
  return display && mobile;
}

const EMOJIS = /[\u2011-\u27BF\uE000-\uF8FF\u{1F000}-\u{10FFFF}]|\uFE0F|\u200D/gu;

/** Also removes dashes and typographic quotes. */
export function removeEmojis(text = ""): string {
  return text.replace(EMOJIS, "").trim();
}
