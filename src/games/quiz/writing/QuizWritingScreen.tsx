/*
 * Puts the writing quiz together. The drawn terms and the settings make the model, the model and a
 * speaker make the delegate, and the view shows the form of the current question until
 * shouldShowResult turns true, then the result. The delegate moves the state on and the view just
 * reads it. Mounting starts the clock of the first question, and unmounting closes the delegate so
 * that nothing goes on afterwards.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { createGameSpeaker } from "@/exercises/play/GameSpeaker";
import { TimeBar } from "@/exercises/stage/TimeBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { AttemptResultView } from "../../framework/views/AttemptResultView";
import { QuizStage } from "../QuizStage";
import { quizStrings } from "../quizStrings";
import { QuizSettingsDelegate } from "../settings/QuizSettingsDelegate";
import {
  ObservableQuizWritingScreen,
  type QuizWritingParams,
  QuizWritingScreenDelegate,
} from "./QuizWritingScreenDelegate";
import { WritingForm } from "./WritingForm";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.QUIZ_WRITING_SCREEN]: QuizWritingParams;
  }
}

export const QuizWritingScreenContainer = defineScreen({
  name: ScreenName.QUIZ_WRITING_SCREEN,
  kind: "night",
  // The model takes over the two settings it needs when it is built, so a later change of settings
  // does not reach a running quiz.
  model: ({ eventBus, passedProps, rootStore }) => {
    const settings = new QuizSettingsDelegate(eventBus, rootStore.setStore).getCurrentSettings();
    return new ObservableQuizWritingScreen(passedProps.vocabularyList, settings);
  },
  // The speaker gets the speakState of the model, the same box the form reads to notice that the
  // term is being heard.
  delegate: (screen) =>
    new QuizWritingScreenDelegate(screen, createGameSpeaker(screen, screen.observableScreen.speakState)),
  onMount: ({ screenDelegate }) => screenDelegate.startTimer(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  view: ({ observableScreen, rootStore, screenDelegate }) => {
    const { writingFormState: formState, writingResult } = observableScreen;
    const { quit } = screenDelegate;
    if (observableScreen.shouldShowResult.get()) {
      // Hinted and skipped terms count together as not right. With 6 known unaided, 3 with hints
      // and 1 skipped, graded is built from 6 and 4, and the rows below split the 4 up again.
      const { correctAttempts, incorrectAttempts, grade } = writingResult.graded;
      return (
        <QuizStage screen={observableScreen} quit={quit}>
          <AttemptResultView
            layout={observableScreen.screenLayout}
            title={strings.Result}
            correct={correctAttempts}
            total={correctAttempts + incorrectAttempts}
            rows={[
              [quizStrings.withoutHints, correctAttempts],
              [quizStrings.withHints, writingResult.vocabularyIdsWithHintsUsed.length],
              [quizStrings.skipped, writingResult.skippedVocabularyIds.length],
              [strings.Grade, grade ?? "N/A"],
            ]}
            takeAnotherQuiz={screenDelegate.takeAnotherQuiz}
            quit={quit}
          />
        </QuizStage>
      );
    }
    // The index counts from 0, so the third of 10 questions gives the progress [2, 10]. The key is
    // the id of the term: a new question mounts a new form, which looks up its own synonyms and
    // starts with nothing left from the one before.
    return (
      <QuizStage
        screen={observableScreen}
        progress={[formState.currentQuestionIndex, formState.numOfQuestions]}
        quit={quit}
      >
        {screenDelegate.hasCountdown ? <TimeBar state={formState} /> : null}
        <WritingForm
          key={formState.currentQuestion.testingVocabulary.vocabularyId}
          screen={observableScreen}
          langCode={rootStore.setStore.existingCurrentSet.learningLanguageCode}
          delegate={screenDelegate}
        />
      </QuizStage>
    );
  },
});
