/*
 * Defines the tab by joining parts that are made elsewhere: the model, four delegates and the view
 * that gets them. The model made here goes to the screen delegate, to the sync progress and to the
 * view, so that all three work on the same values. Sync progress runs between mount and unmount,
 * and the two checks run again at each appearance.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { ChatDelegate } from "@/state/support/ChatDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SynchronizerScreenDelegate } from "../synchronizer/SynchronizerScreenDelegate";
import { MoreScreen } from "./MoreScreen";
import { MoreScreenFactory } from "./MoreScreenFactory";
import { ObservableMoreScreen } from "./ObservableMoreScreen";
import { SyncProgress } from "./SyncProgress";

export const MoreScreenContainer = defineScreen({
  name: ScreenName.MORE_SCREEN,
  kind: "tab",
  topBarID: "MORE_TOP_BAR",
  factory: MoreScreenFactory,
  model: () => new ObservableMoreScreen(),
  // Grouped in one object because the hooks and the view get a single screenDelegate; they pick
  // the part they need by its key.
  delegate: ({ eventBus, observableScreen, screenFactory, navigatorDelegate, rootStore }) => ({
    more: screenFactory.createScreenDelegate(observableScreen),
    synchronizer: new SynchronizerScreenDelegate(eventBus),
    syncProgress: new SyncProgress(observableScreen, rootStore),
    chat: new ChatDelegate(eventBus, navigatorDelegate, rootStore.userStore),
  }),
  topBar: (screen) => createLearnerTopBar(screen),
  onMount: ({ observer, screenDelegate }) => screenDelegate.syncProgress.start(observer),
  // Both are changed on other screens.
  onAppear({ screenDelegate }) {
    void screenDelegate.more.checkWhatsNew();
    void screenDelegate.more.checkDeveloperMode();
  },
  onUnmount: ({ screenDelegate }) => screenDelegate.syncProgress.stop(),
  view: ({ observableScreen, screenDelegate, navigatorDelegate, rootStore }) => (
    <MoreScreen
      rootStore={rootStore}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate.more}
      synchronizerScreenDelegate={screenDelegate.synchronizer}
      chatDelegate={screenDelegate.chat}
      navigatorDelegate={navigatorDelegate}
    />
  ),
});
