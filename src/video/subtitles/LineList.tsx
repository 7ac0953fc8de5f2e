import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useRef } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { reducesMotion } from "@/ui-framework/styles/animate";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import { videoStrings } from "../videoStrings";
import type { DualLine } from "./DualLine";
import type { LineLookupDelegate } from "./LineLookupDelegate";
import { SubtitleLine } from "./SubtitleLine";

interface Props {
  theme: Theme;
  observableScreen: ObservableVideoDetailScreen;
  lookupDelegate: LineLookupDelegate;
  phrases: readonly string[];
}

/** Whoever scrolls is left this long to read. */
const READING_MS = 5000;
/** Scrolling that lasts longer after a new line is the learner's own. */
const FOLLOWING_MS = 800;

/** All lines. The next one is always on top, below the line being said. */
export const LineList = observer(function LineList({
  theme,
  observableScreen,
  lookupDelegate,
  phrases,
}: Props) {
  const { lines, shownIndex, player } = observableScreen;
  const list = useRef<FlatList<DualLine>>(null);
  const scrolledAt = useRef(0);
  const followedAt = useRef(0);
  const follow = useCallback(
    (isAnimated: boolean) => {
      const index = Math.min(shownIndex + 1, lines.length - 1);
      if (index < 0 || Date.now() - scrolledAt.current < READING_MS) return;
      followedAt.current = Date.now();
      list.current?.scrollToIndex({ index, animated: isAnimated && !reducesMotion() });
    },
    [shownIndex, lines.length],
  );
  useEffect(() => follow(true), [follow]);
  return (
    <FlatList
      ref={list}
      testID="LINE_LIST"
      data={lines}
      keyExtractor={({ seq, cueStart }) => `${seq}_${cueStart}`}
      initialNumToRender={12}
      contentContainerStyle={styles.content}
      scrollEventThrottle={100}
      onScroll={() => {
        if (Date.now() - followedAt.current > FOLLOWING_MS) scrolledAt.current = Date.now();
      }}
      onScrollToIndexFailed={({ index, averageItemLength }) => {
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
        setTimeout(() => follow(false), 100);
      }}
      renderItem={({ index }) => (
        <LineRow
          theme={theme}
          observableScreen={observableScreen}
          lookupDelegate={lookupDelegate}
          phrases={phrases}
          index={index}
          goToLine={player.goToLine}
        />
      )}
    />
  );
});

const LineRow = observer(function LineRow(props: Props & { index: number; goToLine(index: number): void }) {
  const { theme, observableScreen, index, goToLine, ...rest } = props;
  const { lines, shownIndex } = observableScreen;
  const { text, secondaryText, note, quiet } = getPalette(theme);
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
      <SubtitleLine
        {...rest}
        observableScreen={observableScreen}
        index={index}
        color={text}
        translationColor={secondaryText}
        style={styles.texts}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  content: { paddingBottom: 240 },
  row: { flexDirection: "row", paddingRight: 16, paddingVertical: 8 },
  time: { width: 66, minHeight: 44, paddingLeft: 16, paddingTop: 3, borderRadius: 8 },
  texts: { flex: 1 },
});
