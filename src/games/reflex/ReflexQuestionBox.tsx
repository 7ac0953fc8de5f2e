/*
 * Draws the card of one question, with the term on top, the instruction below it and the meaning
 * in a box of its own. It observes the question, and the size of the term follows from its text
 * and the measured width of the card. It doesn't show whether the two belong together.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { gameStrings } from "@/exercises/gameStrings";
import { onPaper } from "@/exercises/stage/onPaper";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { useWordFit } from "@/ui-framework/styles/useWordFit";
import type { ObservableReflexQuestion } from "./ObservableReflexQuestion";

interface Props {
  question: ObservableReflexQuestion;
}

/**
 * Used both for the card's padding and for the width the term may fill, so change it only here.
 */
const PADDING = 20;

/** A term, and a meaning that may be its own. */
export const ReflexQuestionBox = onPaper(
  observer(function ReflexQuestionBox({ question }: Props) {
    const { surface, page, text: color, secondaryText } = usePalette();
    // Leaves out the padding of both sides, 2 * 20 = 40, from the width available to the term.
    const fit = useWordFit(question.vocabularyTerm, { taken: 2 * PADDING });
    return (
      <View testID="QUESTION" style={[styles.card, { backgroundColor: surface }]} onLayout={fit.onLayout}>
        <DefaultText kind="display" style={[styles.text, fit.style, { color }]}>
          {question.vocabularyTerm}
        </DefaultText>
        <DefaultText kind="label" style={{ color: secondaryText }}>
          {gameStrings.reflexQuestion}
        </DefaultText>
        <View style={[styles.meaning, { backgroundColor: page }]}>
          <DefaultText kind="heading" style={[styles.text, { color }]}>
            {question.randomMeaning}
          </DefaultText>
        </View>
      </View>
    );
  }),
);

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 180,
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    borderRadius: corners.lessonCard,
    padding: PADDING,
  },
  meaning: { width: "100%", borderRadius: corners.card, padding: 16 },
  text: { textAlign: "center" },
});
