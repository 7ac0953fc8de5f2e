/*
 * Registers the lesson player as a night screen. The passed props become the model, a factory
 * makes the delegate for it, and mounting, unmounting and going back are handed on to that
 * delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { CourseGameScreen } from "./CourseGameScreen";
import { CourseGameScreenFactory } from "./CourseGameScreenFactory";
import { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";

export const CourseGameScreenContainer = defineScreen({
  name: ScreenName.COURSE_GAME_SCREEN,
  kind: "night",
  factory: CourseGameScreenFactory,
  model: ({ passedProps }) => new ObservableCourseGameScreen(passedProps),
  // Needs the finished model, which the delegate works on.
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: CourseGameScreen,
  onMount: ({ screenDelegate }) => screenDelegate.startGame(),
  onUnmount: ({ screenDelegate }) => screenDelegate.leave(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.askToQuit();
    return true;
  },
});
