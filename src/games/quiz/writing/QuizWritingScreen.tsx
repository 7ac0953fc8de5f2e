import { observer } from "mobx-react-lite";
import { strings } from "@/core/strings/strings";
import { TimeBar } from "@/exercises/stage/TimeBar";
import { AttemptResultView } from "../../framework/views/AttemptResultView";
import { QuizStage } from "../QuizStage";
import { quizStrings } from "../quizStrings";
import type { QuizWritingModel, QuizWritingScreenDelegate } from "./QuizWritingScreenDelegate";
import { WritingForm } from "./WritingForm";

interface Props {
  screen: QuizWritingModel;
  langCode: string;
  delegate: QuizWritingScreenDelegate;
}

export const QuizWritingScreen = observer(function QuizWritingScreen(props: Props) {
  const { screen, delegate } = props;
  const { writingFormState: formState, writingResult, screenLayout } = screen;

  if (screen.shouldShowResult.get()) {
    const { correctAttempts, incorrectAttempts, grade } = writingResult.graded;
    return (
      <QuizStage screen={screen} quit={delegate.quit}>
        <AttemptResultView
          layout={screenLayout}
          title={strings.Result}
          correct={correctAttempts}
          total={correctAttempts + incorrectAttempts}
          rows={[
            [quizStrings.withoutHints, correctAttempts],
            [quizStrings.withHints, writingResult.vocabularyIdsWithHintsUsed.length],
            [quizStrings.skipped, writingResult.skippedVocabularyIds.length],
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
      {delegate.hasCountdown ? <TimeBar state={formState} /> : null}
      <WritingForm key={formState.currentQuestion.testingVocabulary.vocabularyId} {...props} />
    </QuizStage>
  );
});
