import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { StageButton } from "@/exercises/stage/StageButton";
import { TimeBar } from "@/exercises/stage/TimeBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { QuizStage } from "../../quiz/QuizStage";
import { ObservableWritingFormState } from "../../quiz/writing/ObservableWritingFormState";
import { WritingForm } from "../../quiz/writing/WritingForm";
import { ReviewGradeBar } from "../card/ReviewGradeBar";
import type { ReviewLessonParams } from "../lesson/ReviewLessonParams";
import { ReviewResultView } from "../lesson/ReviewResultView";
import { reviewStrings } from "../reviewStrings";
import { ObservableWritingLessonScreen } from "./ObservableWritingLessonScreen";
import type { WritingLessonScreenDelegate } from "./WritingLessonScreenDelegate";
import { WritingLessonScreenFactory } from "./WritingLessonScreenFactory";

interface Props {
  screen: ObservableWritingLessonScreen;
  langCode: string;
  delegate: WritingLessonScreenDelegate;
}

const WritingLessonScreen = observer(function WritingLessonScreen(props: Props) {
  const { screen, delegate } = props;
  const { writingFormState: formState, writingResult } = screen;
  const { currentQuestionIndex, numOfQuestions } = formState;
  const { vocabularyId } = formState.currentQuestion.testingVocabulary;

  if (screen.shouldShowResult.get()) {
    const { length } = writingResult.vocabularyIdsWithNoHintsUsed;
    const text = formatString(reviewStrings.written, length, numOfQuestions);
    return <ReviewResultView screen={screen} delegate={delegate} text={text} />;
  }
  return (
    <QuizStage screen={screen} progress={[currentQuestionIndex, numOfQuestions]} quit={delegate.quit}>
      {delegate.hasCountdown ? <TimeBar state={formState} /> : null}
      <WritingForm key={vocabularyId} {...props} />
      {delegate.isSettled && !delegate.isOnlyPractice ? (
        <View style={styles.grades}>
          <ReviewGradeBar
            reviewGradeBarState={screen.reviewGradeBarState}
            selectedGrade={screen.gradeListState.gradeList.get(vocabularyId)}
            highestLevel={delegate.highestLevel}
            setGrade={delegate.setGrade}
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
          onPress={delegate.previousQuestion}
        />
        {delegate.isSettled && !delegate.goesOnByItself ? (
          <Button
            testID="NEXT_BTN"
            size={ButtonSize.LARGE}
            text={strings.Next}
            onPress={delegate.nextQuestion}
          />
        ) : null}
      </View>
    </QuizStage>
  );
});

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

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WRITING_LESSON_SCREEN]: ReviewLessonParams;
  }
}

export const WritingLessonScreenContainer = defineScreen({
  name: ScreenName.WRITING_LESSON_SCREEN,
  kind: "night",
  factory: WritingLessonScreenFactory,
  model: ({ passedProps, screenFactory: { questions, settings } }) =>
    new ObservableWritingLessonScreen(
      passedProps,
      new ObservableWritingFormState(
        questions.current(),
        questions.getNumberOfQuestions(),
        settings.autoShowKeyboard,
      ),
      settings.highlightOnError,
    ),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  onMount: ({ screenDelegate }) => screenDelegate.startQuestion(),
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  onBack: ({ screenDelegate }) => screenDelegate.leaveByAd(),
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <WritingLessonScreen
      screen={observableScreen}
      langCode={rootStore.setStore.existingCurrentSet.learningLanguageCode}
      delegate={screenDelegate}
    />
  ),
});
