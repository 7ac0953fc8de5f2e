import { ScreenName } from "@/core/enums/ScreenName";
import { keepAwake } from "@/platform/keep-awake";
import { ObservableOfflineDictionaryScreen } from "@/state/download/ObservableOfflineDictionaryScreen";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createOfflineStyles } from "../createOfflineStyles";
import { DownloadDelegate } from "../downloads/DownloadDelegate";
import { OfflineDictionaryScreen } from "./OfflineDictionaryScreen";
import { OfflineDictionaryScreenDelegate } from "./OfflineDictionaryScreenDelegate";

export const OfflineDictionaryScreenContainer = defineScreen({
  name: ScreenName.OFFLINE_DISTIONARY_SCREEN,
  styles: createOfflineStyles(ScreenName.OFFLINE_DISTIONARY_SCREEN),
  title: "Offline_dictionary",
  model: ({ componentId }) => new ObservableOfflineDictionaryScreen(componentId),
  delegate: ({ props, eventBus, screenFactory, observableScreen }) =>
    new OfflineDictionaryScreenDelegate(
      observableScreen,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      new DownloadDelegate(eventBus, props.rootStore.downloadStore),
    ),
  onMount: ({ screenDelegate }) => {
    screenDelegate.getListTransDic();
    // A phone that falls asleep stops the download.
    keepAwake.activate();
  },
  onUnmount: () => keepAwake.deactivate(),
  view: OfflineDictionaryScreen,
});
