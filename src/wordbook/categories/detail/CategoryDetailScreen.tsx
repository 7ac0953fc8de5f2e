import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { LibraryItemType } from "@/core/enums/LibraryItemType";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyFilterEnum } from "@/core/enums/VocabularyFilterEnum";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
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
import { CategoryScreenFactory } from "../CategoryScreenFactory";
import { categoryStrings } from "../categoryStrings";
import { createSelectionTopBar } from "../lists/createSelectionTopBar";
import { SyncingNotice } from "../lists/SyncingNotice";
import { VocabularyBulkActionBar } from "../terms/VocabularyBulkActionBar";
import type { VocabularyBulkActionMenuDelegate } from "../terms/VocabularyBulkActionMenuDelegate";
import { VocabularyList } from "../terms/VocabularyList";
import type { VocabularySelectionDelegate } from "../terms/VocabularySelectionDelegate";
import { toStatus, type VocabularyFilter } from "../terms/vocabularyFilters";
import { CategoryDetailHeader } from "./CategoryDetailHeader";
import { CategoryDetailScreenDelegate, ObservableCategoryDetailScreen } from "./CategoryDetailScreenDelegate";

interface Delegates {
  screen: CategoryDetailScreenDelegate;
  selection: VocabularySelectionDelegate;
  bulkMenu: VocabularyBulkActionMenuDelegate;
  speaker: TermSpeaker;
}

type Props = OpenScreen<object, ObservableCategoryDetailScreen, Delegates, CategoryScreenFactory>;

const CategoryDetailScreen = observer(function CategoryDetailScreen(props: Props) {
  const { props: screenProps, observableScreen, screenDelegate } = props;
  const { screen, selection, bulkMenu } = screenDelegate;
  const { screenLayout, vocabularyListState, isClipBank } = observableScreen;
  const isSelecting = vocabularyListState.isSelectionModeOn.get();
  // A keyboard alone must not count: the field that it belongs to would move.
  const isLying = isLowScreen(screenLayout) && screenLayout.width > screenLayout.height;
  const header = <CategoryDetailHeader observableScreen={observableScreen} screenDelegate={screen} />;
  return (
    <Screen testID="CATEGORY_DETAIL_SCREEN" observableScreen={observableScreen}>
      {isLying ? null : header}
      <View style={styles.list}>
        <VocabularyList
          testID="VOCABULARY_LIST"
          screenLayout={screenLayout}
          vocabularyListState={vocabularyListState}
          speaker={isClipBank ? undefined : screenDelegate.speaker}
          language={screenProps.rootStore.setStore.currentSet?.learningLanguageCode}
          showVocabularyDetail={screen.showVocabularyDetail}
          showVocabularyActionMenu={screen.showVocabularyActionMenu}
          toggleSelection={selection.toggleSelection}
          refresh={screen.refresh}
          header={isLying ? header : undefined}
          empty={<EmptyBook {...props} />}
        />
        {isSelecting ? null : (
          <>
            <SyncingNotice
              notices={vocabularyListState}
              syncStore={screenProps.rootStore.syncStore}
              refresh={screen.refresh}
            />
            {isClipBank ? null : (
              <View style={styles.add}>
                <IconButton
                  testID="ADD_VOCABULARY_BTN"
                  kind="stage"
                  size={56}
                  icon="plus"
                  label={categoryStrings.addWord}
                  onPress={screen.addVocabulary}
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
});

/** Says why nothing is listed, and leads on. */
const EmptyBook = observer(function EmptyBook(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { screen } = screenDelegate;
  const {
    isClipBank,
    selectedVocabularyFilter: filter,
    putAwayFilter,
    vocabularyListState,
  } = observableScreen;
  if (vocabularyListState.textSearch) return <StateView kind="empty" text={strings.noResultFound} />;
  if (filter !== VocabularyStatus.ACTIVE && filter !== VocabularyFilterEnum.ALL)
    return (
      <StateView
        kind="empty"
        text={isClipBank ? categoryStrings.noClipsMatch : categoryStrings.noWordsMatch}
        actionText={categoryStrings.showAll}
        onAction={() => screen.selectFilter(VocabularyFilterEnum.ALL)}
      />
    );
  if (filter === VocabularyStatus.ACTIVE && putAwayFilter === null) return null;
  if (filter === VocabularyStatus.ACTIVE && putAwayFilter)
    return (
      <StateView
        kind="empty"
        text={isClipBank ? categoryStrings.clipsPutAway : describePutAway(putAwayFilter)}
        actionText={isClipBank ? categoryStrings.showAll : libraryStrings.showThem}
        onAction={() => screen.selectFilter(putAwayFilter)}
      />
    );
  return isClipBank ? (
    <View style={styles.empty}>
      <EmptyItem type={LibraryItemType.CLIP_BANK} clickCta={() => findVideos(props)} />
    </View>
  ) : (
    <StateView
      kind="empty"
      text={categoryStrings.noWords}
      actionText={categoryStrings.addWord}
      onAction={screen.addVocabulary}
    />
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { padding: 16 },
  add: { position: "absolute", right: 16, bottom: 16 },
});

interface Params {
  category: ObservableCategory;
  isClipBank?: boolean;
  /** Which terms to show first; the active ones when not given. */
  filter?: VocabularyFilter;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CATEGORY_DETAIL_SCREEN]: Params;
  }
}

export const CategoryDetailScreenContainer = defineScreen({
  name: ScreenName.CATEGORY_DETAIL_SCREEN,
  topBarID: "CATEGORY_DETAIL_TOP_BAR",
  factory: CategoryScreenFactory,
  model: ({ passedProps: { category, isClipBank, filter } }) =>
    new ObservableCategoryDetailScreen(category, isClipBank, filter),
  delegate: ({ eventBus, props, screenFactory, observableScreen, navigatorDelegate, rootStore }) => {
    const { selection, bulkMenu, termMenu } = screenFactory.createTermDelegates(
      observableScreen.vocabularyListState,
      observableScreen.isClipBank,
    );
    const screen = new CategoryDetailScreenDelegate(
      eventBus,
      observableScreen,
      rootStore.setStore,
      screenFactory.createCategoryActionMenuDelegate(),
      termMenu,
      selection,
      navigatorDelegate,
      props.openClip,
    );
    return { screen, selection, bulkMenu, speaker: createTermSpeaker(props, screenFactory) };
  },
  topBar: ({ observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { category, vocabularyListState } = observableScreen;
    const more = new ObservableTopBarButton({
      testID: "SHOW_CATEGORY_ACTION_MENU_BTN",
      icon: "more-vertical",
      label: strings.Action,
      onPress: screenDelegate.screen.showCategoryActionMenu,
    });
    return createSelectionTopBar(observer, {
      getTitle: () => category.categoryName,
      back: () => navigatorDelegate.dismissScreen(),
      buttons: [more],
      isSelectionModeOn: vocabularyListState.isSelectionModeOn,
      getSelectedCount: () => vocabularyListState.numOfVocabularySelected,
      clearSelections: screenDelegate.selection.clearSelections,
    });
  },
  view: CategoryDetailScreen,
  onMount: ({ screenDelegate, observer }) => screenDelegate.screen.start(observer),
  onUnmount: ({ screenDelegate }) => screenDelegate.screen.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.screen.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.screen.onDisappear(),
  onBack: ({ observableScreen, screenDelegate }) => {
    const isSelecting = observableScreen.vocabularyListState.isSelectionModeOn.get();
    if (isSelecting) screenDelegate.selection.clearSelections();
    return isSelecting;
  },
});
