/*
 * Draws the words section of a video's info: two bar charts and a list of words that opens further
 * on request. WordStatistics reads everything from the observable state and hands plain arrays
 * down to Chart and Words, each of which draws nothing when its array is empty. Words decides how
 * many entries are on screen and grows that number frame by frame. A touch on a Word goes to the
 * screen delegate, whose set of added words also decides which entries bear a check mark.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { corners } from "@/core/theme/measures";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { publicStrings } from "@/wordbook/public/publicStrings";
import { InfoHeading } from "./InfoHeading";
import { infoStrings } from "./infoStrings";
import type { ChartBar, ObservableVideoInfoListState } from "./ObservableVideoInfoListState";
import type { VideoInfoScreenDelegate } from "./VideoInfoScreenDelegate";

interface Props {
  state: ObservableVideoInfoListState;
  /**
   * Narrowed to the two members used here, so a small object with just these can take the
   * delegate's place.
   */
  screenDelegate: Pick<VideoInfoScreenDelegate, "addedWords" | "lookUp">;
}

const FIRST_WORDS = 12;
/** A film has thousands: drawn all at once, they would hold up everything else. */
const WORDS_PER_FRAME = 50;

/** What the words of a video are like, and which they are. */
export const WordStatistics = observer(function WordStatistics({ state, screenDelegate }: Props) {
  // Both reads happen inside the observer, so a change in the observed state draws the section
  // again.
  const { classifyData, frequentData } = state.getClassifyAndFrequentData;
  const { words } = state;
  // The three lengths are added up so that the heading and the card vanish only when all of them
  // are empty. One filled list is enough to keep the card, and the empty parts then leave
  // themselves out.
  if (classifyData.length + frequentData.length + words.length === 0) return null;
  return (
    <>
      <InfoHeading title={infoStrings.words} />
      <Card testID="WORD_STATISTICS" style={styles.card}>
        <Chart title={infoStrings.byClass} bars={classifyData} />
        <Chart title={infoStrings.byFrequency} bars={frequentData} />
        <Words words={words} screenDelegate={screenDelegate} />
      </Card>
    </>
  );
});

interface ChartProps {
  title: string;
  /**
   * Labels are keys of infoStrings rather than finished text, and they serve as React keys too, so
   * no two bars of one chart may share a label.
   */
  bars: readonly ChartBar<keyof typeof infoStrings>[];
}

function Chart({ title, bars }: ChartProps) {
  const { text, secondaryText } = usePalette();
  // Stands after usePalette, because hooks must run in the same order on each render, even when
  // nothing is drawn.
  if (bars.length === 0) return null;
  return (
    <View style={styles.part}>
      <DefaultText kind="label" style={{ color: text }}>
        {title}
      </DefaultText>
      {bars.map(({ label, count, percent }) => (
        <View key={label} style={styles.bar}>
          <DefaultText kind="note" style={[styles.label, { color: secondaryText }]}>
            {infoStrings[label]}
          </DefaultText>
          <View style={styles.track}>
            <ProgressBar fillValue={percent} label={infoStrings[label]} />
          </View>
          <DefaultText kind="note" style={[styles.count, { color: text }]}>
            {count}
          </DefaultText>
        </View>
      ))}
    </View>
  );
}

interface WordsProps extends Pick<Props, "screenDelegate"> {
  /**
   * Rarest first, as the heading says: the order is taken as given and not sorted here. The words
   * must be distinct, since each is the React key of its entry.
   */
  words: readonly string[];
}

function Words({ words, screenDelegate }: WordsProps) {
  const [showsAll, setShowsAll] = useState(false);
  // How many words may be drawn so far. It only grows, so a list that was closed and opened again
  // shows at once what it had reached before.
  const [drawn, setDrawn] = useState(FIRST_WORDS);
  const { text } = usePalette();
  // The goal that drawn climbs towards. With fewer than twelve words it exceeds the list, which
  // does no harm because slice stops at the end.
  const wanted = showsAll ? words.length : FIRST_WORDS;
  // Each step draws one batch and then asks for the next frame. With 130 words opened, drawn goes
  // 12, 62, 112, 162 and stops there, since 162 is no longer below 130.
  useEffect(() => {
    if (drawn >= wanted) return;
    const frame = requestAnimationFrame(() => setDrawn(drawn + WORDS_PER_FRAME));
    // Closing the list or leaving the screen between two frames drops the pending step, so no
    // state is set for a list that is no longer wanted.
    return () => cancelAnimationFrame(frame);
  }, [drawn, wanted]);
  // Must stay below the hooks above; returning before them would change their number between
  // renders.
  if (words.length === 0) return null;
  return (
    <View style={styles.part}>
      <DefaultText kind="label" style={{ color: text }}>
        {infoStrings.rarestFirst}
      </DefaultText>
      <View testID="VIDEO_WORDS" style={styles.words}>
        {words.slice(0, Math.min(drawn, wanted)).map((word) => (
          <Word key={word} word={word} screenDelegate={screenDelegate} />
        ))}
      </View>
      {words.length > FIRST_WORDS ? (
        <Button
          testID="ALL_WORDS_BTN"
          kind="text"
          text={showsAll ? infoStrings.fewerWords : formatString(infoStrings.allWords, words.length)}
          onPress={() => setShowsAll(!showsAll)}
        />
      ) : null}
    </View>
  );
}

interface WordProps extends Pick<Props, "screenDelegate"> {
  word: string;
}

/** It is looked up by a touch, and marked where the learner has it. */
const Word = observer(function Word({ word, screenDelegate }: WordProps) {
  const { text, quiet, success } = usePalette();
  // Asked here and not in Words, which is no observer: when the set is observable, a newly added
  // word redraws its own entry and not the whole list.
  const isAdded = screenDelegate.addedWords.has(word);
  return (
    <Touchable
      testID={`WORD_${word}`}
      aria-label={isAdded ? formatString(publicStrings.added, word) : undefined}
      style={[styles.word, { backgroundColor: quiet }]}
      onPress={({ nativeEvent: { pageX: x, pageY: y } }) => screenDelegate.lookUp(word, { x, y })}
    >
      <DefaultText kind="translation" style={{ color: text }}>
        {word}
      </DefaultText>
      {isAdded ? <Feather name="check" size={16} color={success} /> : null}
    </Touchable>
  );
});

/**
 * The fixed label width makes the tracks of all bars start at the same place, and the track takes
 * what the label and the count leave over.
 */
const styles = StyleSheet.create({
  card: { gap: 20, marginTop: 8, padding: 16 },
  part: { gap: 8 },
  bar: { flexDirection: "row", alignItems: "center", gap: 8 },
  label: { width: 104 },
  track: { flex: 1 },
  count: { minWidth: 28, textAlign: "right" },
  words: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  word: {
    minHeight: 36,
    maxWidth: "100%",
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    paddingHorizontal: 12,
    borderRadius: corners.cover,
  },
});
