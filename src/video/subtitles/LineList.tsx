/*
 * Shows the subtitle lines as rows beside their times and keeps the list moving with the player.
 * The list works out which row to follow and leaves scrolling to `FollowingList`; the rows observe
 * the screen themselves to decide between text, hint and placeholder. A tap on a time makes the
 * list follow again and sends the player to that line.
 */
import { observer } from "mobx-react-lite";
import { useCallback, useRef } from "react";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import { videoStrings } from "../videoStrings";
import { FollowingList, type FollowingListHandle } from "./FollowingList";
import { HiddenLine } from "./HiddenLine";
import type { LineLookupDelegate } from "./LineLookupDelegate";
import { SubtitleLine } from "./SubtitleLine";

interface RowProps {
  observableScreen: ObservableVideoDetailScreen;
  lookupDelegate: LineLookupDelegate;
  phrases: readonly string[];
}

interface Props extends RowProps {
  /** The line being said stands above the list, so the list need not show it. */
  isBelowCurrentLine: boolean;
}

/** Of a short line with its translation. */
const ROW_HEIGHT = 64;

/** All lines, moving along with the video. */
export const LineList = observer(function LineList({
  observableScreen,
  lookupDelegate,
  phrases,
  isBelowCurrentLine,
}: Props) {
  // With the current lines shown above, the list follows the row after the last of them: for
  // `shownLines` of [4, 5] that is row 6. `shownLines` must not be empty then. Otherwise it
  // follows `shownIndex`. Either way it stops at the last row.
  const { lines, shownIndex, shownLines, player } = observableScreen;
  const list = useRef<FollowingListHandle>(null);
  // Half the window is left free below the last row, but at least 240: a height of 800 gives 400,
  // one of 400 gives 240.
  const { height } = useWindowDimensions();
  // Stays the same function while the player does, so that it gives the memoised rows no reason to
  // render again.
  const goToLine = useCallback(
    (index: number) => {
      // Must come before the jump. A move of one or two rows does not end the reading time by
      // itself, so after a recent scroll the list would stay where it was.
      list.current?.resume();
      player.goToLine(index);
    },
    [player],
  );
  return (
    <FollowingList
      ref={list}
      testID="LINE_LIST"
      count={lines.length}
      followed={Math.min(isBelowCurrentLine ? shownLines.at(-1)! + 1 : shownIndex, lines.length - 1)}
      usualHeight={ROW_HEIGHT}
      style={styles.list}
      // The last lines get to the top, too.
      contentContainerStyle={{ paddingBottom: Math.max(height / 2, 240) }}
      renderRow={(index) => (
        <LineRow
          observableScreen={observableScreen}
          lookupDelegate={lookupDelegate}
          phrases={phrases}
          index={index}
          goToLine={goToLine}
        />
      )}
    />
  );
});

/**
 * An observer of its own, so a row can update without a render of the whole list.
 */
const LineRow = observer(function LineRow(
  props: RowProps & { index: number; goToLine(index: number): void },
) {
  const { observableScreen, index, goToLine, ...rest } = props;
  const { lines, player } = observableScreen;
  // A line that is not hidden shows its text. A hidden one offers the button only while it is
  // being shown by the player; elsewhere a plain bar marks its place without giving the words
  // away.
  const isShown = observableScreen.isLineShown(index);
  const { text, secondaryText, note, quiet, hairline } = usePalette();
  const line = lines[index];
  // Guards against an index for which there is no line.
  if (!line) return null;
  // Cues are in milliseconds and the range in seconds; the time counts from the start of the
  // range. A cue at 65000 in a range from 60 is shown as 5 seconds.
  const time = formatTimeFromDuration(line.cueStart / 1000 - player.range.start);
  return (
    <View style={[styles.row, isShown ? { backgroundColor: quiet } : undefined]}>
      <Touchable
        testID={`LINE_TIME_${index}`}
        aria-label={formatString(videoStrings.goToLine, time)}
        style={styles.time}
        onPress={() => goToLine(index)}
      >
        <DefaultText kind="note" style={{ color: note }}>
          {time}
        </DefaultText>
      </Touchable>
      {!observableScreen.isLineHidden(index) ? (
        <SubtitleLine
          {...rest}
          observableScreen={observableScreen}
          index={index}
          color={text}
          translationColor={secondaryText}
          style={styles.texts}
        />
      ) : isShown ? (
        <HiddenLine color={note} style={styles.texts} showText={player.showText} />
      ) : (
        <View style={[styles.coming, { backgroundColor: hairline }]} />
      )}
    </View>
  );
});

/**
 * The fixed width of `time` makes the texts begin at the same edge, however many digits the time
 * has.
 */
const styles = StyleSheet.create({
  // The line being said never takes all the room.
  list: { flex: 1, minHeight: 72 },
  row: { flexDirection: "row", paddingRight: 16, paddingVertical: 8 },
  time: { width: 66, minHeight: 44, paddingLeft: 16, paddingTop: 3, borderRadius: 8 },
  texts: { flex: 1 },
  coming: { flex: 1, height: 12, marginTop: 6, marginRight: 48, borderRadius: 6 },
});
