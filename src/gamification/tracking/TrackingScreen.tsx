/*
 * Defines the performance page as a tab, with the learner's top bar above it. Unlike the pushed
 * screen it also reports appearing and disappearing, which lets level coins be paid.
 */
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { PerformanceScreen } from "./PerformanceScreen";
import { ObservablePerformanceScreen, PerformanceScreenDelegate } from "./PerformanceScreenDelegate";

export const TrackingScreenContainer = defineScreen({
  name: ScreenName.TRACKING_SCREEN,
  kind: "tab",
  topBarID: "THEME_TOP_BAR",
  // The bar gets hideTooltip so that checking in from there counts like pressing the tip. The
  // setting that hides its button also keeps the tip away.
  topBar: (screen) =>
    createLearnerTopBar(screen, {
      beforeCheckIn: screen.screenDelegate.hideTooltip,
      hidesCheckIn: get("hideCheckDailyInPerformance"),
    }),
  model: () => new ObservablePerformanceScreen(),
  delegate: (screen) => new PerformanceScreenDelegate(screen),
  view: PerformanceScreen,
  onMount: ({ screenDelegate }) => screenDelegate.refresh(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
});
