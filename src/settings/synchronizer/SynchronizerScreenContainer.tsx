/*
 * Ties the synchronizer page together: it takes the sync and network stores out of the root store
 * and hands them to the view, along with the handler that starts a sync.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SynchronizerScreen } from "./SynchronizerScreen";
import { SynchronizerScreenDelegate } from "./SynchronizerScreenDelegate";

export const SynchronizerScreenContainer = defineScreen({
  name: ScreenName.SYNCHRONIZER_SCREEN,
  kind: "page",
  topBarID: "SYNCHRONIZER_TOP_BAR",
  // A function, so the title is looked up when it is asked for and not when the module loads.
  title: () => strings.Synchronizer,
  delegate: ({ eventBus }) => new SynchronizerScreenDelegate(eventBus),
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <SynchronizerScreen
      observableScreen={observableScreen}
      syncStore={rootStore.syncStore}
      networkStore={rootStore.networkStore}
      onSync={screenDelegate.triggerSync}
    />
  ),
});
