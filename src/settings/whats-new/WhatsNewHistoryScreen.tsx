/*
 * Lists the version notes with their read state. Mounting asks the delegate to load; title and
 * view then read the notes, the marks and the unread count from whatsNewHistoryStore. An empty
 * list gives way to a state view driven by the delegate's fetchState, with load as its action.
 * Opening a note and marking all of them also go through the delegate.
 */
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { WhatsNewHistoryItem } from "./WhatsNewHistoryItem";
import { WhatsNewHistoryScreenDelegate } from "./WhatsNewHistoryScreenDelegate";
import { whatsNewStrings } from "./whatsNewStrings";

export const WhatsNewHistoryScreenContainer = defineScreen({
  name: ScreenName.WHATS_NEW_HISTORY_SCREEN,
  topBarID: "PLAY_LIST_ADD_TOP_BAR",
  delegate: (screen) => new WhatsNewHistoryScreenDelegate(screen),
  // The count is added in brackets once there are notes: with numUnMark at 2 the title ends in
  // "(2)", and with all read in "(0)".
  title({ rootStore }) {
    const { whatsNewHistoryState, numUnMark } = rootStore.whatsNewHistoryStore;
    // Without a list nobody knows how many are new.
    return whatsNewHistoryState.fullVersions.length > 0
      ? `${strings.What_new} (${numUnMark})`
      : strings.What_new;
  },
  // The result of load isn't awaited; its progress reaches the view through fetchState.
  onMount: ({ screenDelegate }) => void screenDelegate.load(),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { whatsNewHistoryState, numUnMark } = rootStore.whatsNewHistoryStore;
    // markVersion holds the versions already read. If it contains "1.0" and the list has "1.0" and
    // "1.1", just "1.1" is drawn as active. It is also given to the list as extraData, because the
    // rows depend on it and data doesn't carry it. The version is the row's key too, so it must be
    // unique within fullVersions.
    const { fullVersions, markVersion } = whatsNewHistoryState;
    // Depends on the screen's width, so it is worked out while rendering and added to the fixed
    // list style.
    const paddingHorizontal = getPageMargin(observableScreen.screenLayout.width);
    return (
      <Screen testID={ScreenName.WHATS_NEW_HISTORY_SCREEN} observableScreen={observableScreen}>
        {/* What was loaded before stays readable while a new list is fetched, or can't be. */}
        {fullVersions.length === 0 ? (
          <StateView
            state={screenDelegate.fetchState.get()}
            emptyText={whatsNewStrings.empty}
            onAction={screenDelegate.load}
          />
        ) : (
          <PageFlatList
            testID="PLAY_LIST"
            data={fullVersions}
            extraData={markVersion}
            keyExtractor={({ version }) => version}
            contentContainerStyle={[styles.list, { paddingHorizontal }]}
            ListFooterComponent={
              numUnMark > 0 ? (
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
        )}
      </Screen>
    );
  },
});

/**
 * The gap separates the cards, which have no outer margin of their own here.
 */
const styles = StyleSheet.create({ list: { gap: 12, paddingVertical: 16 } });
