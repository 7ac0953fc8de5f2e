/*
 * Defines the screen that lists the terms of a word book or clip book. The model is built from the
 * passed props and the delegate on top of it, and the top bar, the lifecycle hooks and the view
 * work on that pair. Selection mode, kept in vocabularyListState, reaches several parts at once:
 * Back clears the selection first, and the syncing notice and the add button give way. EmptyBook
 * decides what is said when there is nothing to list.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { LibraryItemType } from "@/core/enums/LibraryItemType";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { strings } from "@/core/strings/strings";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { describePutAway } from "../../library/describePutAway";
import { EmptyItem } from "../../library/EmptyItem";
import { findVideos } from "../../library/findVideos";
import { libraryStrings } from "../../library/libraryStrings";
import { categoryStrings } from "../categoryStrings";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import { SyncingNotice } from "../lists/SyncingNotice";
import { VocabularyBulkActionBar } from "../terms/VocabularyBulkActionBar";
import { VocabularyList } from "../terms/VocabularyList";
import { toStatus, type VocabularyFilter } from "../terms/vocabularyFilters";
import { CategoryDetailHeader } from "./CategoryDetailHeader";
import { CategoryDetailScreenDelegate, ObservableCategoryDetailScreen } from "./CategoryDetailScreenDelegate";

interface Params {
  /**
   * The delegate watches the categoryName of this object and fetches again when it changes.
   */
  category: ObservableCategory;
  isClipBank?: boolean;
  /** Which terms to show first; the active ones when not given. */
  filter?: VocabularyFilter;
}

/**
 * Merges the params into the shared interface, so code typed by it knows what this screen name
 * needs.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CATEGORY_DETAIL_SCREEN]: Params;
  }
}

export const CategoryDetailScreenContainer = defineScreen({
  name: ScreenName.CATEGORY_DETAIL_SCREEN,
  topBarID: "CATEGORY_DETAIL_TOP_BAR",
  // An undefined isClipBank or filter falls back to the defaults of the model, false and ACTIVE.
  model: ({ passedProps: { category, isClipBank, filter } }) =>
    new ObservableCategoryDetailScreen(category, isClipBank, filter),
  delegate: (screen) => new CategoryDetailScreenDelegate(screen),
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { category, vocabularyListState } = observableScreen;
    const more = new ObservableTopBarButton({
      testID: "SHOW_CATEGORY_ACTION_MENU_BTN",
      icon: "more-vertical",
      label: strings.Action,
      onPress: screenDelegate.showCategoryActionMenu,
    });
    // The selection mode is passed as the observable itself, and the title and count as functions,
    // so the bar can read them again later. Reading them here would fix them at their first
    // values.
    return createSelectionTopBar(observer, {
      getTitle: () => nameWordBook(category.categoryName),
      back: () => navigatorDelegate.dismissScreen(),
      buttons: [more],
      isSelectionModeOn: vocabularyListState.isSelectionModeOn,
      getSelectedCount: () => vocabularyListState.numOfVocabularySelected,
      clearSelections: screenDelegate.tools.selection.clearSelections,
    });
  },
  // Mounting makes the first fetch through start; stop cancels a search that is still waiting for
  // its pause.
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  // The mode is read before the selection is cleared, so the answer tells whether Back had a
  // selection to clear and not what is left afterwards.
  onBack: ({ observableScreen, screenDelegate }) => {
    const isSelecting = observableScreen.vocabularyListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.tools.selection.clearSelections();
    return isSelecting;
  },
  view: (screen) => {
    const { observableScreen, screenDelegate, rootStore } = screen;
    const { screenLayout, vocabularyListState, isClipBank } = observableScreen;
    const { selection, bulkMenu, speaker } = screenDelegate.tools;
    // A keyboard alone must not count: the field that it belongs to would move.
    const isLying = isLowScreen(screenLayout) && screenLayout.width > screenLayout.height;
    // Built once, then placed either above the list or inside it, where it scrolls with the rows.
    // A layout 400 wide and 450 high keeps it above, even if isLowScreen holds.
    const header = (
      <CategoryDetailHeader observableScreen={observableScreen} screenDelegate={screenDelegate} />
    );
    // A clip book gets no speaker and no add button. The language may be undefined, as there may
    // be no current set. The bulk bar gets a status just when the chosen filter is one.
    return (
      <Screen testID="CATEGORY_DETAIL_SCREEN" observableScreen={observableScreen}>
        {isLying ? null : header}
        <View style={styles.list}>
          <VocabularyList
            testID="VOCABULARY_LIST"
            screenLayout={screenLayout}
            vocabularyListState={vocabularyListState}
            speaker={isClipBank ? undefined : speaker}
            language={rootStore.setStore.currentSet?.learningLanguageCode}
            showVocabularyDetail={screenDelegate.showVocabularyDetail}
            showVocabularyActionMenu={screenDelegate.showVocabularyActionMenu}
            toggleSelection={selection.toggleSelection}
            refresh={screenDelegate.refresh}
            header={isLying ? header : undefined}
            empty={<EmptyBook {...screen} />}
          />
          {vocabularyListState.isSelectionModeOn.get() ? null : (
            <>
              <SyncingNotice
                notices={vocabularyListState}
                syncStore={rootStore.syncStore}
                refresh={screenDelegate.refresh}
              />
              {isClipBank ? null : (
                <View style={styles.add}>
                  <IconButton
                    testID="ADD_VOCABULARY_BTN"
                    kind="stage"
                    size={56}
                    icon="plus"
                    label={categoryStrings.addWord}
                    onPress={screenDelegate.addVocabulary}
                  />
                </View>
              )}
            </>
          )}
        </View>
        <VocabularyBulkActionBar
          state={vocabularyListState}
          bulkMenu={bulkMenu}
          status={toStatus(observableScreen.selectedVocabularyFilter)}
        />
      </Screen>
    );
  },
});

/**
 * EmptyBook receives the whole open screen, spread into its props, because findVideos needs it
 * too.
 */
