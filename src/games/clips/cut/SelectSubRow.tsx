/*
 * Draws one line of the video with its time and text, and reports a tap or a long press by its
 * index. It keeps no state: being chosen or active comes from the parent. memo skips the row while
 * its props are the same, which works only if the parent passes the same two callbacks each time.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { stage } from "@/exercises/stage/stage";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";

interface Props {
  text: string;
  /** Milliseconds. */
  startTime: number;
  index: number;
  /** It belongs to the clip. */
  isChosen: boolean;
  /** It was played last. */
  isActive: boolean;
  selectSub(index: number): void;
  onLongPress(index: number): void;
}

/** A line of the video, with room for a handle on either side. Those of the clip make up the range bar. */
export const SelectSubRow = memo(function SelectSubRow(props: Props) {
  const { text, startTime, index, isChosen, isActive, selectSub, onLongPress } = props;
  // The active line shows only in the colour of its time; its text still tells whether it is
  // chosen.
  const color = isChosen ? stage.text : stage.secondaryText;
  return (
    <Touchable
      testID={`CUT_LINE_${index}`}
      role="checkbox"
      aria-checked={isChosen}
      style={[styles.row, isChosen ? styles.chosen : undefined]}
      onPress={() => selectSub(index)}
      onLongPress={() => onLongPress(index)}
    >
      {isChosen ? <View style={styles.bar} /> : null}
      <DefaultText kind="note" style={[styles.time, { color: isActive ? stage.accent : color }]}>
        {formatTimeFromDuration(Math.round(startTime / 1000))}
      </DefaultText>
      <DefaultText kind="translation" style={[styles.text, { color }]}>
        {text}
      </DefaultText>
    </Touchable>
  );
});

/**
 * The parent lays handles 44 wide over both edges of the row, so a much smaller horizontal padding
 * would put them on top of the time and the text.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 42,
    paddingVertical: 4,
  },
  chosen: { backgroundColor: stage.control },
  bar: { position: "absolute", left: 0, top: 0, bottom: 0, width: 4, backgroundColor: stage.accent },
  time: { minWidth: 32 },
  text: { flex: 1 },
});
