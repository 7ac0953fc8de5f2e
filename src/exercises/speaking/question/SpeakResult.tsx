/*
 * Shows how a finished try went: the score in a ring, a title, an optional note with a picture,
 * the words that were heard and a way to play the recording. `SpeakResult` takes the finished
 * result and hands its score to `ScoreCircle` and its text to `HeardWords`; nothing is judged
 * here. The engine serves just for the recording. Room decides the layout: the compact form puts a
 * round play button beside the score and lets the heard words scroll, while the full form has
 * `CompareButton` below them.
 */
import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { formatPercent } from "@/core/text/formatPercent";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import type { PictureSource } from "@/core/theme/PictureSource";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { useFill } from "@/ui-framework/controls/useFill";
import { reducesMotion } from "@/ui-framework/styles/animate";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import { StageButton } from "../../stage/StageButton";
import { stage } from "../../stage/stage";
import { getPronunFromMap, type PronunciationMap } from "../getPronunFromMap";
import { CompareButton } from "../recorder/CompareButton";
import type { SpokenResult } from "../SpeakingQuestion";
import { LOW_SCREEN } from "../speakingConstants";
import { speakStrings } from "../speakStrings";
import { getScoreBand } from "../speech/getScoreBand";
import type { SpeechEngine } from "../speech/SpeechEngine";

interface ScoreCircleProps {
  /** From 0 to 100. */
  percent: number;
  /**
   * The ring's stroke is a fourteenth of this. Below 90 the number takes the "listTitle" kind, so
   * 64 and 76 get that one and 96 gets "title".
   */
  size: number;
}

/** Milliseconds before the score counts up, and for each of its points. */
const PAUSE = 250;
/**
 * The time grows with the score, so the number climbs at the same pace for high and low ones: 80
 * points take 1600 ms, 20 points take 400 ms.
 */
const PER_POINT = 20;

/** The score of what was said: the number counts up as the ring fills. */
function ScoreCircle({ percent, size }: ScoreCircleProps) {
  const theme = useTheme();
  const { text, tint } = usePalette();
  // `reducesMotion` is passed uncalled, as a lazy initialiser that React runs on mount. Where it
  // returns true, the score is the target from the first render and the pause has no effect.
  const [hasBegun, setHasBegun] = useState(reducesMotion);
  useEffect(() => {
    // The third argument of `setTimeout` is handed to the setter, so this calls
    // `setHasBegun(true)` after the pause. The cleanup stops the timer if the circle goes away
    // sooner.
    const timer = setTimeout(setHasBegun, PAUSE, true);
    return () => clearTimeout(timer);
  }, []);
  // The target stays 0 until the pause is over. Ring and number both draw this one `value`, so
  // they can't drift apart.
  const { value } = useFill(hasBegun ? percent : 0, PER_POINT * percent);
  return (
    <CircularProgress
      size={size}
      strokeWidth={size / 14}
      strokeCap={percent > 0 ? "round" : "butt"}
      fillValue={value}
      bgColor={getScoreBand(percent)?.color ?? paint.marker}
      bgProcess={theme === Theme.DARK ? tint : undefined}
      label={speakStrings.scoreOf}
    >
      <DefaultText testID="SPEAK_SCORE" kind={size < 90 ? "listTitle" : "title"} style={{ color: text }}>
        {formatPercent(value)}
      </DefaultText>
    </CircularProgress>
  );
}

/**
 * Splits at white space alone, so marks stay on their words: "Well, yes!" gives "Well," and
 * "yes!". `getPronunFromMap` tries such a token as it stands and then without its special
 * characters. A token without a letter, such as a lone dash, gets no pronunciation.
 */
interface HeardWordsProps {
  text: string;
  /** Shown above the words. */
  pronunciations?: PronunciationMap;
}

