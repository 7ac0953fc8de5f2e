import { observable } from "mobx";
import { observer } from "mobx-react-lite";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { TimeBar } from "@/exercises/stage/TimeBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { AttemptResultView } from "../../framework/views/AttemptResultView";
import { ObservableQuizWritingScreen } from "../models/ObservableQuizWritingScreen";
import { QuizStage } from "../QuizStage";
import { quizStrings } from "../quizStrings";
import { ObservableWritingFormState } from "./ObservableWritingFormState";
import { ObservableWritingResult } from "./ObservableWritingResult";
import type { QuizWritingModel, QuizWritingScreenDelegate } from "./QuizWritingScreenDelegate";
import { QuizWritingScreenFactory } from "./QuizWritingScreenFactory";
import { WritingForm } from "./WritingForm";

interface Props {
  screen: QuizWritingModel;
  langCode: string;
  delegate: QuizWritingScreenDelegate;
}

const QuizWritingScreen = observer(function QuizWritingScreen(props: Props) {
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

export const QuizWritingScreenContainer = defineScreen({
  name: ScreenName.QUIZ_WRITING_SCREEN,
  kind: "night",
  factory: QuizWritingScreenFactory,
  model: ({ screenFactory }) => {
    const { questions } = screenFactory;
    const settings = screenFactory.createQuizSettingsDelegate().getCurrentSettings();
    return new ObservableQuizWritingScreen(
      0,
      new ObservableWritingFormState(
        questions.current(),
        questions.getNumberOfQuestions(),
        settings.writingAutoShowKeyboard,
      ),
      new ObservableWritingResult(),
      settings.writingHighlightOnError,
      observable.box(false),
      observable.box(ActivityState.INACTIVE),
    );
  },
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  onMount: ({ screenDelegate }) => screenDelegate.startTimer(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <QuizWritingScreen
      screen={observableScreen}
      langCode={rootStore.setStore.existingCurrentSet.learningLanguageCode}
      delegate={screenDelegate}
    />
  ),
});
