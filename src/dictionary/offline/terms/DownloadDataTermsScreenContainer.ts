/*
 * Joins the model, the delegate and the view of the page for downloading terms' media under one
 * screen name. The delegate is handed the single stores and helpers it needs, and the view works
 * with the same model that the delegate changes.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createMediaLoaders } from "../downloads/createMediaLoaders";
import { DownloadDelegate } from "../downloads/DownloadDelegate";
import { DownloadDataTermsScreen } from "./DownloadDataTermsScreen";
import { DownloadDataTermsScreenDelegate } from "./DownloadDataTermsScreenDelegate";
import { ObservableDownloadDataTermsScreen } from "./ObservableDownloadDataTermsScreen";

export const DownloadDataTermsScreenContainer = defineScreen({
  name: ScreenName.DOWNLOAD_DATA_TERMS_SCREEN,
  kind: "page",
  topBarID: "THEME_TOP_BAR",
  title: () => strings.download_data,
  model: () => new ObservableDownloadDataTermsScreen(),
  // The loaders are made once for each delegate. Their downloads are recorded in the app's shared
  // download store.
  delegate: ({ eventBus, observableScreen, dialogDelegate, rootStore }) =>
    new DownloadDataTermsScreenDelegate(
      eventBus,
      observableScreen,
      dialogDelegate,
      rootStore.setStore,
      createMediaLoaders(new DownloadDelegate(eventBus, rootStore.downloadStore)),
    ),
  onMount: ({ screenDelegate }) => {
    // Ticks the set in use. This relies on an empty selection, as `selectItem` would untick a set
    // already chosen.
    const current = screenDelegate.getCurrentSet();
    if (current) screenDelegate.selectItem(current.setId);
  },
  // Keeps further files from being started once the page is left.
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  view: DownloadDataTermsScreen,
});
