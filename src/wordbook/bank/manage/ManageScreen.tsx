import { observer } from "mobx-react-lite";
import { FlatList, RefreshControl, StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { LoadingLines } from "@/ui-framework/controls/LoadingLines";
import { RowCard } from "@/ui-framework/controls/RowCard";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { StateView } from "@/ui-framework/controls/StateView";
import type { BankScreenFactory } from "../BankScreenFactory";
import { bankStrings } from "../bankStrings";
import { FunctionActionBar } from "../lists/FunctionActionBar";
import { RefreshNotice } from "../lists/RefreshNotice";
import type { CategoryBulkActionMenuDelegate } from "../menus/CategoryBulkActionMenuDelegate";
import { CategoryItem } from "./CategoryItem";
import type { CategorySelectionDelegate } from "./CategorySelectionDelegate";
import { ManageBar } from "./ManageBar";
import type { ManageScreenDelegate } from "./ManageScreenDelegate";
import { ManageScreenIds as Ids } from "./ManageScreenIds";
import type { ObservableManageScreen } from "./ObservableManageScreen";

interface Delegates {
  screen: ManageScreenDelegate;
  selection: CategorySelectionDelegate;
  bulkMenu: CategoryBulkActionMenuDelegate;
  addWordBook(): void;
}

type Props = OpenScreen<object, BankScreenFactory, ObservableManageScreen, Delegates>;

export const ManageScreen = observer(function ManageScreen(props: Props) {
  const { themeStore, observableScreen, screenDelegate } = props;
  const { theme } = themeStore;
  const { screen } = screenDelegate;
  const { screenLayout, categoryListState, isClipbank, selectedVocabularyStatus } = observableScreen;
  return (
    <Screen testID={Ids.SCREEN} observableScreen={observableScreen}>
      <ManageBar
        theme={theme}
        selectedVocabularyStatus={selectedVocabularyStatus}
        selectStatus={screen.selectStatus}
        showCategorySortMenu={screen.showCategorySortMenu}
      />
      {!isClipbank && selectedVocabularyStatus === VocabularyStatus.ARCHIVED ? (
        <RowCard theme={theme} style={styles.autoArchive}>
          <SectionRow
            testID={Ids.AUTO_ARCHIVE_BTN}
            theme={theme}
            screenLayout={screenLayout}
            icon="archive"
            leftText={strings.Auto_Archive}
            showArrow
            onPress={screen.setUpAutoArchive}
          />
        </RowCard>
      ) : null}
      <View style={styles.list}>
        <CategoryList {...props} />
        {categoryListState.isSelectionModeOn.get() ? null : (
          <RefreshNotice
            shouldShowRefreshNotice={categoryListState.shouldShowRefreshNotice}
            refresh={screen.refresh}
          />
        )}
      </View>
      <CategoryBulkActionBar {...props} />
    </Screen>
  );
});

const CategoryList = observer(function CategoryList(props: Props) {
  const { props: screenProps, themeStore, observableScreen, screenDelegate } = props;
  const { theme } = themeStore;
  const { screen, selection, addWordBook } = screenDelegate;
  const { screenLayout, categoryListState, isClipbank, selectedVocabularyStatus } = observableScreen;
  const { categoryList, isSelectionModeOn, isRefreshing } = categoryListState;
  const fetchState = categoryListState.fetchState.get();
  if (!categoryList)
    return (
      <StateView
        theme={theme}
        kind={fetchState === ActivityState.ERROR ? "error" : "loading"}
        onAction={screen.refresh}
      />
    );
  const columns = screenLayout.width >= 768 ? 2 : 1;
  const isArriving = screenProps.rootStore.syncStore.isSyncVocabulary;
  const canAdd = !isClipbank && selectedVocabularyStatus === VocabularyStatus.ACTIVE && !isArriving;
  const emptyText = isArriving
    ? strings.syncingVocabularyDesc
    : isClipbank
      ? strings.emptyClipBank
      : bankStrings.noWordBooks;
  return (
    <FlatList
      // The number of columns cannot change in a list that is there.
      key={columns}
      testID={Ids.CATEGORY_LIST}
      data={[...categoryList]}
      numColumns={columns}
      keyExtractor={([key]) => key}
      initialNumToRender={8}
      onEndReachedThreshold={1.5}
      contentContainerStyle={[styles.content, columns > 1 ? styles.wide : undefined]}
      columnWrapperStyle={columns > 1 ? styles.columns : undefined}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing.get()}
          tintColor={config.styles.primaryColor}
          onRefresh={screen.pullRefresh}
        />
      }
      renderItem={({ item: [, category] }) => (
        <CategoryItem
          theme={theme}
          category={category}
          isClipbank={isClipbank}
          isSelectionModeOn={isSelectionModeOn}
          screenDelegate={screen}
          toggleSelection={isClipbank ? undefined : selection.toggleSelection}
        />
      )}
      ListEmptyComponent={
        <StateView
          theme={theme}
          kind="empty"
          text={emptyText}
          actionText={strings.Create_Wordbook}
          onAction={canAdd ? addWordBook : undefined}
        />
      }
      ListFooterComponent={
        fetchState === ActivityState.ACTIVE && categoryList.size > 0 ? <LoadingLines /> : undefined
      }
      onEndReached={screen.fetch}
    />
  );
});

const CategoryBulkActionBar = observer(function CategoryBulkActionBar(props: Props) {
  const { themeStore, observableScreen, screenDelegate } = props;
  const { categoryListState, selectedVocabularyStatus: status } = observableScreen;
  if (!categoryListState.isSelectionModeOn.get()) return null;
  const { selection, bulkMenu } = screenDelegate;
  const names = categoryListState.selectedCategoryNames;
  const { ARCHIVED, IGNORED, DELETED } = VocabularyStatus;
  const change = (newStatus: typeof ARCHIVED | typeof IGNORED | typeof DELETED) => () =>
    bulkMenu.changeAll(status, names, newStatus, selection.clearSelections);
  return (
    <FunctionActionBar
      theme={themeStore.theme}
      disabled={names.length === 0}
      buttons={[
        { testID: "ARCHIVE_BTN", icon: "archive", text: strings.ArchiveCard, onPress: change(ARCHIVED) },
        { testID: "IGNORE_BTN", icon: "eye-off", text: strings.ignoreCard, onPress: change(IGNORED) },
        { testID: "DELETE_BTN", icon: "trash", text: strings.delete, onPress: change(DELETED) },
        {
          testID: "MORE_BTN",
          icon: "more-horizontal",
          text: strings.more,
          onPress: () => bulkMenu.show(status, names, selection.selectAll),
        },
      ]}
    />
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  autoArchive: { marginHorizontal: 16, marginBottom: 12 },
  content: { flexGrow: 1, gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 72 },
  wide: { paddingHorizontal: 32 },
  columns: { gap: 16 },
});
