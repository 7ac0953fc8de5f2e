/*
 * Lists the lines for choosing a clip by hand: a tap plays a line, a long press sets the start,
 * and the two handles are dragged from row to row. A drag only fills a local draft, which the rows
 * show in place of the stored range until the finger lifts and the delegate gets the line. Row
 * heights measured on layout turn the way of the finger into a line.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import type { DialogLine } from "@/state/video/VideoRecord";
import { useLineScroll } from "../frame/useLineScroll";
import type { CutClipScreenDelegate, ObservableCutClipScreen } from "./CutClipScreenDelegate";
import { type Bound, dragBound, type LineRange } from "./cutRange";
import { DragHandle } from "./DragHandle";
import { SelectSubRow } from "./SelectSubRow";

interface Props {
  screen: ObservableCutClipScreen;
  delegate: CutClipScreenDelegate;
}

/**
 * The names serve as keys of the range and of the styles below, so they have to match in both.
 */
const BOUNDS = ["start", "end"] as const;
/** Milliseconds without a movement after which the list has come to rest. */
const SETTLING = 300;

/** The lines of the video, with a handle on the first and on the last one of the clip. */
export const SelectSub = observer(function SelectSub({ screen, delegate }: Props) {
  const { lines, origin, range, selectedIndex, shownLine } = screen;
  const { listProps, scrollTo, measure, getHeight } = useLineScroll<DialogLine>();
  const [draft, setDraft] = useState<LineRange>();
  const [isMoving, setIsMoving] = useState(false);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);
  // Runs for each new shownLine object, even with the same index. The check leaves out a video
  // without lines, where index 0 has no row.
  useEffect(() => {
    if (shownLine.index < lines.length) scrollTo(shownLine.index);
  }, [shownLine, lines, scrollTo]);

  // Each scroll event starts the wait over, so the handles hidden by isMoving come back 300 ms
  // after the last one.
  const onScroll = () => {
    setIsMoving(true);
    clearTimeout(settling.current);
    settling.current = setTimeout(() => setIsMoving(false), SETTLING);
  };

  /** The line under a finger that has gone so far from the middle of an end's row. */
  const findAt = (bound: Bound, distance: number) => {
    // Half of the first row is used up before the next one is reached, then each row takes its own
    // height. With a row of 60 and then rows of 50, a distance of 100 leaves 70, then 20, then
    // less than 0: two lines on. The walk stops at the first or last line.
    const direction = Math.sign(distance);
    let index = range[bound];
    let left = Math.abs(distance) - getHeight(index) / 2;
    while (left > 0 && lines[index + direction]) {
      index += direction;
      left -= getHeight(index);
    }
    return index;
  };

  const shown = draft ?? range;
  // What is touched stays in its row until it is let go, while its picture goes from row to row.
  const renderHandles = (index: number) =>
    BOUNDS.map((bound) => {
      const place = [styles.place, styles[bound]];
      // The handle goes by the stored range and the picture by the shown one. If the handle
      // followed the draft, it would be unmounted in the middle of a drag and the touch lost with
      // it.
      return [
        shown[bound] === index && !isMoving ? (
          <View key="picture" pointerEvents="none" style={[place, styles.picture]}>
            <View style={styles.grip}>
              <Feather
                name={bound === "start" ? "chevrons-up" : "chevrons-down"}
                size={20}
                color={stage.ground}
              />
            </View>
          </View>
        ) : null,
        range[bound] === index && (draft || !isMoving) ? (
          <DragHandle
            key="handle"
            testID={`CLIP_${bound.toUpperCase()}_HANDLE`}
            bound={bound}
            axis="pageY"
            valueText={lines[index]?.transcript ?? ""}
            style={place}
            onDrag={(distance) =>
              setDraft(
                distance === undefined ? undefined : dragBound(lines, range, bound, findAt(bound, distance)),
              )
            }
            onDrop={(distance) => delegate.dragBound(bound, findAt(bound, distance))}
            onStep={(by) => delegate.dragBound(bound, index + by)}
          />
        ) : null,
      ];
    });

  // Scrolling is off during a drag, as both follow the finger up and down. renderItem is a new
  // function on each render, which makes the list draw its rows again when the draft changes.
  return (
    <FlatList
      {...listProps}
      testID="CUT_LINES"
      data={lines}
      scrollEnabled={!draft}
      scrollEventThrottle={100}
      onScroll={onScroll}
      keyExtractor={(_, index) => String(index)}
      style={styles.list}
      renderItem={({ item, index }) => (
        <View style={styles.row} onLayout={({ nativeEvent }) => measure(index, nativeEvent.layout.height)}>
          <SelectSubRow
            text={item.transcript}
            startTime={item.cueStart - origin}
            index={index}
            isChosen={index >= shown.start && index <= shown.end}
            isActive={index === selectedIndex}
            selectSub={delegate.selectSub}
            onLongPress={delegate.setStart}
          />
          {renderHandles(index)}
        </View>
      )}
    />
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  row: { justifyContent: "center" },
  place: { position: "absolute" },
  start: { left: 0 },
  end: { right: 0 },
  picture: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  grip: { padding: 4, borderRadius: corners.full, backgroundColor: stage.accent },
});
