import { type RefObject, useCallback, useEffect, useRef } from "react";
import type { LayoutChangeEvent, SectionList } from "react-native";
import type { PathItem, PathSection } from "./layoutPath";

/** How many frames the rows are given to be measured. */
const PATIENCE = 60;

/** Keeps the unit to go on with in sight, until the learner scrolls. */
export function useCurrentInView(sections: readonly PathSection[]) {
  const list: RefObject<SectionList<PathItem, PathSection> | null> = useRef(null);
  const width = useRef(0);
  const isMoved = useRef(false);
  const hasScrolled = useRef(false);
  const sectionIndex = sections.findIndex(({ data }) => data.some(({ isCurrent }) => isCurrent));
  const itemIndex = sections[sectionIndex]?.data.findIndex(({ isCurrent }) => isCurrent) ?? -1;
  const attempt = useRef({ frame: 0, count: 0 });
  const scroll = useCallback(() => {
    cancelAnimationFrame(attempt.current.frame);
    // At first the first unit is in sight, and its chapter with it.
    if (isMoved.current || itemIndex < 0 || (sectionIndex + itemIndex === 0 && !hasScrolled.current)) return;
    hasScrolled.current = true;
    attempt.current.frame = requestAnimationFrame(() =>
      // A section's header counts as its first row.
      list.current?.scrollToLocation({
        sectionIndex,
        itemIndex: itemIndex + 1,
        viewPosition: 0.3,
        animated: false,
      }),
    );
  }, [sectionIndex, itemIndex]);
  useEffect(() => {
    attempt.current.count = 0;
    scroll();
    return () => cancelAnimationFrame(attempt.current.frame);
  }, [scroll]);
  return {
    ref: list,
    onLayout({ nativeEvent }: LayoutChangeEvent) {
      // A list that lay below other screens gets its size back when they close. The bar above it changes its height only.
      if (nativeEvent.layout.width !== width.current) scroll();
      width.current = nativeEvent.layout.width;
    },
    onScrollToIndexFailed() {
      attempt.current.count += 1;
      if (attempt.current.count < PATIENCE) scroll();
    },
    onScrollBeginDrag() {
      isMoved.current = true;
    },
  };
}
