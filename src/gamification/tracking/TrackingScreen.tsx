import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservablePerformanceScreen } from "./ObservablePerformanceScreen";
import { PerformanceScreen } from "./PerformanceScreen";
import { PerformanceScreenFactory } from "./PerformanceScreenFactory";

export const TrackingScreenContainer = defineScreen({
  name: ScreenName.TRACKING_SCREEN,
  kind: "tab",
  topBarID: "THEME_TOP_BAR",
  topBar: (screen) =>
    createLearnerTopBar(screen, {
      beforeCheckIn: screen.screenDelegate.hideTooltip,
      hidesCheckIn: get("hideCheckDailyInPerformance"),
    }),
  factory: PerformanceScreenFactory,
  model: () => new ObservablePerformanceScreen(),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: PerformanceScreen,
  onMount: ({ screenDelegate }) => screenDelegate.refresh(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
});
