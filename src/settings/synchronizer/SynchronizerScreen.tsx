/*
 * Shows how the synchronization stands and lets the learner start it. The view derives three flags
 * from the network and sync stores, and the picture, the text and the button all follow from them.
 * A press goes to the delegate, which only publishes tasks; progress comes back through the
 * stores.
 */
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SettingsPage } from "@/ui-framework/containers/SettingsPage";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { settingsStrings } from "../settingsStrings";
import { SynchronizerScreenDelegate } from "./SynchronizerScreenDelegate";

export const SynchronizerScreenContainer = defineScreen({
  name: ScreenName.SYNCHRONIZER_SCREEN,
  topBarID: "SYNCHRONIZER_TOP_BAR",
  title: () => strings.Synchronizer,
  delegate: (screen) => new SynchronizerScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { syncStore, networkStore } = rootStore;
    // Only a definite false counts as offline, so a connection that is not known yet leaves the
    // button enabled.
    const isOffline = networkStore.isConnected === false;
    // Being offline outranks the store: even if its state is still "SYNCING", the button is not
    // shown as busy.
    const isSyncing = !isOffline && syncStore.currentState === "SYNCING";
    // A failure is hidden while a new attempt runs, so an old error does not stand beside the busy
    // button.
    const hasFailed = !isSyncing && syncStore.hasFailed;
    const { text, secondaryText } = usePalette();
    // The order decides when several flags hold. Offline with an earlier failure gives notSynced,
    // not syncFailed, and the picture is chosen in the same order: asleep, then sad, then happy.
    const getState = () => {
      if (isOffline) return settingsStrings.notSynced;
      if (hasFailed) return settingsStrings.syncFailed;
      if (!isSyncing) return settingsStrings.syncIdle;
      return syncStore.isSyncVocabulary ? settingsStrings.syncWords : `${strings.Syncing}…`;
    };
    return (
      <SettingsPage testID="SYNCHRONIZER_SCREEN" observableScreen={observableScreen}>
        <Card style={styles.card}>
          <Picture source={isOffline ? tovi.sleep : hasFailed ? tovi.sad : tovi.happy} width={112} />
          <DefaultText
            testID="SYNC_STATE"
            kind="listTitle"
            aria-live="polite"
            style={[styles.centred, { color: text }]}
          >
            {getState()}
          </DefaultText>
          <DefaultText kind="translation" style={[styles.centred, { color: secondaryText }]}>
            {settingsStrings.syncText}
          </DefaultText>
          <Button
            testID="SYNC_BTN"
            size={ButtonSize.LARGE}
            icon="refresh-cw"
            text={strings.syncNow}
            busy={isSyncing}
            disabled={isOffline}
            onPress={screenDelegate.triggerSync}
          />
        </Card>
      </SettingsPage>
    );
  },
});

const styles = StyleSheet.create({
  card: { alignItems: "center", gap: 16, marginHorizontal: 16, paddingVertical: 24 },
  centred: { textAlign: "center" },
});
