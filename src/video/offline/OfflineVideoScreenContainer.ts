/*
 * Puts the offline videos screen together from its model, its delegate and its view, under the
 * name by which it is opened. Model and delegate are given as functions, so they are made when a
 * screen needs them and not when the module loads.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createOfflineVideoDelegate } from "./createOfflineVideoDelegate";
import { ObservableOfflineVideoScreen } from "./ObservableOfflineVideoScreen";
import { OfflineVideoScreen } from "./OfflineVideoScreen";
import { OfflineVideoScreenDelegate } from "./OfflineVideoScreenDelegate";

export const OfflineVideoScreenContainer = defineScreen({
  name: ScreenName.OFFLINE_VIDEO_SCREEN,
  kind: "page",
  topBarID: "THEME_TOP_BAR",
  title: () => strings.Offline_video,
  model: () => new ObservableOfflineVideoScreen(),
  delegate: (screen) =>
    new OfflineVideoScreenDelegate(screen.navigatorDelegate, createOfflineVideoDelegate(screen)),
  view: OfflineVideoScreen,
});
