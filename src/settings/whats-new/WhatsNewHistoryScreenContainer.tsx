/*
 * Wires the version history into a page: the delegate is built from the event bus, the history
 * store and the navigator, and the content component gets that delegate and the same store.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { WhatsNewHistoryScreen } from "./WhatsNewHistoryScreen";
import { WhatsNewHistoryScreenDelegate } from "./WhatsNewHistoryScreenDelegate";

export const WhatsNewHistoryScreenContainer = defineScreen({
  name: ScreenName.WHATS_NEW_HISTORY_SCREEN,
  kind: "page",
  topBarID: "PLAY_LIST_ADD_TOP_BAR",
  delegate: ({ eventBus, props, navigatorDelegate }) =>
    new WhatsNewHistoryScreenDelegate(eventBus, props.rootStore.whatsNewHistoryStore, navigatorDelegate),
  // The count is part of the title even at zero, which then ends in "(0)".
  title: ({ props }) => `${strings.What_new} (${props.rootStore.whatsNewHistoryStore.numUnMark})`,
  // Starts loading without waiting for it, so the page is shown meanwhile.
  onMount: ({ screenDelegate }) => void screenDelegate.load(),
  view: ({ props, observableScreen, screenDelegate }) => (
    <Screen testID={ScreenName.WHATS_NEW_HISTORY_SCREEN} observableScreen={observableScreen}>
      <WhatsNewHistoryScreen
        width={observableScreen.screenLayout.width}
        whatsNewHistoryStore={props.rootStore.whatsNewHistoryStore}
        screenDelegate={screenDelegate}
      />
    </Screen>
  ),
});
