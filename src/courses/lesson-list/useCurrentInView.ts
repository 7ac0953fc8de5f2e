import { type RefObject, useEffect, useRef } from "react";
import type { SectionList } from "react-native";
import type { PathItem, PathSection } from "./layoutPath";

/** Keeps the unit to go on with in sight, until the learner scrolls. */
export function useCurrentInView(sections: readonly PathSection[]) {
  const list: RefObject<SectionList<PathItem, PathSection> | null> = useRef(null);
  const isMoved = useRef(false);
  const sectionIndex = sections.findIndex(({ data }) => data.some(({ isCurrent }) => isCurrent));
  const itemIndex = sections[sectionIndex]?.data.findIndex(({ isCurrent }) => isCurrent) ?? -1;
  useEffect(() => {
    // The first unit is in sight, and its chapter with it.
    if (isMoved.current || itemIndex < 0 || sectionIndex + itemIndex === 0) return;
    const frame = requestAnimationFrame(() =>
      // A section's header counts as its first row.
      list.current?.scrollToLocation({
        sectionIndex,
        itemIndex: itemIndex + 1,
        viewPosition: 0.3,
        animated: false,
      }),
    );
    return () => cancelAnimationFrame(frame);
  }, [sectionIndex, itemIndex]);
  const onScrollBeginDrag = () => {
    isMoved.current = true;
  };
  return { ref: list, onScrollBeginDrag };
}
