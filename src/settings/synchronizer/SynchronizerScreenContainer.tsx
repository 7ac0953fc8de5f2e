import { ScreenName } from "@/core/enums/ScreenName";
import { SynchronizerScreenDelegate } from "@/state/settings/SynchronizerScreenDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSettingsStyles } from "../shared/createSettingsStyles";
import { SynchronizerScreen } from "./SynchronizerScreen";

export const SynchronizerScreenContainer = defineScreen({
  name: ScreenName.SYNCHRONIZER_SCREEN,
  styles: createSettingsStyles(ScreenName.SYNCHRONIZER_SCREEN, "SYNCHRONIZER_TOP_BAR"),
  title: "Synchronizer",
  delegate: ({ eventBus }) => new SynchronizerScreenDelegate(eventBus),
  view: ({ props, observableScreen, screenDelegate }) => (
    <SynchronizerScreen
      observableScreen={observableScreen}
      syncStore={props.rootStore.syncStore}
      networkStore={props.rootStore.networkStore}
      onSync={screenDelegate.triggerSync}
    />
  ),
});
