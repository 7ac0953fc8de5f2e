/*
 * Offers places to go: suggestions for the typed text or, when there are none, the favourite sites
 * and the pages read last. It lies over the whole page area, so it can cover a web view that stays
 * mounted below. Suggestions come from the screen model, sites and history from the current set in
 * the store. A press on a row ends in the delegate's setUrl, whichever list it is in.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SectionHeader } from "@/ui-framework/controls/SectionHeader";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { FavoriteSiteItem } from "../sites/FavoriteSiteItem";
import { getFavoriteSites } from "../sites/getFavoriteSites";
import { toAddress } from "../toAddress";
import { webReaderStrings } from "../webReaderStrings";
import type { WebReaderProps } from "./WebReaderProps";

/**
 * Limits the favourites and the recent pages separately, so up to twelve rows can appear together.
 */
const SHOWN = 6;

/** Where to go, while the learner types an address or has none yet. */
export const ReaderStart = observer(function ReaderStart(
  props: WebReaderProps & { setStore: Pick<ObservableSetStore, "currentSet"> },
) {
  const { observableScreen, screenDelegate, setStore } = props;
  const { searchInput, suggestList, screenLayout, url } = observableScreen;
  const { bookmarkDelegate } = screenDelegate.parts;
  const { surface, note, text, quiet } = usePalette();
  // Without a current set, or with one that has no list yet, these are the first of the offered
  // sites; a list that is empty stays so.
  const sites = getFavoriteSites(setStore.currentSet).slice(0, SHOWN);
  // Clipboard entries and those without an address are left out, as there is no page to open for
  // them. The filter has to come first also because it makes a new array: reverse changes its
  // array in place and would otherwise turn the stored history round. Reversing before the cut
  // keeps the end of the history: of eight usable entries, the eighth down to the third remain.
  const history = (setStore.currentSet?.readerHistory ?? [])
    .filter((entry) => !entry.isClipboard && entry.url)
    .reverse()
    .slice(0, SHOWN);
  const margin = getPageMargin(screenLayout.width);
  // A field that is empty or still holds the address of the open page is not a search, so older
  // suggestions are ignored and the favourites appear. As soon as the text differs from url,
  // suggestList counts.
  const suggestions = searchInput && searchInput !== url ? suggestList : [];
  // With "handled", a tap on a row works at once while the keyboard is open, instead of only
  // closing it. A suggestion is mere text and goes through toAddress, which turns one with a space
  // into a web search; sites and history entries have an address already and pass it on as it is.
  // The recent section disappears together with its header when the history has nothing to show.
  return (
    <ScrollView
      testID="READER_START"
      style={[StyleSheet.absoluteFill, { backgroundColor: surface }]}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      keyboardShouldPersistTaps="handled"
    >
      {suggestions.map((suggestion) => (
        <Touchable
          key={suggestion}
          pressedColor={quiet}
          style={styles.suggestion}
          onPress={() => screenDelegate.setUrl(toAddress(suggestion))}
        >
          <Feather name="search" size={18} color={note} />
          <DefaultText numberOfLines={1} style={{ color: text }}>
            {suggestion}
          </DefaultText>
        </Touchable>
      ))}
      {suggestions.length > 0 ? null : (
        <>
          <View>
            <SectionHeader
              title={webReaderStrings.favourites}
              actionText={strings.Manage}
              actionTestID="MANAGE_SITES_BTN"
              onAction={screenDelegate.manageSites}
            />
            {sites.map((site) => (
              <FavoriteSiteItem
                key={site.url}
                text={site.title ?? ""}
                image={site.image}
                alias={site.alias}
                url={site.url}
                onPress={() => screenDelegate.setUrl(site.url ?? "")}
              />
            ))}
          </View>
          {history.length > 0 ? (
            <View>
              <SectionHeader
                title={webReaderStrings.recent}
                actionText={strings.MyBookmarks}
                actionTestID="MY_BOOKMARKS_BTN"
                onAction={bookmarkDelegate.openMyBookMark}
              />
              {history.map((page) => (
                <FavoriteSiteItem
                  key={page.id}
                  text={page.title ?? ""}
                  image={page.image}
                  url={page.url}
                  onPress={() => screenDelegate.setUrl(page.url ?? "")}
                />
              ))}
            </View>
          ) : null}
        </>
      )}
    </ScrollView>
  );
});

/**
 * A suggestion is at least 48 points high but may grow, so larger text is not cut off.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 16 },
  suggestion: { minHeight: 48, flexDirection: "row", alignItems: "center", gap: 12, borderRadius: 8 },
});
