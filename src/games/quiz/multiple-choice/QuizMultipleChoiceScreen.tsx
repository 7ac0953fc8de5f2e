import { observable } from "mobx";
import { observer } from "mobx-react-lite";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableGradedResult } from "../../framework/models/ObservableGradedResult";
import { AttemptResultView } from "../../framework/views/AttemptResultView";
import { ObservableQuizMultipleChoiceScreen } from "../models/ObservableQuizMultipleChoiceScreen";
import { QuizStage } from "../QuizStage";
import { MultipleChoiceForm } from "./MultipleChoiceForm";
import { ObservableMultipleChoiceFormState } from "./ObservableMultipleChoiceFormState";
import type {
  QuizMultipleChoiceModel,
  QuizMultipleChoiceScreenDelegate,
} from "./QuizMultipleChoiceScreenDelegate";
import { QuizMultipleChoiceScreenFactory } from "./QuizMultipleChoiceScreenFactory";

interface Props {
  screen: QuizMultipleChoiceModel;
  delegate: QuizMultipleChoiceScreenDelegate;
}

const QuizMultipleChoiceScreen = observer(function QuizMultipleChoiceScreen(props: Props) {
  const { screen, delegate } = props;
  const { screenLayout, multipleChoiceFormState: formState, multipleChoiceResult: result } = screen;
  if (screen.shouldShowResult.get()) {
    const { correctAttempts, incorrectAttempts, grade } = result;
    return (
      <QuizStage screen={screen} quit={delegate.quit}>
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
          takeAnotherQuiz={delegate.takeAnotherQuiz}
          quit={delegate.quit}
        />
      </QuizStage>
    );
  }
  return (
    <QuizStage
      screen={screen}
      progress={[formState.currentQuestionIndex, formState.numOfQuestions]}
      quit={delegate.quit}
    >
      <MultipleChoiceForm
        key={formState.currentQuestion.questionId}
        layout={screenLayout}
        formState={formState}
        onSelectAnswer={delegate.handleSelectAnswer}
      />
    </QuizStage>
  );
});

export const QuizMultipleChoiceScreenContainer = defineScreen({
  name: ScreenName.QUIZ_MULTIPLE_CHOICE_SCREEN,
  kind: "night",
  factory: QuizMultipleChoiceScreenFactory,
  model: ({ screenFactory: { questions } }) =>
    new ObservableQuizMultipleChoiceScreen(
      new ObservableMultipleChoiceFormState(
        questions.current(),
        0,
        questions.getNumberOfQuestions(),
        [],
        null,
      ),
      new ObservableGradedResult(config.quiz.gradeScale, 0, 0),
      observable.box(false),
    ),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: ({ observableScreen, screenDelegate }) => (
    <QuizMultipleChoiceScreen screen={observableScreen} delegate={screenDelegate} />
  ),
});
