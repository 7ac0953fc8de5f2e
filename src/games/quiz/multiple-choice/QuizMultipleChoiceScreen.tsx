/*
 * Defines the screen of the multiple choice quiz, which shows either the current question or, once
 * shouldShowResult is set, the result. A press goes from the form to the screen delegate; the form
 * then redraws from the observable state, which holds the picked answers and the animation. When
 * the animation has ended the form clears it, and that is the sign on which the quiz moves on.
 * Both views sit in the same stage and share one way to quit.
 */
import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { AnswerButton } from "@/exercises/stage/AnswerButton";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { Layout } from "@/ui-framework/styles/Layout";
import { AnimatedQuestion } from "../../framework/views/AnimatedQuestion";
import { AttemptResultView } from "../../framework/views/AttemptResultView";
import { QuestionCard } from "../../framework/views/QuestionCard";
import { QuizStage } from "../QuizStage";
import type { ObservableMultipleChoiceFormState } from "./MultipleChoiceFormDelegate";
import {
  ObservableQuizMultipleChoiceScreen,
  type QuizMultipleChoiceParams,
  QuizMultipleChoiceScreenDelegate,
} from "./QuizMultipleChoiceScreenDelegate";

interface Props {
  layout: Layout;
  formState: ObservableMultipleChoiceFormState;
  onSelectAnswer(answer: string): void;
}

/**
 * Shared by all buttons and renders, so that a mark stays the same object while its answer stays
 * picked.
 */
const RIGHT = { isRight: true, duration: 600 };
const WRONG = { isRight: false, duration: 0 };

const MultipleChoiceForm = observer(function MultipleChoiceForm(props: Props) {
  const { layout, formState, onSelectAnswer } = props;
  const { currentQuestion, selectedAnswers, hasCorrectAnswer, containerAnimation } = formState;
  // The form delegate waits for this null after a right answer before it reports the question as
  // done; without it the quiz would stay where it is. After a wrong answer it readies the state
  // for the next shake, since setting "shake" over "shake" is no change to MobX.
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
              // Compares texts, which works because the answers of a question differ from each
              // other. The same texts are the keys below.
              const isRight = answer === currentQuestion.correctAnswer;
              const isPicked = selectedAnswers.includes(answer);
              // After one wrong pick out of four, three buttons can still be pressed. After the
              // right pick none can, while the question is on its way out.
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

/**
 * Adds this screen to the shared parameter types, so that its name goes with the parameters the
 * model is built from.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.QUIZ_MULTIPLE_CHOICE_SCREEN]: QuizMultipleChoiceParams;
  }
}

export const QuizMultipleChoiceScreenContainer = defineScreen({
  name: ScreenName.QUIZ_MULTIPLE_CHOICE_SCREEN,
  kind: "night",
  model: ({ passedProps }) => new ObservableQuizMultipleChoiceScreen(passedProps),
  delegate: (screen) => new QuizMultipleChoiceScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate }) => {
    const { screenLayout, multipleChoiceFormState, multipleChoiceResult } = observableScreen;
    // Attempts are counted per pick, not per question. Three questions solved with two wrong picks
    // on the way give 3 correct out of a total of 5. A grade that is null or undefined is shown as
    // "N/A".
    const { correctAttempts, incorrectAttempts, grade } = multipleChoiceResult;
    const { currentQuestion, currentQuestionIndex, numOfQuestions } = multipleChoiceFormState;
    const { quit } = screenDelegate;
    // The result comes without progress, which leaves the bar out of the stage. Beside a question,
    // the form has the question's id as its key, so React builds a new form for each question and
    // no view state is carried over.
    return observableScreen.shouldShowResult.get() ? (
      <QuizStage screen={observableScreen} quit={quit}>
        <AttemptResultView
          layout={screenLayout}
          title={strings.Result}
          correct={correctAttempts}
          total={correctAttempts + incorrectAttempts}
          rows={[
            [strings.Correct_attempt, correctAttempts],
            [strings.Incorrect_attempt, incorrectAttempts],
            [strings.Grade, grade ?? "N/A"],
          ]}
          takeAnotherQuiz={screenDelegate.takeAnotherQuiz}
          quit={quit}
        />
      </QuizStage>
    ) : (
      <QuizStage screen={observableScreen} progress={[currentQuestionIndex, numOfQuestions]} quit={quit}>
        <MultipleChoiceForm
          key={currentQuestion.questionId}
          layout={screenLayout}
          formState={multipleChoiceFormState}
          onSelectAnswer={screenDelegate.handleSelectAnswer}
        />
      </QuizStage>
    );
  },
});
