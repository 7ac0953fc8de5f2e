import { useEffect, useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const REST = 400;

/**
 * The properties that make a list tell how far down the learner has let go of it. Wheels and browsers report no
 * drags: there it is where the list comes to rest.
 */
export function useDragEnd(onDragEnd: (offset: number) => void) {
  const reportsDrags = useRef(false);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(resting.current), []);
  return {
    onScrollBeginDrag() {
      reportsDrags.current = true;
      clearTimeout(resting.current);
    },
    onScrollEndDrag: ({ nativeEvent }: ScrollEvent) => onDragEnd(nativeEvent.contentOffset.y),
    onScroll({ nativeEvent }: ScrollEvent) {
      if (reportsDrags.current) return;
      const offset = nativeEvent.contentOffset.y;
      clearTimeout(resting.current);
      resting.current = setTimeout(() => onDragEnd(offset), REST);
    },
  };
}
