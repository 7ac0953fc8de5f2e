import { type GestureResponderEvent, StyleSheet, type TextStyle } from "react-native";
import { config } from "@/core/config/config";
import { cutWords } from "@/core/text/cutWords";
import { findWordPosition } from "@/core/text/findWordPosition";
import { DefaultText } from "@/ui-framework/controls/DefaultText";

interface Props {
  text: string;
  kind: "title" | "name";
  style: TextStyle;
  /** Where the word begins that is being looked up. */
  markedIndex?: number;
  /** Underlined wherever they stand. */
  phrases?: readonly string[];
  onWord(word: string, index: number, event: GestureResponderEvent): void;
}

/** A line in which every word can be looked up by touching it. */
export function LineText({ text, kind, style, markedIndex, phrases = [], onWord }: Props) {
  const ranges = phrases.flatMap((phrase) => {
    const start = findWordPosition(text, phrase);
    return start < 0 ? [] : [[start, start + phrase.length] as const];
  });
  let end = 0;
  const pieces = cutWords(text).flatMap(({ word, index }) => {
    const gap = text.slice(end, index);
    end = index + word.length;
    const isTaught = ranges.some(([from, to]) => index >= from && index < to);
    return [
      gap,
      <DefaultText
        key={index}
        kind={kind}
        suppressHighlighting
        style={[
          style,
          isTaught ? styles.taught : undefined,
          markedIndex === index ? styles.marked : undefined,
        ]}
        onPress={(event) => onWord(word, index, event)}
      >
        {word}
      </DefaultText>,
    ];
  });
  return (
    <DefaultText kind={kind} style={style}>
      {pieces}
      {text.slice(end)}
    </DefaultText>
  );
}

const { warningSmooth, light } = config.styles;
const styles = StyleSheet.create({
  marked: { backgroundColor: warningSmooth, color: light.highEmphasis, borderRadius: 6 },
  taught: { textDecorationLine: "underline", textDecorationColor: warningSmooth },
});
