/*
 * Shows the sync button and, above it, a note after a failed sync. It keeps no state of its own:
 * the model tells how far the round is, the stores tell of failure and network, and as an observer
 * it follows them. The press is handed to the caller.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { settingsStrings } from "../settingsStrings";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";

interface Props {
  stores: Pick<RootStores, "networkStore" | "syncStore">;
  observableScreen: ObservableMoreScreen;
  onPress(): void;
}

export const SyncButton = observer(function SyncButton({ stores, observableScreen, onPress }: Props) {
  const { error } = usePalette();
  const { syncState } = observableScreen;
  // Offline means known to be offline; null or undefined leaves the button enabled.
  const isOffline = stores.networkStore.isConnected === false;
  const isDone = syncState === "SYNC_COMPLETE";
  // The keys are the values of syncState, so a new state needs a text here.
  const texts = { SYNC: strings.syncNow, SYNCING: `${strings.Syncing}...`, SYNC_COMPLETE: strings.synced };
  // With a failed sync and no network the note is hidden and the disabled button reads Offline;
  // back online in the state SYNC, the note returns if hasFailed still holds.
  return (
    <>
      {stores.syncStore.hasFailed && !isOffline && syncState === "SYNC" ? (
        <DefaultText role="alert" kind="note" style={[styles.failure, { color: error }]}>
          {settingsStrings.syncFailed}
        </DefaultText>
      ) : null}
      <Button
        testID="SYNC_BTN"
        kind={isDone ? "done" : "tinted"}
        size={ButtonSize.X_LARGE}
        icon={isDone ? "check" : "refresh-cw"}
        text={isOffline ? strings.Offline : texts[syncState]}
        busy={syncState === "SYNCING"}
        disabled={isOffline}
        onPress={isDone ? undefined : onPress}
      />
    </>
  );
});

const styles = StyleSheet.create({ failure: { textAlign: "center" } });
