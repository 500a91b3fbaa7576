import type { LayoutRectangle, ScaledSize, ViewStyle } from "react-native";
import { spacing } from "@/theme/spacing";

export type TooltipPlacement = "top" | "bottom";

export const ARROW = { width: 20, height: 10 };

const MAX_WIDTH = 360;

/**
 * Points that a bubble needs. If the wanted side has less, the bubble takes the side with more
 * room.
 */
const ROOM = 200;

const within = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

export function placeBubble(
  anchor: LayoutRectangle,
  window: Pick<ScaledSize, "width" | "height">,
  wanted: TooltipPlacement,
) {
  const width = Math.min(window.width - 2 * spacing.medium, MAX_WIDTH);
  const centre = anchor.x + anchor.width / 2;
  const left = within(centre - width / 2, spacing.medium, window.width - spacing.medium - width);
  const arrowLeft = within(
    centre - left - ARROW.width / 2,
    spacing.small,
    width - spacing.small - ARROW.width,
  );

  const anchorBottom = anchor.y + anchor.height;
  const room = { top: anchor.y, bottom: window.height - anchorBottom };
  const other = wanted === "top" ? "bottom" : "top";
  const side = room[wanted] < ROOM && room[other] > room[wanted] ? other : wanted;
  const edge: ViewStyle =
    side === "bottom"
      ? { top: anchorBottom }
      : { top: 0, height: anchor.y, justifyContent: "flex-end" };
  return { side, arrowLeft, frame: { left, width, ...edge } };
}
