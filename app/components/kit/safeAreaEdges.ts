export const Edge = { Top: "top", Left: "left", Right: "right", Bottom: "bottom" } as const;

export type Edge = (typeof Edge)[keyof typeof Edge];

export type SafeAreaChoice = {
  disableVertical?: boolean;
  bottomOnly?: boolean;
};

const { Top, Left, Right, Bottom } = Edge;

/** Outside of the navigators' screens, `headerHeight` is undefined and the choice is ignored. */
export function safeAreaEdges(
  headerHeight: number | undefined,
  { disableVertical, bottomOnly }: SafeAreaChoice,
): Edge[] {
  if (headerHeight === undefined) return [Top, Left, Right, Bottom];
  if (disableVertical) return [Left, Right];
  if (bottomOnly) return [Bottom];
  if (headerHeight === 0) return [Top, Left, Right, Bottom];
  return [Left, Right, Bottom];
}
