import { useEffect, useState } from "react";
import type { FlatList } from "react-native";

/** Rows are measured a moment after they are drawn. */
const MEASURING = 60;

function createScroll<Item>() {
  const ref: { current: FlatList<Item> | null } = { current: null };
  let timer: ReturnType<typeof setTimeout> | undefined;
  let position = 0;
  const stop = () => clearTimeout(timer);
  /** `viewPosition`: 0 is the upper edge of the list, 1 its lower one. */
  const scrollTo = (index: number, viewPosition = position) => {
    stop();
    position = viewPosition;
    timer = setTimeout(() => ref.current?.scrollToIndex({ index, viewPosition, animated: false }), MEASURING);
  };
  const onScrollToIndexFailed = (missed: { index: number; averageItemLength: number }) => {
    ref.current?.scrollToOffset({ offset: missed.index * missed.averageItemLength, animated: false });
    scrollTo(missed.index);
  };
  return { listProps: { ref, onScrollToIndexFailed }, scrollTo, stop };
}

/** Brings a row of a list into view, also one that is far from those that are drawn. */
export function useLineScroll<Item>() {
  const [scroll] = useState(createScroll<Item>);
  useEffect(() => scroll.stop, [scroll]);
  return scroll;
}
