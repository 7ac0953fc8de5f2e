import { useEffect, useState } from "react";
import type { FlatList, LayoutChangeEvent } from "react-native";
import { RowHeights } from "@/ui-framework/lists/RowHeights";

const USUAL_HEIGHT = 48;
/** Rows are measured a moment after they are drawn. */
const MEASURING = 60;
/** After that, it is the learner who scrolls to rows that were not drawn before. */
const SETTLING = 500;

function createScroll<Item>() {
  const ref: { current: FlatList<Item> | null } = { current: null };
  const heights = new RowHeights(Number.POSITIVE_INFINITY, USUAL_HEIGHT);
  let height = 0;
  let shown: number | undefined;
  let askedAt = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const scroll = () => {
    timer = undefined;
    if (!height || shown === undefined) return;
    // Of a row that is higher than the list, the beginning matters most.
    const above = Math.max(height - heights.get(shown), 0) / 2;
    ref.current?.scrollToOffset({ offset: Math.max(heights.getOffset(shown) - above, 0), animated: false });
  };
  const scrollSoon = () => {
    timer ??= setTimeout(scroll, MEASURING);
  };
  return {
    listProps: {
      ref,
      // Without heights, which are guessed until a row is drawn, a list must draw its way to a far row.
      getItemLayout: (_: unknown, index: number) => ({
        index,
        length: heights.get(index),
        offset: heights.getOffset(index),
      }),
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        height = layout.height;
        scrollSoon();
      },
    },
    /** Brings a row into the middle. */
    scrollTo(index: number) {
      shown = index;
      askedAt = Date.now();
      scrollSoon();
    },
    /** Every row tells its height. */
    measure(index: number, rowHeight: number) {
      const hasMoved = heights.set(index, rowHeight);
      if (hasMoved && (index === shown || Date.now() - askedAt < SETTLING)) scrollSoon();
    },
    getHeight: (index: number) => heights.get(index),
    stop() {
      clearTimeout(timer);
      timer = undefined;
    },
  };
}

/** Brings a row of a list into view, also one that is far from those that are drawn. */
export function useLineScroll<Item>() {
  const [scroll] = useState(createScroll<Item>);
  useEffect(() => scroll.stop, [scroll]);
  return scroll;
}
