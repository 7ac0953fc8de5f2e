import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { GoCategoryDelegate } from "@/video/browsing/lists/GoCategoryDelegate";
import { GoCourseDelegate } from "@/video/browsing/lists/GoCourseDelegate";
import { GoVideoDelegate } from "@/video/browsing/lists/GoVideoDelegate";
import { CourseAllScreenIds } from "../catalogue/CourseAllScreenIds";
import { CourseAllScreenOld } from "./CourseAllScreenOld";
import { CourseOldScreenDelegate } from "./CourseOldScreenDelegate";
import { ObservableCourseOldScreen } from "./ObservableCourseOldScreen";

const CourseOldScreenStyle = createScreenStyles(SecondaryScreenStyle, ScreenName.COURSE_OLD_SCREEN, {
  visible: false,
  testID: CourseAllScreenIds.TOP_BAR,
  matchesPage: true,
});

export const CourseOldScreenContainer = defineScreen({
  name: ScreenName.COURSE_OLD_SCREEN,
  styles: CourseOldScreenStyle,
  model: ({ componentId }) => new ObservableCourseOldScreen(componentId),
  delegate: ({ props, eventBus, navigatorDelegate, observableScreen }) => {
    const { categoryStore, setStore } = props.rootStore;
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
