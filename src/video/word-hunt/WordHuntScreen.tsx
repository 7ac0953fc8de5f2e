/*
 * Defines the search page: a text field above a paged list of videos, each with the first line in
 * which the text is spoken. Typing changes only the model; submitting has the delegate search,
 * which puts list and searched text into the word hunt store. The view reads both from there, so
 * field and results may differ for a while. Pressing a video opens the page with its lines.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { videoStrings } from "../videoStrings";
import { VideoCard } from "../views/VideoCard";
import { HitLine } from "./HitLine";
import { ObservableWordHuntScreen, WordHuntScreenDelegate } from "./WordHuntScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /**
     * Optional, as the page can also be opened with nothing to look for yet.
     */
    [ScreenName.WORD_HUNT_SCREEN]: { text?: string };
  }
}

export const WordHuntScreenContainer = defineScreen({
  name: ScreenName.WORD_HUNT_SCREEN,
  title: () => strings.wordHunt,
  // A missing text leaves the field empty; the delegate settles what is searched then.
  model: ({ passedProps }) => new ObservableWordHuntScreen(passedProps.text ?? ""),
  delegate: (screen) => new WordHuntScreenDelegate(screen),
  // Searches on mounting, so the list starts filling without anything being submitted.
  onMount: ({ screenDelegate }) => screenDelegate.search(),
  // The note counts the hits beyond the line shown: a totalHits of 5 gives 4, and 1 gives no note.
  // A video that comes without lines gets no transcript below its card.
  view: ({ rootStore, observableScreen, screenDelegate }) => {
    // This is the text last searched, not the one in the field. The marks in the lines and the
    // message for an empty list have to fit the listed results while another word is being typed.
    const { list, text } = rootStore.wordHuntStore;
    const margin = getPageMargin(observableScreen.screenLayout.width);
    const { page, note } = usePalette();
    return (
      <Screen testID="WORD_HUNT_SCREEN" observableScreen={observableScreen} style={{ backgroundColor: page }}>
        <View style={{ paddingHorizontal: margin, paddingBottom: 8 }}>
          <TextField
            testID="WORD_HUNT_INPUT"
            label={videoStrings.searchSpoken}
            value={observableScreen.text}
            returnKeyType="search"
            autoCapitalize="none"
            onChangeText={screenDelegate.onChangeText}
            onSubmitEditing={screenDelegate.search}
          />
        </View>
        <PagedListView
          list={list}
          onRefresh={list.reload}
          contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
          header={
            list.totalCount > 0 ? (
              <DefaultText kind="note" style={{ color: note }}>
                {formatString(videoStrings.found, list.totalCount)}
              </DefaultText>
            ) : undefined
          }
          renderItem={({ item }) => (
            <View>
              <VideoCard
                testID={`HIT_${item._id}`}
                image={item.image}
                title={item.title}
                note={
                  item.totalHits > 1 ? formatString(videoStrings.moreHits, item.totalHits - 1) : undefined
                }
                onPress={() => screenDelegate.openHit(item)}
              />
              {item.hits[0] ? <HitLine transcript={item.hits[0].transcript} text={text} /> : null}
            </View>
          )}
          empty={<StateView kind="empty" text={formatString(videoStrings.nobodySays, text)} />}
        />
      </Screen>
    );
  },
});

/**
 * Growing lets the content fill the height when the list is short or empty.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 16, paddingBottom: 32 },
});
