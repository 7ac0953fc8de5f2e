import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { NewCourseDelegate } from "../catalogue/NewCourseDelegate";
import { NextCourseScreen } from "./NextCourseScreen";
import { NextCourseScreenDelegate } from "./NextCourseScreenDelegate";
import { ObservableNextCourseScreen } from "./ObservableNextCourseScreen";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** `currentId` is the course that the learner comes from. */
    [ScreenName.NEXT_COURSE_SCREEN]: { currentId?: string | number };
  }
}

export const NextCourseScreenContainer = defineScreen({
  name: ScreenName.NEXT_COURSE_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.NEXT_COURSE_SCREEN, { visible: false }),
  model: ({ componentId, passedProps }) => new ObservableNextCourseScreen(componentId, passedProps.currentId),
  delegate: ({ eventBus, observableScreen, navigatorDelegate }) => {
    const courseDelegate = new NewCourseDelegate(eventBus, observableScreen.newCourseList);
    return new NextCourseScreenDelegate(eventBus, observableScreen, navigatorDelegate, courseDelegate);
  },
  view: NextCourseScreen,
  onMount: ({ screenDelegate }) => screenDelegate.init(),
});
