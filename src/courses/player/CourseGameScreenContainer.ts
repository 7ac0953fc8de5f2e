import { ScreenName } from "@/core/enums/ScreenName";
import { gameScreenStyles } from "@/exercises/play/gameScreenStyles";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { CourseGameScreen } from "./CourseGameScreen";
import { CourseGameScreenFactory } from "./CourseGameScreenFactory";
import { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";

export const CourseGameScreenContainer = defineScreen({
  name: ScreenName.COURSE_GAME_SCREEN,
  styles: gameScreenStyles.screen,
  factory: CourseGameScreenFactory,
  model: ({ componentId, passedProps }) => new ObservableCourseGameScreen(componentId, passedProps),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: CourseGameScreen,
  onMount: ({ screenDelegate }) => screenDelegate.startGame(),
  onUnmount: ({ screenDelegate }) => screenDelegate.leave(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.askToQuit();
    return true;
  },
});
