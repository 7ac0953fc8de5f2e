/*
 * Builds the screen for one kind of kept things, which may be spread over several lists with a tab
 * for each. The passed type picks the kind, the delegate makes its lists, and the view draws the
 * entries of the list whose tab is selected. Typing in the search field changes the model, from
 * which the delegate works out the entries anew. Entries are grouped under headings just before
 * they are drawn. The lists are loaded on mount and closed on unmount.
 */
import { StyleSheet, View } from "react-native";
import type { LibraryItemType } from "@/core/enums/LibraryItemType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { TextField } from "@/ui-framework/controls/TextField";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { PageSectionList } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { EmptyItem } from "@/wordbook/library/EmptyItem";
import { ShelfState } from "@/wordbook/library/ShelfState";
import { libraryListStrings } from "../libraryListStrings";
import type { LibraryEntry } from "../lists/LibraryList";
import { getLibraryKind } from "../lists/libraryLists";
import { LibraryEntryRow } from "./LibraryEntryRow";
import { MyLibraryListScreenDelegate, ObservableMyLibraryListScreen } from "./MyLibraryListScreenDelegate";

/**
 * Merged into the shared ScreenParams, so that opening this screen requires a type.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MY_LIBRARY_LIST_SCREEN]: { type: LibraryItemType };
  }
}

/** So many are found at a glance. */
const FEW = 5;

export const MyLibraryListScreenContainer = defineScreen({
  name: ScreenName.MY_LIBRARY_LIST_SCREEN,
  topBarID: "MY_LIBRARY_LIST_THEME_TOP_BAR",
  model: () => new ObservableMyLibraryListScreen(),
  delegate: (screen) => new MyLibraryListScreenDelegate(screen),
  topBar: ({ passedProps, navigatorDelegate, screenDelegate }) => {
    // The delegate looks up the current list at each press, so this one button serves every tab.
    const add = new ObservableTopBarButton({
      testID: "ADD_ENTRY_BTN",
      icon: "plus",
      label: strings.add,
      onPress: screenDelegate.add,
    });
    return new ObservableTitleTopBar({
      title: getLibraryKind(passedProps.type).getTitle(),
      left: createBackButton(() => navigatorDelegate.dismissScreen()),
      right: add,
    });
  },
  onMount: ({ screenDelegate }) => screenDelegate.refresh(),
  // Gives lists with something still running, such as a recording that plays, the chance to stop
  // it.
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  view: ({ passedProps, observableScreen, screenDelegate }) => {
    const { screenLayout, searchInput, tabIndex } = observableScreen;
    const { page, secondaryText } = usePalette();
    const { lists } = getLibraryKind(passedProps.type);
    // Entries are null until the list has loaded and empty when nothing is found. The view below
    // treats the two differently.
    const { list, entries } = screenDelegate;
    // A tab has no id of its own: its index becomes the key as a string, and onSelect turns it
    // back into a number.
    const tabs = lists.map(({ getTitle }, index) => ({
      key: String(index),
      text: getTitle(),
      testID: `LIBRARY_TAB_${index}`,
    }));
    // The search field appears from the sixth item on, counted before filtering. It also stays
    // while it holds text, or the learner could be left with a filter and no way to clear it. With
    // "handled", a tap on a row works while the keyboard is open. An empty page has three
    // meanings: null entries show the state of the shelf, items that the search filtered out show
    // that nothing was found, and a list without items shows how to find a first one.
    return (
      <Screen
        testID={ScreenName.MY_LIBRARY_LIST_SCREEN}
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PageSectionList
          testID={lists[tabIndex]?.testID ?? "LIBRARY_ENTRY_LIST"}
          sections={toSections(entries ?? [])}
          keyExtractor={({ key }) => key}
          stickySectionHeadersEnabled={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
          ListHeaderComponent={
            <View style={styles.header}>
              {tabs.length > 1 ? (
                <TextTabs
                  tabs={tabs}
                  selected={String(tabIndex)}
                  onSelect={(key) => screenDelegate.selectTab(Number(key))}
                />
              ) : null}
              {searchInput || (list.items?.length ?? 0) > FEW ? (
                <TextField
                  testID="LIBRARY_SEARCH_INPUT"
                  label={libraryListStrings.search}
                  hidesLabel
                  icon="search"
                  placeholder={libraryListStrings.search}
                  autoCorrect={false}
                  value={searchInput}
                  onChangeText={screenDelegate.search}
                />
              ) : null}
              {entries ? <ShelfState delegate={list} isCompact /> : null}
            </View>
          }
          renderSectionHeader={({ section: { heading } }) =>
            heading ? (
              <DefaultText kind="label" role="heading" style={[styles.heading, { color: secondaryText }]}>
                {heading}
              </DefaultText>
            ) : null
          }
          renderItem={({ item }) => <LibraryEntryRow entry={item} showOptions={screenDelegate.showOptions} />}
          ListEmptyComponent={
            !entries ? (
              <ShelfState delegate={list} />
            ) : list.items?.length ? (
              <StateView testID="NO_RESULTS" kind="empty" text={strings.noSearchLibraryFound} />
            ) : (
              <EmptyItem type={passedProps.type} clickCta={list.findFirst} />
            )
          }
        />
      </Screen>
    );
  },
});

/** Entries with the same heading follow each other. */
function toSections(entries: readonly LibraryEntry[]) {
  // Only neighbours are joined, so the list must deliver its entries already sorted by heading.
  // Headings A, A, B give two sections, but A, B, A give three, with A shown twice.
  const sections: { heading: string | undefined; data: LibraryEntry[] }[] = [];
  for (const entry of entries) {
    const last = sections.at(-1);
    // Before the first section, last is undefined, and so is the heading of an entry without one.
    // The two would count as equal, and the added check of last makes such an entry open a section
    // instead.
    if (last?.heading === entry.heading && last) last.data.push(entry);
    else sections.push({ heading: entry.heading, data: [entry] });
  }
  return sections;
}

/**
 * The growing content leaves room for the empty states to fill the page under the header.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 32 },
  header: { gap: 12, paddingBottom: 8 },
  heading: { paddingTop: 16, paddingBottom: 4 },
});