type EmptyBookProps = OpenScreen<object, ObservableCategoryDetailScreen, CategoryDetailScreenDelegate>;

/** Says why nothing is listed, and leads on. */
const EmptyBook = observer(function EmptyBook(screen: EmptyBookProps) {
  const { observableScreen, screenDelegate } = screen;
  // The order of the checks matters: a search text wins over the filter, and a narrowing filter
  // over the put-away words. For DELETED without a search the second check answers and offers ALL;
  // for ACTIVE with putAwayFilter ARCHIVED the button leads to ARCHIVED.
  const {
    isClipBank,
    selectedVocabularyFilter: filter,
    putAwayFilter,
    vocabularyListState,
  } = observableScreen;
  // Asks the list state and not the model's own textSearch, which changes with each letter before
  // a search has been made for it.
  if (vocabularyListState.textSearch) return <StateView kind="empty" text={strings.noResultFound} />;
  if (filter !== VocabularyStatus.ACTIVE && filter !== VocabularyFilterEnum.ALL)
    return (
      <StateView
        kind="empty"
        text={isClipBank ? categoryStrings.noClipsMatch : categoryStrings.noWordsMatch}
        actionText={categoryStrings.showAll}
        onAction={() => screenDelegate.selectFilter(VocabularyFilterEnum.ALL)}
      />
    );
  // Null means that the lookup has not answered yet. Drawing nothing keeps the book from being
  // called empty just before its words turn up elsewhere.
  if (filter === VocabularyStatus.ACTIVE && putAwayFilter === null) return null;
  if (filter === VocabularyStatus.ACTIVE && putAwayFilter)
    return (
      <StateView
        kind="empty"
        text={isClipBank ? categoryStrings.clipsPutAway : describePutAway(putAwayFilter)}
        actionText={isClipBank ? categoryStrings.showAll : libraryStrings.showThem}
        onAction={() => screenDelegate.selectFilter(putAwayFilter)}
      />
    );
  // Reached with ALL, or with ACTIVE when putAwayFilter is undefined, which a failed lookup leaves
  // as well. A clip book leads on to videos, a word book to adding a word.
  return isClipBank ? (
    <View style={styles.empty}>
      <EmptyItem type={LibraryItemType.CLIP_BANK} clickCta={() => findVideos(screen)} />
    </View>
  ) : (
    <StateView
      kind="empty"
      text={categoryStrings.noWords}
      actionText={categoryStrings.addWord}
      onAction={screenDelegate.addVocabulary}
    />
  );
});

/**
 * The add button is positioned absolutely, so it floats over the rows and takes no height from the
 * list.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { padding: 16 },
  add: { position: "absolute", right: 16, bottom: 16 },
});
