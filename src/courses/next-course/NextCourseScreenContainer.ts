/*
 * Defines the screen that suggests a next course by joining its model, delegate and view. The id
 * in the passed props goes into the model, the delegate is built around that model, and `init`
 * starts the loading once the screen is mounted.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { NewCourseDelegate } from "../catalogue/NewCourseDelegate";
import { NextCourseScreen } from "./NextCourseScreen";
import { NextCourseScreenDelegate } from "./NextCourseScreenDelegate";
import { ObservableNextCourseScreen } from "./ObservableNextCourseScreen";

/**
 * Declares the params under the screen's name, so that `passedProps` is typed in `model`.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** `currentId` is the course that the learner comes from. */
    [ScreenName.NEXT_COURSE_SCREEN]: { currentId?: string | number };
  }
}

export const NextCourseScreenContainer = defineScreen({
  name: ScreenName.NEXT_COURSE_SCREEN,
  model: ({ passedProps }) => new ObservableNextCourseScreen(passedProps.currentId),
  delegate: ({ eventBus, observableScreen, navigatorDelegate }) => {
    // Works on the list state inside the model, not on one of its own, so the list it handles is
    // the one that the view reads.
    const courseDelegate = new NewCourseDelegate(eventBus, observableScreen.newCourseList);
    return new NextCourseScreenDelegate(eventBus, observableScreen, navigatorDelegate, courseDelegate);
  },
  view: NextCourseScreen,
  onMount: ({ screenDelegate }) => screenDelegate.init(),
});
