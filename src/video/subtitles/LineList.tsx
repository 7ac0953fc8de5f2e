import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useRef } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { reducesMotion } from "@/ui-framework/styles/animate";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import { videoStrings } from "../videoStrings";
import type { DualLine } from "./DualLine";
import { HiddenLine } from "./HiddenLine";
import type { LineLookupDelegate } from "./LineLookupDelegate";
import { SubtitleLine } from "./SubtitleLine";

interface RowProps {
  theme: Theme;
  observableScreen: ObservableVideoDetailScreen;
  lookupDelegate: LineLookupDelegate;
  phrases: readonly string[];
}

interface Props extends RowProps {
  /** The line being said stands above the list, so the list need not show it. */
  isBelowCurrentLine: boolean;
}

/** Whoever scrolls is left this long to read. */
const READING_MS = 5000;
/** Scrolling that lasts longer after a new line is the learner's own. */
const FOLLOWING_MS = 800;
/** The list learns where its rows lie a moment after it has learned its own size. */
const MEASURING_MS = 100;

/** All lines, moving along with the video. */
export const LineList = observer(function LineList({
  theme,
  observableScreen,
  lookupDelegate,
  phrases,
  isBelowCurrentLine,
}: Props) {
  const { lines, shownIndex, player } = observableScreen;
  const list = useRef<FlatList<DualLine>>(null);
  const scrolledAt = useRef(0);
  const followedAt = useRef(0);
  const follow = useCallback(
    (isAnimated: boolean) => {
      const index = Math.min(shownIndex + (isBelowCurrentLine ? 1 : 0), lines.length - 1);
      if (index < 0 || Date.now() - scrolledAt.current < READING_MS) return;
      followedAt.current = Date.now();
      list.current?.scrollToIndex({ index, animated: isAnimated && !reducesMotion() });
    },
    [shownIndex, lines.length, isBelowCurrentLine],
  );
  const measuring = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(follow);
  useEffect(() => {
    latest.current = follow;
    follow(true);
  }, [follow]);
  useEffect(() => () => clearTimeout(measuring.current), []);
  const followMeasured = () => {
    clearTimeout(measuring.current);
    measuring.current = setTimeout(() => latest.current(false), MEASURING_MS);
  };
  // Whoever picks a line has done reading.
  const goToLine = (index: number) => {
    scrolledAt.current = 0;
    followedAt.current = Date.now();
    player.goToLine(index);
  };
  return (
    <FlatList
      ref={list}
      testID="LINE_LIST"
      data={lines}
      keyExtractor={({ seq, cueStart }) => `${seq}_${cueStart}`}
      initialNumToRender={12}
      style={styles.list}
      contentContainerStyle={styles.content}
      // Rows grow when their translations come, and with the size of the text.
      onContentSizeChange={followMeasured}
      scrollEventThrottle={100}
      onScroll={() => {
        if (Date.now() - followedAt.current > FOLLOWING_MS) scrolledAt.current = Date.now();
      }}
      onScrollToIndexFailed={({ index, averageItemLength }) => {
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
        followMeasured();
      }}
      renderItem={({ index }) => (
        <LineRow
          theme={theme}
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

const LineRow = observer(function LineRow(
  props: RowProps & { index: number; goToLine(index: number): void },
) {
  const { theme, observableScreen, index, goToLine, ...rest } = props;
  const { lines, shownIndex, player } = observableScreen;
  const { text, secondaryText, note, quiet, hairline } = getPalette(theme);
  const line = lines[index];
  if (!line) return null;
  const time = formatTimeFromDuration(line.cueStart / 1000);
  return (
    <View style={[styles.row, index === shownIndex ? { backgroundColor: quiet } : undefined]}>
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
          isOnLight={theme === Theme.LIGHT}
          color={text}
          translationColor={secondaryText}
          style={styles.texts}
        />
      ) : index === shownIndex ? (
        <HiddenLine color={note} style={styles.texts} showText={player.showText} />
      ) : (
        <View style={[styles.coming, { backgroundColor: hairline }]} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  // The line being said never takes all the room.
  list: { flex: 1, minHeight: 72 },
  content: { paddingBottom: 240 },
  row: { flexDirection: "row", paddingRight: 16, paddingVertical: 8 },
  time: { width: 66, minHeight: 44, paddingLeft: 16, paddingTop: 3, borderRadius: 8 },
  texts: { flex: 1 },
  coming: { flex: 1, height: 12, marginTop: 6, marginRight: 48, borderRadius: 6 },
});
