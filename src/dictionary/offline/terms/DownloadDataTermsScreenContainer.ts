import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createOfflineStyles } from "../createOfflineStyles";
import { createMediaLoaders } from "../downloads/createMediaLoaders";
import { DownloadDelegate } from "../downloads/DownloadDelegate";
import { DownloadDataTermsScreen } from "./DownloadDataTermsScreen";
import { DownloadDataTermsScreenDelegate } from "./DownloadDataTermsScreenDelegate";
import { ObservableDownloadDataTermsScreen } from "./ObservableDownloadDataTermsScreen";

export const DownloadDataTermsScreenContainer = defineScreen({
  name: ScreenName.DOWNLOAD_DATA_TERMS_SCREEN,
  styles: createOfflineStyles(ScreenName.DOWNLOAD_DATA_TERMS_SCREEN),
  title: "download_data",
  model: ({ componentId }) => new ObservableDownloadDataTermsScreen(componentId),
  delegate: ({ props, eventBus, screenFactory, observableScreen }) =>
    new DownloadDataTermsScreenDelegate(
      eventBus,
      observableScreen,
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      props.rootStore.setStore,
      createMediaLoaders(new DownloadDelegate(eventBus, props.rootStore.downloadStore)),
    ),
  onMount: ({ screenDelegate }) => {
    const current = screenDelegate.getCurrentSet();
    if (current) screenDelegate.selectItem(current.setId);
  },
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  view: DownloadDataTermsScreen,
});
