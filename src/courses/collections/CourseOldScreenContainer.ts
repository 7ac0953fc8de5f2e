/*
 * Registers the collections screen as a page and ties its model, delegate and view together.
 * Mounting starts the delegate, and appearing tells it so through a separate call.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { GoCategoryDelegate } from "@/video/browsing/lists/GoCategoryDelegate";
import { GoCourseDelegate } from "@/video/browsing/lists/GoCourseDelegate";
import { GoVideoDelegate } from "@/video/browsing/lists/GoVideoDelegate";
import { CourseAllScreenOld } from "./CourseAllScreenOld";
import { CourseOldScreenDelegate } from "./CourseOldScreenDelegate";
import { ObservableCourseOldScreen } from "./ObservableCourseOldScreen";
export const CourseOldScreenContainer = defineScreen({
  name: ScreenName.COURSE_OLD_SCREEN,
  kind: "page",
  model: () => new ObservableCourseOldScreen(),
  // The three list delegates share the screen's event bus. The video one is given this model's own
  // watchedVideos, the object that the view can read, so the two must come from the same
  // observableScreen.
  delegate: ({ eventBus, navigatorDelegate, observableScreen, rootStore }) => {
    const { categoryStore, setStore } = rootStore;
    return new CourseOldScreenDelegate(
      observableScreen,
      navigatorDelegate,
      new GoCourseDelegate(eventBus),
      new GoCategoryDelegate(eventBus, categoryStore),
      new GoVideoDelegate(eventBus, setStore, observableScreen.watchedVideos),
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  view: CourseAllScreenOld,
});
