import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { paint } from "@/ui-framework/styles/paint";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { VideoDetailFactory } from "./VideoDetailFactory";
import { VideoDetailScreen } from "./VideoDetailScreen";

// The bar above the video is dark in both themes.
const statusBar = { style: "light", backgroundColor: paint.shade } as const;

export const VideoDetailScreenContainer = defineScreen({
  name: ScreenName.VIDEO_DETAIL_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.VIDEO_DETAIL_SCREEN, {
    visible: false,
    // A swipe along the video's position must not close it.
    base: { layout: { orientation: ["portrait", "landscape"] }, popGesture: false },
    light: { statusBar },
    dark: { statusBar },
  }),
  factory: VideoDetailFactory,
  model: ({ screenFactory }) => screenFactory.createModel(),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: VideoDetailScreen,
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.setCovered(false),
  onDisappear: ({ screenDelegate }) => screenDelegate.setCovered(true),
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
});
