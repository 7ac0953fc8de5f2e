/*
 * Puts together the review of a lesson's words: a new model, the word list delegate, the counter
 * of due terms and the screen delegate that gets them. Mounting calls start on the screen
 * delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { GameCommonSettingsDelegate } from "@/exercises/settings/GameCommonSettingsDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { createLessonWordsDelegate } from "../../lesson/createLessonWordsDelegate";
import { CountsTermDelegate } from "./CountsTermDelegate";
import { CourseGameReviewDelegate } from "./CourseGameReviewDelegate";
import { CourseGameReviewScreen } from "./CourseGameReviewScreen";
import { ObservableCourseGameReview } from "./ObservableCourseGameReview";

export const CourseGameReviewContainer = defineScreen({
  name: ScreenName.COURSE_GAME_REVIEW_SCREEN,
  model: () => new ObservableCourseGameReview(),
  delegate: (screen) => {
    const { props, passedProps, screenFactory, navigatorDelegate, observableScreen, eventBus, observer } =
      screen;
    const { setStore } = props.rootStore;
    // Read once, when the delegate is created; the counter keeps working with this interval.
    const { initialInterval } = new GameCommonSettingsDelegate(setStore).getCurrentSettings();
    // The word list delegate works on the words object inside the screen's model, so what it
    // changes there is what the view and the screen delegate see. The passed parameters serve as
    // the lesson itself.
    return new CourseGameReviewDelegate(
      passedProps,
      observableScreen,
      navigatorDelegate,
      screenFactory.createDialogDelegate(),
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
  // Closes the screen through the navigator directly, as no screen delegate is taken here.
  topBar: ({ passedProps, navigatorDelegate }) => {
    const back = createBackButton(
      () => navigatorDelegate.dismissScreen(),
      "COURSE_GAME_REVIEW_SCREEN_BACK_BTN",
    );
    return new ObservableTitleTopBar({ title: passedProps.name, left: back });
  },
  view: CourseGameReviewScreen,
  onMount: ({ screenDelegate }) => screenDelegate.start(),
});
