import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { lessonStrings } from "../lessonStrings";
import { createLessonPlayDelegate } from "./createLessonPlayDelegate";
import { createLessonWordsDelegate } from "./createLessonWordsDelegate";
import { LessonScreen } from "./LessonScreen";
import { LessonScreenIds } from "./LessonScreenIds";
import { ObservableLessonUnitScreen } from "./ObservableLessonUnitScreen";

export const LessonScreenContainer = defineScreen({
  name: ScreenName.LESSON_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.LESSON_SCREEN, {
    testID: LessonScreenIds.TOP_BAR,
  }),
  model: ({ componentId }) => new ObservableLessonUnitScreen(componentId, ScreenName.LESSON_SCREEN),
  delegate: (screen) => {
    const { unitDetail: lesson, isOffline } = screen.passedProps;
    return {
      play: createLessonPlayDelegate(screen),
      words: createLessonWordsDelegate(screen, screen.observableScreen.words, {
        lesson,
        isComplete: isOffline,
      }),
    };
  },
  topBar: ({ passedProps, screenDelegate, navigatorDelegate }) => {
    const back = createBackButton(() => navigatorDelegate.dismissScreen());
    back.testID = LessonScreenIds.BACK_BTN;
    const report = new ObservableTopBarButton(
      LessonScreenIds.ALERT_BTN,
      null,
      null,
      screenDelegate.play.openReport,
      { light: "flag", dark: "flag" },
    );
    report.label = lessonStrings.reportLesson;
    return new ObservableTitleTopBar(passedProps.name, back, report);
  },
  view: LessonScreen,
  onMount: ({ screenDelegate }) => screenDelegate.words.start(),
});
