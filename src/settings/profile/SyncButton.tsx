import { observer } from "mobx-react-lite";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { Theme } from "@/core/enums/Theme";
import type { ObservableNetworkStore } from "@/core/stores/ObservableNetworkStore";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { MoreScreenIds } from "./MoreScreenIds";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";

interface Props {
  theme: Theme;
  networkStore: ObservableNetworkStore;
  observableScreen: ObservableMoreScreen;
  onPress(): void;
}

export const SyncButton = observer(function SyncButton(props: Props) {
  const { syncState } = props.observableScreen;
  const isOffline = props.networkStore.isConnected === false;
  const texts = { SYNC: strings.syncNow, SYNCING: `${strings.Syncing}...`, SYNC_COMPLETE: strings.synced };
  return (
    <Button
      testID={MoreScreenIds.SYNC_BTN}
      theme={props.theme}
      kind="tinted"
      size={ButtonSize.X_LARGE}
      icon={syncState === "SYNC_COMPLETE" ? "check" : "refresh-cw"}
      text={isOffline ? strings.Offline : texts[syncState]}
      busy={!isOffline && syncState === "SYNCING"}
      disabled={isOffline}
      onPress={() => {
        if (syncState === "SYNC") props.onPress();
      }}
    />
  );
});
