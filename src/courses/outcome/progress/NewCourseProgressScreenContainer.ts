/*
 * Puts the course progress screen together from a new model, a delegate and a view that is
 * imported from its own module. Mounting calls init on the delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { outcomeStrings } from "../outcomeStrings";
import { NewCourseProgressScreen } from "./NewCourseProgressScreen";
import { NewCourseProgressScreenDelegate } from "./NewCourseProgressScreenDelegate";
import { ObservableNewCourseProgressScreen } from "./ObservableNewCourseProgressScreen";

export const NewCourseProgressScreenContainer = defineScreen({
  name: ScreenName.NEW_COURSE_PROGRESS_SCREEN,
  model: () => new ObservableNewCourseProgressScreen(),
  // Hands over the single tools and the course store, not the whole root store. The callback for
  // opening a course is optional in the screen's parameters, so undefined may be passed on here.
  delegate: ({ passedProps, eventBus, observableScreen, navigatorDelegate, rootStore }) =>
    new NewCourseProgressScreenDelegate(
      eventBus,
      observableScreen,
      navigatorDelegate,
      rootStore.courseStore,
      passedProps.navigateCourseDetailNew,
    ),
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({
      title: outcomeStrings.yourCourses,
      left: createBackButton(screenDelegate.back),
    }),
  view: NewCourseProgressScreen,
  onMount: ({ screenDelegate }) => screenDelegate.init(),
});
