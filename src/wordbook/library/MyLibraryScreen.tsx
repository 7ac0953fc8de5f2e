import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { RefreshControl, ScrollView, StyleSheet, View } from "react-native";
import { getListMargin, isWide } from "@/core/theme/measures";
import { lifecycle } from "@/platform/lifecycle";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { FloatingDictionaryButton } from "@/ui-framework/controls/FloatingDictionaryButton";
import { paint } from "@/ui-framework/styles/paint";
import { Carousel } from "./Carousel";
import { ItemChat } from "./ItemChat";
import { LibraryShelves } from "./LibraryShelves";
import type { MyLibraryScreenDelegate } from "./MyLibraryScreenDelegate";
import type { MyLibraryScreenFactory } from "./MyLibraryScreenFactory";
import type { ObservableMyLibraryScreen } from "./ObservableMyLibraryScreen";
import { WordBookItem } from "./WordBookItem";

type Props = OpenScreen<object, ObservableMyLibraryScreen, MyLibraryScreenDelegate, MyLibraryScreenFactory>;

/** From here the practice card has room for a large picture above its button. */
const TALL_HEIGHT = 640;

/** The learner's own material: on wide screens what to practise on the left, all the rest beside it. */
export const MyLibraryScreen = observer(function MyLibraryScreen(props: Props) {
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
