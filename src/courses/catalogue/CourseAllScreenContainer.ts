/*
 * Declares the catalogue tab with its parts made through a factory. The model is created from the
 * component id, the factory builds the delegate around that model, and the hooks hand the tab's
 * life cycle on to the delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { CourseAllScreen } from "./CourseAllScreen";
import { CourseAllScreenFactory } from "./CourseAllScreenFactory";
import { ObservableCourseAllScreen } from "./ObservableCourseAllScreen";
export const CourseAllScreenContainer = defineScreen({
  name: ScreenName.COURSE_ALL_SCREEN,
  kind: "tab",
  topBarID: "COURSE_ALL_SCREEN_TOP_BAR",
  topBar: (screen) => createLearnerTopBar(screen),
  factory: CourseAllScreenFactory,
  model: ({ componentId }) => new ObservableCourseAllScreen(componentId),
  // Needs the model first, since the factory wires the list and lesson delegates to objects inside
  // it.
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: CourseAllScreen,
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
});
