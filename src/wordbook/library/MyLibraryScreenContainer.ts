/*
 * Ties the parts of the library tab together for the screen framework: the model is made from the
 * root store, the factory makes the delegate from that model, and `MyLibraryScreen` is the view.
 * The factory call passes only the model; the screen itself reaches the delegate through `start`,
 * on mount.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { MyLibraryScreen } from "./MyLibraryScreen";
import { MyLibraryScreenFactory } from "./MyLibraryScreenFactory";
import { ObservableMyLibraryScreen } from "./ObservableMyLibraryScreen";
export const MyLibraryScreenContainer = defineScreen({
  name: ScreenName.MY_LIBRARY_SCREEN,
  kind: "tab",
  topBarID: "THEME_TOP_BAR",
  topBar: (screen) => createLearnerTopBar(screen),
  factory: MyLibraryScreenFactory,
  model: ({ rootStore }) => new ObservableMyLibraryScreen(rootStore),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: MyLibraryScreen,
  onMount: (screen) => screen.screenDelegate.start(screen),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
});
