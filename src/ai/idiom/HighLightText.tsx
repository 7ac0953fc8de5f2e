/*
 * Turns a text into touchable cuts and hands them to WordsText: a phrase is one cut, and the rest
 * is cut into words. Each cut carries its place in the whole text, which the lookup receives
 * together with that text as context.
 */
import { StyleSheet } from "react-native";
import { cutWords } from "@/core/text/cutWords";
import { typography } from "@/core/theme/typography";
import { WordsText } from "@/ui-framework/controls/WordsText";
import { showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { cutAtPhrases } from "./cutAtPhrases";

interface Props {
  text: string;
  phrases: readonly string[];
}

/** A text with phrases marked yellow. Touching one looks up all of it, elsewhere the word. */
export function HighLightText({ text, phrases }: Props) {
  const palette = usePalette();
  let end = 0;
  // Word positions count from the start of their piece, so the piece's own start is added. With
  // "give up" marked in "We give up in any case.", the pieces start at 0, 3 and 10, and "in", at 1
  // in the last, gets 11.
  const cuts = cutAtPhrases(text, phrases).flatMap((piece) => {
    const start = end;
    end += piece.text.length;
    return piece.isPhrase
      ? [{ word: piece.text, index: start, testID: "AI_PHRASE" }]
      : cutWords(piece.text).map(({ word, index }) => ({ word, index: start + index }));
  });
  // Only phrase cuts have a testID, and getWordStyle relies on that to mark them.
  return (
    <WordsText
      testID="AI_SOURCE_TEXT"
      text={text}
      cuts={cuts}
      kind="body"
      style={{ color: palette.text }}
      getWordStyle={(cut) => ("testID" in cut ? styles.marked : undefined)}
      onWord={({ word: content, index }, { nativeEvent: { pageX: x, pageY: y } }) =>
        showGlobalTrans({ content, context: text, index, x, y, charHeight: typography.body.lineHeight })
      }
    />
  );
}

const styles = StyleSheet.create({
  marked: { backgroundColor: paint.marker, color: paint.ink, fontWeight: "700" },
});
