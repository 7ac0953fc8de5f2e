import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { ObservablePerformanceScreen } from "./ObservablePerformanceScreen";
import { PerformanceScreen } from "./PerformanceScreen";
import { PerformanceScreenFactory } from "./PerformanceScreenFactory";
import { PerformanceScreenIds } from "./PerformanceScreenIds";

/** What the Tracking tab shows, for whoever opens it over another screen. */
export const PerformanceScreenContainer = defineScreen({
  name: ScreenName.PERFORMANCE_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.PERFORMANCE_SCREEN, {
    testID: PerformanceScreenIds.TOP_BAR,
  }),
  title: "title_achievementChart",
  factory: PerformanceScreenFactory,
  model: ({ componentId }) => new ObservablePerformanceScreen(componentId, ScreenName.PERFORMANCE_SCREEN),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: PerformanceScreen,
  onMount: ({ screenDelegate }) => screenDelegate.refresh(),
});
