import { ScreenName } from "@/core/enums/ScreenName";
import { createOfflineStyles } from "@/dictionary/offline/createOfflineStyles";
import { ObservableOfflineVideoScreen } from "@/state/download/ObservableOfflineVideoScreen";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createOfflineVideoDelegate } from "./createOfflineVideoDelegate";
import { OfflineVideoScreen } from "./OfflineVideoScreen";
import { OfflineVideoScreenDelegate } from "./OfflineVideoScreenDelegate";

export const OfflineVideoScreenContainer = defineScreen({
  name: ScreenName.OFFLINE_VIDEO_SCREEN,
  styles: createOfflineStyles(ScreenName.OFFLINE_VIDEO_SCREEN),
  title: "Offline_video",
  model: ({ componentId }) => new ObservableOfflineVideoScreen(componentId),
  delegate: (screen) =>
    new OfflineVideoScreenDelegate(screen.navigatorDelegate, createOfflineVideoDelegate(screen)),
  view: OfflineVideoScreen,
});
