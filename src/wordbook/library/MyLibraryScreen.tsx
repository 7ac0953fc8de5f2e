import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { RefreshControl, ScrollView, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { getListMargin, isWide } from "@/core/theme/measures";
import { lifecycle } from "@/platform/lifecycle";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { FloatingDictionaryButton } from "@/ui-framework/controls/FloatingDictionaryButton";
import { paint } from "@/ui-framework/styles/paint";
import { PublicSetListDelegate } from "../public/search/PublicSetListDelegate";
import { Carousel } from "./Carousel";
import { CategoryListDelegate } from "./CategoryListDelegate";
import { ClipBookListDelegate } from "./ClipBookListDelegate";
import { ItemChat } from "./ItemChat";
import { LibraryShelves } from "./LibraryShelves";
import { MyLibraryScreenDelegate } from "./MyLibraryScreenDelegate";
import { ObservableMyLibraryScreen } from "./ObservableMyLibraryScreen";
import { WordBookItem } from "./WordBookItem";

class MyLibraryScreenFactory extends ScreenFactory {
  createScreenDelegate(model: ObservableMyLibraryScreen): MyLibraryScreenDelegate {
    const { eventBus } = this;
    const { rootStore } = this.props;
    const { setStore, categoryStore } = rootStore;
    return new MyLibraryScreenDelegate(
      eventBus,
      model,
      rootStore,
      new CategoryListDelegate(eventBus, setStore, categoryStore, model.categoryListState, () =>
        model.isAllWb ? undefined : model.wordBook?.categoryName,
      ),
      new ClipBookListDelegate(eventBus, setStore, model.clipBookListState),
      new PublicSetListDelegate(eventBus, rootStore, model.publicSetListState),
      this.createDialogDelegate(),
      this.createNavigatorDelegate(),
      this.createSetSelectionMenuDelegate(),
      this.createRootScreenDelegate(),
    );
  }
}

type Props = OpenScreen<object, ObservableMyLibraryScreen, MyLibraryScreenDelegate, MyLibraryScreenFactory>;

/** From here the practice card has room for a large picture above its button. */
const TALL_HEIGHT = 640;

/** The learner's own material: on wide screens what to practise on the left, all the rest beside it. */
const MyLibraryScreen = observer(function MyLibraryScreen(props: Props) {
  const { props: screenProps, observableScreen, screenDelegate } = props;
  const { screenLayout, categoryListState } = observableScreen;
  const hasColumns = isWide(screenLayout.width);
  const margin = getListMargin(screenLayout.width);
  const common = { screenLayout, screenDelegate, margin };
  useEffect(
    () =>
      lifecycle.subscribe((state) => {
        if (state === "foreground") screenDelegate.countReviews();
      }),
    [screenDelegate],
  );

  const practice = (
    <>
      <WordBookItem
        observableScreen={observableScreen}
        screenDelegate={screenDelegate}
        stores={screenProps.rootStore}
        isTall={hasColumns && screenLayout.height >= TALL_HEIGHT}
      />
      <ItemChat onPress={screenDelegate.chatAi} />
    </>
  );
  const shelves = (
    <>
      <Carousel {...common} kind="words" observableScreen={observableScreen} />
      <Carousel {...common} kind="clips" observableScreen={observableScreen} />
      <LibraryShelves {...common} shelves={screenDelegate.shelves} />
    </>
  );
  const feed = {
    contentContainerStyle: [styles.shelves, { paddingHorizontal: margin }],
    refreshControl: (
      <RefreshControl
        refreshing={categoryListState.isRefreshing}
        tintColor={paint.accent}
        onRefresh={screenDelegate.pullRefresh}
      />
    ),
  };
  return (
    <Screen testID="MY_LIBRARY_SCREEN" observableScreen={observableScreen}>
      {hasColumns ? (
        <View style={styles.columns}>
          <View style={styles.left}>
            <ScrollView contentContainerStyle={styles.practice}>{practice}</ScrollView>
          </View>
          <View style={styles.right}>
            <ScrollView {...feed}>{shelves}</ScrollView>
          </View>
        </View>
      ) : (
        <ScrollView {...feed}>
          <View style={styles.together}>{practice}</View>
          {shelves}
        </ScrollView>
      )}
      <FloatingDictionaryButton onPress={screenDelegate.goDic} />
    </Screen>
  );
});

const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: "row" },
  // A third of a lying phone is too narrow for the count and its button.
  left: { flex: 1, minWidth: 360 },
  right: { flex: 2 },
  practice: { paddingLeft: 32, paddingTop: 8, paddingBottom: 32, gap: 16 },
  shelves: { paddingTop: 8, paddingBottom: 32, gap: 28 },
  together: { gap: 14 },
});

export const MyLibraryScreenContainer = defineScreen({
  name: ScreenName.MY_LIBRARY_SCREEN,
  kind: "tab",
  topBarID: "THEME_TOP_BAR",
  topBar: (screen) => createLearnerTopBar(screen),
  factory: MyLibraryScreenFactory,
  model: ({ rootStore }) => new ObservableMyLibraryScreen(rootStore),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: MyLibraryScreen,
  onMount: (screen) => screen.screenDelegate.start(screen),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
});
