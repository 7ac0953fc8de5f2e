/*
 * Defines the writing lesson as a model that holds its state, a delegate that changes it, and a
 * view that reads both. The model comes first, since the delegate works on it, and mounting then
 * starts the first question. While the lesson runs, the view shows the form, the grades of a
 * settled term and the ways back and on. Once shouldShowResult is set, the result takes the place
 * of all that.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { StageButton } from "@/exercises/stage/StageButton";
import { TimeBar } from "@/exercises/stage/TimeBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { QuizStage } from "../../quiz/QuizStage";
import { WritingForm } from "../../quiz/writing/WritingForm";
import { WritingSettingsDelegate } from "../../settings/writing/WritingSettingsDelegate";
import { ReviewGradeBar } from "../card/ReviewGradeBar";
import { createReviewTools } from "../lesson/createReviewTools";
import type { ReviewLessonParams } from "../lesson/ObservableReviewLesson";
import { ReviewResultView } from "../lesson/ReviewResultView";
import { reviewStrings } from "../reviewStrings";
import { ObservableWritingLessonScreen, WritingLessonScreenDelegate } from "./WritingLessonScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WRITING_LESSON_SCREEN]: ReviewLessonParams;
  }
}

export const WritingLessonScreenContainer = defineScreen({
  name: ScreenName.WRITING_LESSON_SCREEN,
  kind: "night",
  model: ({ eventBus, passedProps, rootStore }) => {
    // The model takes just two of these settings, whether the keyboard opens by itself and whether
    // errors are highlighted. The delegate gets a settings delegate of its own through its tools.
    const settingsDelegate = new WritingSettingsDelegate(eventBus, rootStore.setStore);
    return new ObservableWritingLessonScreen(passedProps, settingsDelegate.getCurrentSettings());
  },
  delegate: (screen) => {
    const { eventBus, rootStore } = screen;
    const settingsDelegate = new WritingSettingsDelegate(eventBus, rootStore.setStore);
    return new WritingLessonScreenDelegate(
      screen,
      createReviewTools(screen, TypeSkillGame.WRITING, settingsDelegate),
    );
  },
  // The countdown begins only once the screen is mounted. For later questions the delegate calls
  // startQuestion itself.
  onMount: ({ screenDelegate }) => screenDelegate.startQuestion(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  onBack: ({ screenDelegate }) => screenDelegate.back(),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { writingFormState: formState, writingResult, gradeListState } = observableScreen;
    const { currentQuestionIndex, numOfQuestions } = formState;
    // Serves as the key of the form and of TouchRest below. A new term makes React build both
    // anew, so no component state of the last question lives on in the next.
    const { vocabularyId } = formState.currentQuestion.testingVocabulary;
    // True once the term was written or its answer shown, also when the learner comes back to it
    // later. Grades and the Next button wait for it.
    const { isSettled } = screenDelegate;
    if (observableScreen.shouldShowResult.get()) {
      // Only terms written without a hint count as written. With 10 questions, of which 6 were
      // done alone, 3 with hints and 1 skipped, the text gets 6 and 10.
      const { length } = writingResult.vocabularyIdsWithNoHintsUsed;
      const text = formatString(reviewStrings.written, length, numOfQuestions);
      return <ReviewResultView screen={observableScreen} delegate={screenDelegate} text={text} />;
    }
    // The Next button is missing while the lesson is about to go on by itself. A touch on a grade
    // lowers goesOnByItself, and the button comes back. Previous is disabled at index 0, where
    // previousQuestion would do nothing anyway.
    return (
      <QuizStage
        screen={observableScreen}
        progress={[currentQuestionIndex, numOfQuestions]}
        quit={screenDelegate.quit}
      >
        {screenDelegate.hasCountdown ? <TimeBar state={formState} /> : null}
        <WritingForm
          key={vocabularyId}
          screen={observableScreen}
          langCode={rootStore.setStore.existingCurrentSet.learningLanguageCode}
          delegate={screenDelegate}
        />
        {isSettled && !screenDelegate.isOnlyPractice ? (
          <View style={styles.grades}>
            <ReviewGradeBar
              reviewGradeBarState={observableScreen.reviewGradeBarState}
              selectedGrade={gradeListState.gradeList.get(vocabularyId)}
              highestLevel={screenDelegate.highestLevel}
              setGrade={screenDelegate.setGrade}
            />
            {/* They take the place of "Skip". */}
            <TouchRest key={vocabularyId} />
          </View>
        ) : null}
        <View style={styles.ways}>
          <StageButton
            testID="PREVIOUS_BTN"
            icon="arrow-left"
            label={strings.Previous}
            isRound
            disabled={currentQuestionIndex === 0}
            onPress={screenDelegate.previousQuestion}
          />
          {isSettled && !screenDelegate.goesOnByItself ? (
            <Button
              testID="NEXT_BTN"
              size={ButtonSize.LARGE}
              text={strings.Next}
              onPress={screenDelegate.nextQuestion}
            />
          ) : null}
        </View>
      </QuizStage>
    );
  },
});

/**
 * With space-between, Previous stays at the left edge when Next is not there.
 */
const styles = StyleSheet.create({
  grades: { width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", paddingTop: 8 },
  ways: {
    minHeight: 46,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingTop: 8,
  },
});
