import {
  memo,
  type ReactElement,
  startTransition,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from "react";
import { ScrollView } from "react-native";
import { fillSlots, nextRange, type RowRange } from "@/platform/longList/rowRange";
import type { LongListProps } from "@/platform/longList/types";

/** The height of a row that has never been drawn. */
const GUESS = 160;

/** `above` and `below` are the room of the rows that are not drawn. */
type Drawn = RowRange & { above: number; below: number; slots: (string | undefined)[] };
const AT_FIRST: Drawn = { first: 0, end: 5, above: 0, below: 0, slots: [] };

/**
 * In a browser FlashList lays the page out several times for each row, all within one frame. Here
 * the browser stacks the rows itself between two blank spaces, and React draws them between frames.
 */
export function LongList<Item>(props: LongListProps<Item>) {
  const { ref, data, keyExtractor, getItemType, renderItem, onScroll, ...others } = props;
  const { ListHeaderComponent, ListFooterComponent, ...scrolling } = others;
  const scroller = useRef<ScrollView>(null);
  const rows = useRef<HTMLDivElement>(null);
  const [drawn, setDrawn] = useState(AT_FIRST);
  const [heights] = useState(() => new Map<string, number>());
  const keys = data.map(keyExtractor);
  const slots = fillSlots(drawn.slots, keys.slice(drawn.first, drawn.end));
  const frame = (): HTMLElement | undefined => scroller.current?.getScrollableNode();

  function follow() {
    const screen = frame()?.getBoundingClientRect();
    // A screen that is covered by another has no size.
    if (!screen?.height || !rows.current || keys.length === 0) return;
    const top = screen.top - rows.current.getBoundingClientRect().top;
    const all = keys.map((key) => heights.get(key) ?? GUESS);
    const { hasGap, ...range } = nextRange(drawn, all, top, top + screen.height);
    const above = sum(all.slice(0, range.first));
    const below = sum(all.slice(range.end));
    const isSame = range.first === drawn.first && range.end === drawn.end;
    if (isSame && above === drawn.above && below === drawn.below) return;
    const draw = () => setDrawn({ ...range, above, below, slots });
    if (hasGap) draw();
    else startTransition(draw);
  }

  // Rows are measured once the browser has laid them out anyway.
  const onLaidOut = useEffectEvent((boxes: ResizeObserverEntry[]) => {
    for (const { target, contentRect } of boxes) {
      const key = target.getAttribute("data-row");
      if (key !== null && contentRect.width > 0) heights.set(key, contentRect.height);
    }
    follow();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new observer reports every box at once
  useEffect(() => {
    const observer = new ResizeObserver((boxes) => onLaidOut(boxes));
    observer.observe(scroller.current?.getScrollableNode());
    for (const row of Array.from(rows.current?.children ?? [])) observer.observe(row);
    return () => observer.disconnect();
  }, [drawn, keys]);

  useImperativeHandle(ref, () => ({
    getWindowSize: () => ({ height: frame()?.clientHeight ?? 0 }),
    getChildContainerDimensions: () => ({
      height: sum(keys.map((key) => heights.get(key) ?? GUESS)),
    }),
    scrollToOffset: ({ offset, animated }) => scroller.current?.scrollTo({ y: offset, animated }),
  }));

  return (
    <ScrollView
      {...scrolling}
      ref={scroller}
      scrollEventThrottle={48}
      onScroll={(event) => {
        follow();
        onScroll?.(event);
      }}
    >
      {ListHeaderComponent}
      <div ref={rows} style={{ ...STACK, paddingTop: drawn.above, paddingBottom: drawn.below }}>
        {slots.map((key, slot) => {
          if (key === undefined) return null;
          const index = keys.indexOf(key, drawn.first);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a slot is handed one item after another
            <div key={slot} data-row={key} style={{ ...ROW, order: index }}>
              <Row item={data[index] as Item} renderItem={renderItem} />
            </div>
          );
        })}
      </div>
      <div style={FOOT}>{ListFooterComponent}</div>
    </ScrollView>
  );
}

type RowProps<Item> = Pick<LongListProps<Item>, "renderItem"> & { item: Item };

// The compiler does not keep the elements of a loop: a new row must not redraw the others.
const Row = memo(<Item,>({ item, renderItem }: RowProps<Item>) => renderItem({ item })) as <Item>(
  props: RowProps<Item>,
) => ReactElement;

const COLUMN = { display: "flex", flexDirection: "column" } as const;
// The keyboard and screen readers follow the order on the screen, not that of the slots.
const STACK = { ...COLUMN, readingFlow: "flex-visual", overflowAnchor: "none" } as const;
// A browser that held the foot in place would skip the rows that arrive before it.
const FOOT = { ...COLUMN, overflowAnchor: "none" } as const;
// Told that nothing sticks out, a browser lays out and paints only the row that has changed.
const ROW = { ...COLUMN, contain: "content" } as const;

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
