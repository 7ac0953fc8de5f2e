import { ScreenName } from "@/core/enums/ScreenName";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { createLessonWordsDelegate } from "../../lesson/createLessonWordsDelegate";
import { CountsTermDelegate } from "./CountsTermDelegate";
import { CourseGameReviewDelegate } from "./CourseGameReviewDelegate";
import { CourseGameReviewIds } from "./CourseGameReviewIds";
import { CourseGameReviewScreen } from "./CourseGameReviewScreen";
import { ObservableCourseGameReview } from "./ObservableCourseGameReview";

export const CourseGameReviewContainer = defineScreen({
  name: ScreenName.COURSE_GAME_REVIEW_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.COURSE_GAME_REVIEW_SCREEN),
  model: ({ componentId }) => new ObservableCourseGameReview(componentId),
  delegate: (screen) => {
    const { props, passedProps, screenFactory, navigatorDelegate, observableScreen, eventBus, observer } =
      screen;
    const { setStore } = props.rootStore;
    const { initialInterval } = new GameCommonSettingsDelegate(setStore).getCurrentSettings();
    return new CourseGameReviewDelegate(
      passedProps,
      observableScreen,
      navigatorDelegate,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      props.rootStore,
      createLessonWordsDelegate(screen, observableScreen.words, {
        lesson: passedProps,
        isComplete: true,
        isInGame: true,
      }),
      new CountsTermDelegate(eventBus, setStore, initialInterval),
      observer,
    );
  },
  topBar: ({ passedProps, navigatorDelegate }) => {
    const back = createBackButton(() => navigatorDelegate.dismissScreen());
    back.testID = CourseGameReviewIds.BACK_BTN;
    return new ObservableTitleTopBar(passedProps.name, back);
  },
  view: CourseGameReviewScreen,
  onMount: ({ screenDelegate }) => screenDelegate.start(),
});
