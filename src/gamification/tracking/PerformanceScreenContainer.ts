/*
 * Defines the performance screen with a delegate built by PerformanceScreenFactory around the
 * screen's observable model. The view reads that same model, so what the delegate changes there is
 * drawn.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservablePerformanceScreen } from "./ObservablePerformanceScreen";
import { PerformanceScreen } from "./PerformanceScreen";
import { PerformanceScreenFactory } from "./PerformanceScreenFactory";

/** What the Tracking tab shows, for whoever opens it over another screen. */
export const PerformanceScreenContainer = defineScreen({
  name: ScreenName.PERFORMANCE_SCREEN,
  topBarID: "THEME_TOP_BAR",
  title: () => strings.title_achievementChart,
  factory: PerformanceScreenFactory,
  model: () => new ObservablePerformanceScreen(),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: PerformanceScreen,
  // Loads on mounting only; later refreshes come from the view when the app returns to the
  // foreground.
  onMount: ({ screenDelegate }) => screenDelegate.refresh(),
});
