import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import type { ObservableWhatsNewHistoryStore } from "@/state/whats-new/ObservableWhatsNewHistoryStore";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { StateView } from "@/ui-framework/controls/StateView";
import { WhatsNewHistoryItem } from "./WhatsNewHistoryItem";
import { WhatsNewHistoryScreenDelegate } from "./WhatsNewHistoryScreenDelegate";
import { whatsNewStrings } from "./whatsNewStrings";

interface Props {
  width: number;

  whatsNewHistoryStore: ObservableWhatsNewHistoryStore;
  screenDelegate: WhatsNewHistoryScreenDelegate;
}

const WhatsNewHistoryScreen = observer(function WhatsNewHistoryScreen(props: Props) {
  const { width, whatsNewHistoryStore, screenDelegate } = props;
  const { fullVersions, markVersion } = whatsNewHistoryStore.whatsNewHistoryState;

  // What was loaded before stays readable while a new list is fetched, or can't be.
  if (fullVersions.length === 0)
    return (
      <StateView
        state={screenDelegate.fetchState.get()}
        emptyText={whatsNewStrings.empty}
        onAction={screenDelegate.load}
      />
    );
  return (
    <FlatList
      testID="PLAY_LIST"
      data={fullVersions}
      extraData={markVersion}
      keyExtractor={({ version }) => version}
      contentContainerStyle={[styles.list, { paddingHorizontal: getPageMargin(width) }]}
      ListFooterComponent={
        whatsNewHistoryStore.numUnMark > 0 ? (
          <Button
            testID="DONE_BTN"
            kind="text"
            text={whatsNewStrings.markAll}
            onPress={screenDelegate.markAllVersion}
          />
        ) : undefined
      }
      renderItem={({ item }) => (
        <WhatsNewHistoryItem
          note={item}
          isActive={!markVersion.includes(item.version)}
          onPress={screenDelegate.open}
        />
      )}
    />
  );
});

const styles = StyleSheet.create({ list: { gap: 12, paddingVertical: 16 } });

export const WhatsNewHistoryScreenContainer = defineScreen({
  name: ScreenName.WHATS_NEW_HISTORY_SCREEN,
  kind: "page",
  topBarID: "PLAY_LIST_ADD_TOP_BAR",
  delegate: ({ eventBus, props, navigatorDelegate }) =>
    new WhatsNewHistoryScreenDelegate(eventBus, props.rootStore.whatsNewHistoryStore, navigatorDelegate),
  title: ({ props }) => `${strings.What_new} (${props.rootStore.whatsNewHistoryStore.numUnMark})`,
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
