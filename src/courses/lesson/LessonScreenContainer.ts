/*
 * Puts together the screen with the words of a lesson: its model, a delegate for playing and one
 * for the words, the top bar and the view. Both delegates are made from the same screen, and the
 * one for the words works on the observable in the screen's model. The words are started on mount.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { lessonStrings } from "../lessonStrings";
import { createLessonPlayDelegate } from "./createLessonPlayDelegate";
import { createLessonWordsDelegate } from "./createLessonWordsDelegate";
import { LessonScreen } from "./LessonScreen";
import { ObservableLessonUnitScreen } from "./ObservableLessonUnitScreen";

export const LessonScreenContainer = defineScreen({
  name: ScreenName.LESSON_SCREEN,
  topBarID: "LESSON_SCREEN_TOP_BAR",
  model: () => new ObservableLessonUnitScreen(),
  delegate: (screen) => {
    // The lesson itself lies in unitDetail; the words delegate knows it as lesson, and isOffline
    // as isComplete.
    const { unitDetail: lesson, isOffline } = screen.passedProps;
    return {
      play: createLessonPlayDelegate(screen),
      words: createLessonWordsDelegate(screen, screen.observableScreen.words, {
        lesson,
        isComplete: isOffline,
      }),
    };
  },
  // Needs the delegates to exist, as the report button calls play.openReport. Back closes the
  // screen directly, without play.leave.
  topBar: ({ passedProps, screenDelegate, navigatorDelegate }) => {
    const back = createBackButton(() => navigatorDelegate.dismissScreen(), "LESSON_SCREEN_BACK_BTN");
    const report = new ObservableTopBarButton({
      testID: "LESSON_SCREEN_ALERT_BTN",
      icon: "flag",
      label: lessonStrings.reportLesson,
      onPress: screenDelegate.play.openReport,
    });
    return new ObservableTitleTopBar({ title: passedProps.name, left: back, right: report });
  },
  view: LessonScreen,
  onMount: ({ screenDelegate }) => screenDelegate.words.start(),
});
