/*
 * Defines the offline dictionary screen by handing its title, model, delegate, view and mount
 * steps to `defineScreen`.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { keepAwake } from "@/platform/keep-awake";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { DownloadDelegate } from "../downloads/DownloadDelegate";
import { ObservableOfflineDictionaryScreen } from "./ObservableOfflineDictionaryScreen";
import { OfflineDictionaryScreen } from "./OfflineDictionaryScreen";
import { OfflineDictionaryScreenDelegate } from "./OfflineDictionaryScreenDelegate";

export const OfflineDictionaryScreenContainer = defineScreen({
  name: ScreenName.OFFLINE_DICTIONARY_SCREEN,
  kind: "page",
  topBarID: "THEME_TOP_BAR",
  // Read on demand, so the title isn't fixed when the module loads.
  title: () => strings.Offline_dictionary,
  // A factory rather than a shared model, so no state is left over from an earlier screen.
  model: () => new ObservableOfflineDictionaryScreen(),
  delegate: ({ eventBus, observableScreen, dialogDelegate, rootStore }) =>
    new OfflineDictionaryScreenDelegate(
      observableScreen,
      dialogDelegate,
      new DownloadDelegate(eventBus, rootStore.downloadStore),
    ),
  onMount: ({ screenDelegate }) => {
    // The model starts with an empty list, which this call fills.
    screenDelegate.loadListTransDic();
    // A phone that falls asleep stops the download.
    keepAwake.activate();
  },
  // Must match the `activate` at mounting, or the device would be kept awake after leaving.
  onUnmount: () => keepAwake.deactivate(),
  view: OfflineDictionaryScreen,
});
