import { ScreenName } from "@/core/enums/ScreenName";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { MyLibraryScreen } from "./MyLibraryScreen";
import { MyLibraryScreenFactory } from "./MyLibraryScreenFactory";
import { MyLibraryScreenIds } from "./MyLibraryScreenIds";
import { ObservableMyLibraryScreen } from "./ObservableMyLibraryScreen";

const MyLibraryScreenStyle = createScreenStyles(PrimaryScreenStyle, ScreenName.MY_LIBRARY_SCREEN, {
  testID: MyLibraryScreenIds.TOP_BAR,
  matchesPage: true,
});

export const MyLibraryScreenContainer = defineScreen({
  name: ScreenName.MY_LIBRARY_SCREEN,
  styles: MyLibraryScreenStyle,
  topBar: (screen) => createLearnerTopBar("Practice", screen),
  factory: MyLibraryScreenFactory,
  model: ({ componentId, props }) => new ObservableMyLibraryScreen(componentId, props.rootStore),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: MyLibraryScreen,
  onMount: (screen) => screen.screenDelegate.start(screen),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
});
