import { ScreenName } from "@/core/enums/ScreenName";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { SynchronizerScreenDelegate } from "@/state/settings/SynchronizerScreenDelegate";
import { ChatDelegate } from "@/state/support/ChatDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { settingsStrings } from "../settingsStrings";
import { MoreScreen } from "./MoreScreen";
import { MoreScreenFactory } from "./MoreScreenFactory";
import { MoreScreenIds } from "./MoreScreenIds";
import { ObservableMoreScreen } from "./ObservableMoreScreen";
import { SyncProgress } from "./SyncProgress";

export const MoreScreenContainer = defineScreen({
  name: ScreenName.MORE_SCREEN,
  styles: createScreenStyles(PrimaryScreenStyle, ScreenName.MORE_SCREEN, {
    testID: MoreScreenIds.TOP_BAR,
    matchesPage: true,
  }),
  factory: MoreScreenFactory,
  model: ({ componentId }) => new ObservableMoreScreen(componentId),
  delegate: ({ eventBus, props, observableScreen, screenFactory, navigatorDelegate }) => ({
    more: screenFactory.createScreenDelegate(observableScreen),
    synchronizer: new SynchronizerScreenDelegate(eventBus),
    syncProgress: new SyncProgress(observableScreen, props.rootStore),
    chat: new ChatDelegate(eventBus, navigatorDelegate, props.rootStore.userStore),
  }),
  topBar: (screen) => createLearnerTopBar(settingsStrings.profile, screen),
  onMount: ({ observer, screenDelegate }) => {
    screenDelegate.syncProgress.start(observer);
    void screenDelegate.more.checkWhatsNew();
  },
  onAppear: ({ screenDelegate }) => void screenDelegate.more.checkDeveloperMode(),
  onUnmount: ({ screenDelegate }) => screenDelegate.syncProgress.stop(),
  view: ({ props, observableScreen, screenDelegate, navigatorDelegate }) => (
    <MoreScreen
      rootStore={props.rootStore}
      observableScreen={observableScreen}
      screenDelegate={screenDelegate.more}
      synchronizerScreenDelegate={screenDelegate.synchronizer}
      chatDelegate={screenDelegate.chat}
      navigatorDelegate={navigatorDelegate}
    />
  ),
});
