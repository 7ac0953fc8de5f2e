/*
 * Draws a line of a clip with gaps where the answer belongs. The text before and after the cut is
 * shown word by word, and between them stands one underlined box for each word of the answer. Each
 * box holds its word at zero opacity, which takes up the width without being seen, and
 * `aria-hidden` keeps it from screen readers. The order of the boxes is memoised by answer, so
 * they do not jump about when the line is drawn again.
 */
import { useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { isRightToLeft } from "@/core/text/isRightToLeft";
import { corners } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { shuffleText } from "./shuffleText";
import type { ClipWritingQuestion } from "./WritingVideoGameScreenDelegate";

/**
 * Splitting an empty text gives one empty string, and spaces at the ends add more. The filter
 * drops them, so a cut at the very start of the line draws no blank word before the gaps.
 */
const splitWords = (text: string) => text.split(/\s+/).filter((word) => word);

/** The line with a gap for each word that is missing, as wide as one of them. */
export function Transcript({ question }: { question: ClipWritingQuestion }) {
  const { partitionContext, answer, transcript } = question;
  const { firstExam, lastExam } = partitionContext;
  // In their own order, the widths would tell where each word goes.
  const gaps = useMemo(() => shuffleText(answer), [answer]);
  const word = (text: string, key: string) => (
    <DefaultText key={key} kind="heading" style={styles.word}>
      {text}
    </DefaultText>
  );
  // For a right-to-left line the row is reversed, so the words before the gaps stand on the right.
  return (
    <View testID="GAP_LINE" style={[styles.line, isRightToLeft(transcript) ? styles.fromRight : undefined]}>
      {splitWords(firstExam).map((text, index) => word(text, `before${index}`))}
      {gaps.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a word may come twice
        <View key={index} style={styles.gap}>
          <DefaultText aria-hidden kind="heading" style={styles.hidden}>
            {text}
          </DefaultText>
        </View>
      ))}
      {splitWords(lastExam).map((text, index) => word(text, `after${index}`))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    columnGap: 6,
    rowGap: 8,
    padding: 16,
    borderRadius: corners.card,
    backgroundColor: stage.control,
  },
  fromRight: { flexDirection: "row-reverse" },
  word: { color: stage.text },
  gap: { borderBottomWidth: 2, borderColor: stage.accent },
  hidden: { opacity: 0 },
});
