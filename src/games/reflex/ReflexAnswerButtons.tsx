/*
 * Draws the two answers to a reflex question side by side and reports the pressed one. It doesn't
 * judge the answer for the player; that is left to whoever handles `onAnswerPressed`.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { onPaper } from "@/exercises/stage/onPaper";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ObservableReflexQuestion } from "./ObservableReflexQuestion";
import { isReflexAnswerCorrect, type ReflexAnswer } from "./ReflexScreenDelegate";

interface Props {
  question: ObservableReflexQuestion;
  /**
   * Gets the answer that was pressed, not whether it was right.
   */
  onAnswerPressed(answer: ReflexAnswer): void;
}

/**
 * The order on the screen, with "NO" first. Each value is also the key of its label in `strings`.
 */
const ANSWERS: readonly ReflexAnswer[] = ["NO", "YES"];

export const ReflexAnswerButtons = onPaper(
  observer(function ReflexAnswerButtons(props: Props) {
    // The question is only needed for the test IDs. They name the right and the wrong button, so
    // they may change places with each question while the labels stay where they are.
    const { question, onAnswerPressed } = props;
    const { surface, error, accentText } = usePalette();
    return (
      <View style={styles.row}>
        {ANSWERS.map((answer) => (
          <Touchable
            key={answer}
            testID={isReflexAnswerCorrect(question, answer) ? "CORRECT_BTN" : "INCORRECT_BTN"}
            shrinks
            style={[styles.button, { backgroundColor: surface }]}
            onPress={() => onAnswerPressed(answer)}
          >
            <DefaultText kind="title" style={{ color: answer === "YES" ? accentText : error }}>
              {strings[answer]}
            </DefaultText>
          </Touchable>
        ))}
        <TouchRest />
      </View>
    );
  }),
);

/**
 * `flex: 1` gives both buttons the same width, whatever the length of their labels.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 12 },
  button: {
    flex: 1,
    minHeight: 72,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: corners.card,
  },
});
