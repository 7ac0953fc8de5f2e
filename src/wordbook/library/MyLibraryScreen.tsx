/*
 * Defines the library tab and draws it in two parts, practice and shelves. The model holds what is
 * shown and the delegate acts on it, so the view reads the one and passes methods of the other on
 * as handlers. The delegate is started on mount and then told when the tab appears and disappears.
 * Wide screens give each part its own scroll view side by side; otherwise both share one, with
 * practice on top.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { RefreshControl, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { fade } from "@/core/theme/changeColor";
import { corners, getListMargin, isWide } from "@/core/theme/measures";
import { lifecycle } from "@/platform/lifecycle";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { paint } from "@/ui-framework/styles/paint";
import { Carousel } from "./Carousel";
import { FloatingDictionaryButton, useStepAside } from "./FloatingDictionaryButton";
import { LibraryShelves } from "./LibraryShelves";
import { libraryStrings } from "./libraryStrings";
import { MyLibraryScreenDelegate } from "./MyLibraryScreenDelegate";
import { ObservableMyLibraryScreen } from "./ObservableMyLibraryScreen";
import { WordBookItem } from "./WordBookItem";

/** From here the practice card has room for a large picture above its button. */
const TALL_HEIGHT = 640;

/** The learner's own material: on wide screens what to practise on the left, all the rest beside it. */
export const MyLibraryScreenContainer = defineScreen({
  name: ScreenName.MY_LIBRARY_SCREEN,
  kind: "tab",
  topBarID: "THEME_TOP_BAR",
  model: ({ rootStore }) => new ObservableMyLibraryScreen(rootStore),
  delegate: (screen) => new MyLibraryScreenDelegate(screen),
  topBar: (screen) => createLearnerTopBar(screen),
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { screenLayout, categoryListState } = observableScreen;
    const hasColumns = isWide(screenLayout.width);
    const margin = getListMargin(screenLayout.width);
    // Only the scroll view with the shelves reports to `onScroll`, so in two columns the floating
    // button doesn't react to scrolling the practice part.
    const { away, onScroll } = useStepAside();
    const common = { screenLayout, screenDelegate, margin };
    // The carousels read the model themselves, while `LibraryShelves` gets its items from the
    // delegates of the shelves and needs only `common`.
    const books = { ...common, observableScreen };
    // Words become due just by time passing, without an action that could trigger a reload, so the
    // reviews are counted whenever the app comes to the foreground. What `subscribe` returns is
    // handed to React as the clean-up, so it must end the subscription.
    useEffect(
      () =>
        lifecycle.subscribe((state) => {
          if (state === "foreground") screenDelegate.countReviews();
        }),
      [screenDelegate],
    );

    // The card is tall only with both conditions met: two columns at a height of 700 give true,
    // two columns at 600 give false, and a single column gives false at any height, as the shelves
    // have to follow below it.
    const practice = (
      <>
        <WordBookItem
          observableScreen={observableScreen}
          screenDelegate={screenDelegate}
          stores={rootStore}
          isTall={hasColumns && screenLayout.height >= TALL_HEIGHT}
        />
        <ItemChat onPress={screenDelegate.chatAi} />
      </>
    );
    const shelves = (
      <>
        <Carousel {...books} kind="words" />
        <Carousel {...books} kind="clips" />
        <LibraryShelves {...common} shelves={screenDelegate.shelves} />
      </>
    );
    // Both layouts spread these props into the scroll view that holds the shelves, so pulling to
    // refresh works in either. The spinner shows what `isRefreshing` says, so the flag has to be
    // cleared when a refresh ends, also when it fails.
    const feed = {
      onScroll,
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
              <PageScrollView contentContainerStyle={styles.practice}>{practice}</PageScrollView>
            </View>
            <View style={styles.right}>
              <PageScrollView {...feed}>{shelves}</PageScrollView>
            </View>
          </View>
        ) : (
          <PageScrollView {...feed}>
            <View style={styles.together}>{practice}</View>
            {shelves}
          </PageScrollView>
        )}
        <FloatingDictionaryButton away={away} onPress={screenDelegate.goDic} />
      </Screen>
    );
  },
});

/** The way to the AI chat. */
const ItemChat = observer(function ItemChat({ onPress }: { onPress(): void }) {
  // This constant and `styles` stand below the container that uses them. That works because the
  // view runs only when the screen is rendered, after the whole module has been evaluated.
  return (
    <Touchable testID="CHAT_BTN" shrinks style={styles.banner} onPress={onPress}>
      <View style={styles.logo}>
        <Feather name="message-circle" size={18} color={paint.right} />
      </View>
      <DefaultText numberOfLines={1} style={styles.chatText}>
        {strings.Practice_text}
      </DefaultText>
      <View style={styles.label}>
        <DefaultText kind="small" style={styles.labelText}>
          {libraryStrings.newFeature}
        </DefaultText>
      </View>
    </Touchable>
  );
});

/**
 * The columns share the width 1 to 2 until the minimum takes effect: 1200 gives 400 and 800, while
 * 900 would give the left one 300, so it gets 360 and the right one the remaining 540.
 */
const styles = StyleSheet.create({
  columns: { flex: 1, flexDirection: "row" },
  // A third of a lying phone is too narrow for the count and its button.
  left: { flex: 1, minWidth: 360 },
  right: { flex: 2 },
  practice: { paddingLeft: 32, paddingTop: 8, paddingBottom: 32, gap: 16 },
  shelves: { paddingTop: 8, paddingBottom: 32, gap: 28 },
  together: { gap: 14 },
  banner: {
    minHeight: 50,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    borderRadius: corners.full,
    paddingHorizontal: 10,
    backgroundColor: paint.assistant,
  },
  logo: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: paint.white,
  },
  chatText: { flex: 1, fontWeight: "700", color: paint.ink },
  label: {
    borderRadius: corners.full,
    paddingHorizontal: 9,
    paddingVertical: 2,
    backgroundColor: fade(paint.white, 0.5),
  },
  labelText: { fontWeight: "700", color: paint.ink },
});
