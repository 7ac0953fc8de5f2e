/*
 * Shows one question of the quiz with its answers and reports each pick through onSelectAnswer. It
 * judges nothing itself: the marks follow from the picked answers in the form state. Its one write
 * to that state is to clear the animation once it has ended.
 */
import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { AnswerButton } from "@/exercises/stage/AnswerButton";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import type { Layout } from "@/ui-framework/styles/Layout";
import { AnimatedQuestion } from "../../framework/views/AnimatedQuestion";
import { QuestionCard } from "../../framework/views/QuestionCard";
import type { ObservableMultipleChoiceFormState } from "./ObservableMultipleChoiceFormState";

interface Props {
  layout: Layout;
  formState: ObservableMultipleChoiceFormState;
  onSelectAnswer(answer: string): void;
}

/**
 * Defined outside the component, so that every render passes the same objects.
 */
const RIGHT = { isRight: true, duration: 600 };
const WRONG = { isRight: false, duration: 0 };

export const MultipleChoiceForm = observer(function MultipleChoiceForm(props: Props) {
  const { layout, formState, onSelectAnswer } = props;
  const { currentQuestion, selectedAnswers, hasCorrectAnswer, containerAnimation } = formState;
  // Whoever waits for the animation to be null goes on only after this. It also makes a second
  // shake in a row a change again, which MobX would not report for an equal value.
  const endAnimation = useCallback(
    () =>
      runInAction(() => {
        formState.containerAnimation = null;
      }),
    [formState],
  );
  return (
    <AnimatedQuestion animation={containerAnimation} onEnd={endAnimation}>
      <QuestionHalves
        layout={layout}
        question={
          <QuestionCard label={strings.Select_a_correct_answer} text={currentQuestion.vocabularyTerm} />
        }
        answer={
          <View style={styles.answers}>
            {currentQuestion.answers.map((answer) => {
              const isRight = answer === currentQuestion.correctAnswer;
              const isPicked = selectedAnswers.includes(answer);
              // A wrong pick disables its own button only; the right one disables them all. The
              // text serves as the key, so no two answers may be equal.
              return (
                <AnswerButton
                  key={answer}
                  testID={isRight ? "CORRECT_BTN" : "INCORRECT_BTN"}
                  text={answer}
                  mark={isPicked ? (isRight ? RIGHT : WRONG) : undefined}
                  disabled={isPicked || hasCorrectAnswer}
                  onPress={() => onSelectAnswer(answer)}
                />
              );
            })}
          </View>
        }
      />
    </AnimatedQuestion>
  );
});

const styles = StyleSheet.create({ answers: { gap: 12 } });
