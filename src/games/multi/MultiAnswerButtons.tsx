/*
 * Draws the answers as buttons and plays the marks that the game state requests. The state sets
 * containerAnimation or showCorrectAnswer, an autorun turns that into a mark on one button, and a
 * timer resets the field once the mark's duration is over. Marks are stored with their question,
 * so they vanish as soon as currentQuestion is another one.
 */
import { autorun, runInAction, untracked } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import type { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import { AnswerButton } from "@/exercises/stage/AnswerButton";

interface ChoiceQuestion {
  vocabularyTerm: string;
  /** In the order shown. */
  randomAnswers: readonly string[];
}

interface Props {
  gameState: ObservableSkillGameState<ChoiceQuestion>;
  /** Two to a row, where there is no height for a row each. */
  inPairs?: boolean;
  onAnswerPressed(answer: string, index: number): void;
}

type Mark = { isRight: boolean; duration: number };

/** The judged answers by their place. They go with their question. */
interface Marks {
  question?: ChoiceQuestion;
  byIndex: Readonly<Record<number, Mark>>;
}

const WRONG_DURATION = 700;

/** The answers of a question. They show what the game's state asks for, and tell it when that is done. */
export const MultiAnswerButtons = observer(function MultiAnswerButtons(props: Props) {
  const { gameState, inPairs, onAnswerPressed } = props;
  const [marks, setMarks] = useState<Marks>({ byIndex: {} });
  useEffect(() => {
    const timers: ReturnType<typeof setTimeout>[] = [];
    const show = (index: number, isRight: boolean, done: () => void) => {
      const duration = isRight ? config.multi.durationAni : WRONG_DURATION;
      // Called inside the autoruns: a tracked read would make them run again, and repeat the mark,
      // when the question changes.
      const question = untracked(() => gameState.currentQuestion);
      // Marks of the same question add up, so a wrong answer keeps its mark while the right one is
      // shown.
      setMarks((shown) => ({
        question,
        byIndex: {
          ...(shown.question === question ? shown.byIndex : undefined),
          [index]: { isRight, duration },
        },
      }));
      timers.push(setTimeout(() => runInAction(done), duration));
    };
    const stopAnimation = autorun(() => {
      const { containerAnimation, indexSelect = 0 } = gameState;
      // The reset to null triggers the autorun once more, and that run ends here.
      if (!containerAnimation) return;
      show(indexSelect, containerAnimation === "correct", () => {
        gameState.containerAnimation = null;
      });
    });
    const stopAnswer = autorun(() => {
      if (!gameState.showCorrectAnswer) return;
      // An index of -1 becomes 0, which marks the first button.
      show(Math.max(gameState.indexCorrectAnswer, 0), true, () => {
        gameState.showCorrectAnswer = false;
      });
    });
    // Clearing the timers also drops their resets, so a request cut short here stays set in the
    // state.
    return () => {
      stopAnimation();
      stopAnswer();
      timers.forEach(clearTimeout);
    };
  }, [gameState]);

  const { currentQuestion } = gameState;
  if (!currentQuestion) return null;
  const { randomAnswers, vocabularyTerm } = currentQuestion;
  // Each answer is its button's key, so no text may occur twice in randomAnswers.
  return (
    <View style={[styles.list, inPairs ? styles.pairs : undefined]}>
      {randomAnswers.map((answer, index) => (
        <AnswerButton
          key={answer}
          testID={answer === vocabularyTerm ? "CORRECT_BTN" : "INCORRECT_BTN"}
          text={answer}
          isNarrow={inPairs}
          style={inPairs ? styles.half : undefined}
          mark={marks.question === currentQuestion ? marks.byIndex[index] : undefined}
          disabled={gameState.checking}
          onPress={() => onAnswerPressed(answer, index)}
        />
      ))}
    </View>
  );
});

/**
 * In pairs, a basis of 40% lets two buttons and the gap share a row but not three (120%), and
 * flexGrow fills what is left.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  pairs: { flexDirection: "row", flexWrap: "wrap" },
  half: { flexBasis: "40%", flexGrow: 1 },
});
