import { observer } from "mobx-react-lite";
import { strings } from "@/core/strings/strings";
import { AttemptResultView } from "../../framework/views/AttemptResultView";
import { QuizStage } from "../QuizStage";
import { MultipleChoiceForm } from "./MultipleChoiceForm";
import type {
  QuizMultipleChoiceModel,
  QuizMultipleChoiceScreenDelegate,
} from "./QuizMultipleChoiceScreenDelegate";

interface Props {
  screen: QuizMultipleChoiceModel;
  delegate: QuizMultipleChoiceScreenDelegate;
}

export const QuizMultipleChoiceScreen = observer(function QuizMultipleChoiceScreen(props: Props) {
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