/** What the recogniser has understood. */
const HeardWords = ({ text, pronunciations }: HeardWordsProps) => (
  <View accessible aria-label={`${speakStrings.youSaid} ${text}`} testID="HEARD_TEXT" style={styles.row}>
    <DefaultText style={styles.text}>{speakStrings.youSaid}</DefaultText>
    {text.match(/\S+/g)?.map((token, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a word may stand in a text more than once
      <View key={index} style={styles.token}>
        {pronunciations && /\p{L}/u.test(token) ? (
          <DefaultText kind="note" style={styles.text}>
            {getPronunFromMap(token, pronunciations)}
          </DefaultText>
        ) : null}
        <DefaultText style={styles.word}>{token}</DefaultText>
      </View>
    ))}
  </View>
);

/**
 * Icon types count from 1 and the array from 0, so "iconType2" reads index 1 and gives `happy`. A
 * name that doesn't fit the pattern yields NaN, and a number past the end finds nothing; both fall
 * back to `joy`. Changing the order changes which picture a note gets.
 */
const { joy, happy, listening, studying, look, reading, sad, sleep, wink, surprised } = tovi;

/** In the order of the notes' icon types. */
const faces = [joy, happy, listening, studying, look, reading, sad, sleep, wink, surprised];

/** The picture of a note by its icon type, as "iconType2". */
const getSpeakEmoji = (iconType: string): PictureSource | undefined =>
  iconType ? (faces[Number(/^iconType(\d+)$/.exec(iconType)?.[1]) - 1] ?? joy) : undefined;

interface Props {
  result: SpokenResult;
  engine: SpeechEngine;
  /** Shown above the words that were heard. */
  pronunciations?: PronunciationMap;
  /** Below a video, where room is short. */
  isCompact?: boolean;
}

/** How a try went. */
export function SpeakResult({ result, engine, pronunciations, isCompact }: Props) {
  const { score, gameTitle, textFromSpeech, note } = result;
  // The hook renders again when the window changes size, so turning the device picks the sizes
  // anew. The compact form outranks this for the ring (64), but the picture's width depends on the
  // height alone.
  const isLow = useWindowDimensions().height < LOW_SCREEN;
  const heard = textFromSpeech ? <HeardWords text={textFromSpeech} pronunciations={pronunciations} /> : null;
  const emoji = getSpeakEmoji(note?.icon ?? "");
  return (
    <View aria-live="polite" style={styles.box}>
      <View style={styles.score}>
        <ScoreCircle percent={score} size={isCompact ? 64 : isLow ? 76 : 96} />
        <View style={styles.texts}>
          <DefaultText testID="SPEAK_TITLE" kind="heading" style={styles.title}>
            {gameTitle}
          </DefaultText>
          {note ? <DefaultText style={styles.note}>{note.text}</DefaultText> : null}
        </View>
        {emoji ? <Picture source={emoji} width={isLow ? 44 : 64} /> : null}
        {isCompact && engine.hasRecording ? (
          <StageButton
            testID="PLAY_MINE_BTN"
            icon="headphones"
            label={speakStrings.playMine}
            isRound
            onPress={engine.playAgain}
          />
        ) : null}
      </View>
      {isCompact ? <ScrollView style={styles.heard}>{heard}</ScrollView> : heard}
      {isCompact ? null : <CompareButton engine={engine} />}
    </View>
  );
}

/**
 * `heard` needs `flexGrow: 0`, because a ScrollView otherwise takes up the free height; with it
 * the words use what they need, up to 48, and scroll beyond that. `texts` may shrink so that a
 * long title wraps instead of pushing the picture out of the row.
 */
const styles = StyleSheet.create({
  box: { alignItems: "center", gap: 8 },
  score: { maxWidth: "100%", flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flexShrink: 1, gap: 2 },
  heard: { flexGrow: 0, maxHeight: 48, alignSelf: "stretch" },
  title: { color: stage.text },
  note: { color: stage.secondaryText },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-end",
    justifyContent: "center",
    columnGap: 5,
  },
  token: { alignItems: "center" },
  text: { color: stage.secondaryText },
  word: { color: stage.text },
});
