/*
 * Defines the tracking screen from a style, a top bar, a factory and the shared performance view.
 * The factory's delegate and the view work on one observable model, and the three lifecycle hooks
 * pass straight to that delegate.
 */
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { ObservablePerformanceScreen } from "./ObservablePerformanceScreen";
import { PerformanceScreen } from "./PerformanceScreen";
import { PerformanceScreenFactory } from "./PerformanceScreenFactory";
import { PerformanceScreenIds } from "./PerformanceScreenIds";

const TrackingScreenStyle = createScreenStyles(PrimaryScreenStyle, ScreenName.TRACKING_SCREEN, {
  testID: PerformanceScreenIds.TOP_BAR,
  matchesPage: true,
});

export const TrackingScreenContainer = defineScreen({
  name: ScreenName.TRACKING_SCREEN,
  styles: TrackingScreenStyle,
  // Built from the screen, because the bar needs its delegate: hideTooltip takes the tip away and
  // records the day.
  topBar: (screen) =>
    createLearnerTopBar("Tracking", screen, {
      beforeCheckIn: screen.screenDelegate.hideTooltip,
      hidesCheckIn: get("hideCheckDailyInPerformance"),
    }),
  factory: PerformanceScreenFactory,
  // The model is created with the component's id and the screen name, so each mounted component
  // has a model of its own.
  model: ({ componentId }) => new ObservablePerformanceScreen(componentId, ScreenName.TRACKING_SCREEN),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: PerformanceScreen,
  onMount: ({ screenDelegate }) => screenDelegate.refresh(),
  // Appearing and disappearing must stay paired, or the delegate would take a hidden page for a
  // visible one.
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
});
