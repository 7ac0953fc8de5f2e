/*
 * Registers the video screen with the framework, taking model and delegate from one factory and
 * the drawing from the view. The lifecycle hooks only pass on to the delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { VideoDetailFactory } from "./VideoDetailFactory";
import { VideoDetailScreen } from "./VideoDetailScreen";

export const VideoDetailScreenContainer = defineScreen({
  name: ScreenName.VIDEO_DETAIL_SCREEN,
  options: {
    // The bar above the video is dark in both themes.
    statusBar: { style: "light" },
    layout: { orientation: ["portrait", "landscape"] },
  },
  factory: VideoDetailFactory,
  model: ({ screenFactory }) => screenFactory.createModel(),
  // Needs the model that the same factory has made, as the delegate is built around it.
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: VideoDetailScreen,
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  // Counterpart of `start`; being covered by another screen goes through `setCovered` instead.
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.setCovered(false),
  onDisappear: ({ screenDelegate }) => screenDelegate.setCovered(true),
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
});
