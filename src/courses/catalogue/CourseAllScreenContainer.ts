import { ScreenName } from "@/core/enums/ScreenName";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { CourseAllScreen } from "./CourseAllScreen";
import { CourseAllScreenFactory } from "./CourseAllScreenFactory";
import { CourseAllScreenIds } from "./CourseAllScreenIds";
import { ObservableCourseAllScreen } from "./ObservableCourseAllScreen";

const CourseAllScreenStyle = createScreenStyles(PrimaryScreenStyle, ScreenName.COURSE_ALL_SCREEN, {
  testID: CourseAllScreenIds.TOP_BAR,
  matchesPage: true,
});

export const CourseAllScreenContainer = defineScreen({
  name: ScreenName.COURSE_ALL_SCREEN,
  styles: CourseAllScreenStyle,
  topBar: (screen) => createLearnerTopBar("Course", screen),
  factory: CourseAllScreenFactory,
  model: ({ componentId }) => new ObservableCourseAllScreen(componentId),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: CourseAllScreen,
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
});
