/*
 * Sorts the touches of a view into three kinds by time and distance. A touch starts as a tap; the
 * timer can turn it into a selection, or a longer movement into a move, and neither of these
 * changes again. Release and termination both finish in `end`.
 */
import { useRef } from "react";
import type { GestureResponderEvent, ViewProps } from "react-native";
import type { ClipboardPageBookDelegate } from "../selection/ClipboardPageBookDelegate";

/** A finger that moves less than this stays where it is. */
const SLACK = 10;
const LONG = 350;

interface Touch {
  x: number;
  y: number;
  pageX: number;
  pageY: number;
  kind: "tap" | "select" | "move";
  timer: ReturnType<typeof setTimeout>;
}

/**
 * A short touch looks a word up, a long one selects words, and any other moves the pages.
 * @param findOffset the character at a point of the view
 */
export function useTextTouches(
  findOffset: (x: number, y: number) => number | undefined,
  selectionDelegate: ClipboardPageBookDelegate,
  setSelecting: (isSelecting: boolean) => void,
): ViewProps {
  const touch = useRef<Touch | null>(null);
  const end = () => {
    const { current } = touch;
    touch.current = null;
    if (!current) return;
    clearTimeout(current.timer);
    if (current.kind !== "select") return;
    selectionDelegate.endSelecting();
    setSelecting(false);
  };
  return {
    onStartShouldSetResponder: () => true,
    // Once words are being selected, no other view may take the finger over.
    onResponderTerminationRequest: () => touch.current?.kind !== "select",
    onResponderTerminate: end,
    onResponderGrant: ({ nativeEvent }: GestureResponderEvent) => {
      const { locationX: x, locationY: y, pageX, pageY } = nativeEvent;
      const timer = setTimeout(() => {
        // A finger that has moved no longer selects. Where no word is found the touch remains a
        // tap, so its release still counts.
        if (touch.current?.kind !== "tap" || !selectionDelegate.startSelecting(findOffset(x, y))) return;
        touch.current.kind = "select";
        setSelecting(true);
      }, LONG);
      touch.current = { x, y, pageX, pageY, kind: "tap", timer };
    },
    onResponderMove: ({ nativeEvent }: GestureResponderEvent) => {
      const { current } = touch;
      if (!current) return;
      // Distances come from page coordinates and are added to the starting point, which keeps the
      // result in the coordinates of the view.
      const [dx, dy] = [nativeEvent.pageX - current.pageX, nativeEvent.pageY - current.pageY];
      if (current.kind === "select")
        selectionDelegate.extendSelecting(findOffset(current.x + dx, current.y + dy));
      else if (Math.hypot(dx, dy) > SLACK) current.kind = "move";
    },
    onResponderRelease: () => {
      const { current } = touch;
      // This has to be read before `end` empties the ref.
      if (current?.kind === "tap") selectionDelegate.setPosition(findOffset(current.x, current.y));
      end();
    },
  };
}
