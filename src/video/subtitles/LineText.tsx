/*
 * Draws one text through WordsText with two independent highlights: an underline for words inside
 * the given phrases and a filled background for the word being looked up. Presses go on to the
 * caller with the word's index, which is on the same scale as markedIndex.
 */
import { StyleSheet, type TextStyle } from "react-native";
import { findWordPosition } from "@/core/text/findWordPosition";
import type { WordPress } from "@/platform/access";
import { WordsText } from "@/ui-framework/controls/WordsText";
import { paint } from "@/ui-framework/styles/paint";

interface Props {
  text: string;
  kind: "title" | "name";
  style: TextStyle;
  /** Where the word begins that is being looked up. */
  markedIndex?: number;
  /** Underlined wherever they stand. */
  phrases?: readonly string[];
  onWord(word: string, index: number, press: WordPress): void;
}

/** A line in which every word can be looked up by touching it. */
export function LineText({ text, kind, style, markedIndex, phrases = [], onWord }: Props) {
  // A phrase that is not found gives no range. Ends are exclusive: "light off" found at 9 gives 9
  // to 18, so the words at 9 and 15 are both underlined.
  const ranges = phrases.flatMap((phrase) => {
    const start = findWordPosition(text, phrase);
    return start < 0 ? [] : [[start, start + phrase.length] as const];
  });
  return (
    <WordsText
      text={text}
      kind={kind}
      style={style}
      getWordStyle={({ index }) => [
        ranges.some(([from, to]) => index >= from && index < to) ? styles.taught : undefined,
        markedIndex === index ? styles.marked : undefined,
      ]}
      onWord={({ word, index }, press) => onWord(word, index, press)}
    />
  );
}

const styles = StyleSheet.create({
  marked: { backgroundColor: paint.marker, color: paint.ink, borderRadius: 6 },
  taught: { textDecorationLine: "underline", textDecorationColor: paint.marker },
});
