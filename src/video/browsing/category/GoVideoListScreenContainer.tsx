/*
 * Defines the screen that lists a category's videos, and wires up its parts. A model is made for
 * the component id, and its two lists each get a GoVideoDelegate, one for the videos and one for
 * the watched data. Mounting starts the loading, and view then draws from the model: the filter in
 * the header, the videos as films below it. Taps on the filter and the films go back to the screen
 * delegate.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { createVideoListStyles } from "../../views/createVideoListStyles";
import { VideoGrid } from "../../views/VideoGrid";
import { browsingStrings } from "../browsingStrings";
import { FilterCategory } from "../filter/FilterCategory";
import { FilterLayout } from "../filter/FilterLayout";
import { Film } from "../items/Film";
import { GoVideoDelegate } from "../lists/GoVideoDelegate";
import "./GoVideoListParams";
import { GoVideoListScreenDelegate } from "./GoVideoListScreenDelegate";
import { ObservableGoVideoListScreen } from "./ObservableGoVideoListScreen";

export const GoVideoListScreenContainer = defineScreen({
  name: ScreenName.GO_VIDEO_LIST_SCREEN,
  styles: createVideoListStyles(ScreenName.GO_VIDEO_LIST_SCREEN, "GO_VIDEO_LIST_SCREEN_TOP_BAR"),
  // Has to exist before the delegate, which takes it as observableScreen and reaches into its
  // lists.
  model: ({ componentId }) => new ObservableGoVideoListScreen(componentId),
  // Both GoVideoDelegates use the same event bus and set store and differ only in the list they
  // work on, so swapping them would mix up videos and watched data.
  delegate: ({ props, passedProps, eventBus, observer, navigatorDelegate, observableScreen }) =>
    new GoVideoListScreenDelegate(
      observableScreen,
      passedProps,
      observer,
      navigatorDelegate,
      new GoVideoDelegate(eventBus, props.rootStore.setStore, observableScreen.videoList),
      new GoVideoDelegate(eventBus, props.rootStore.setStore, observableScreen.watchedVideos),
    ),
  topBar: ({ passedProps, navigatorDelegate }) =>
    new ObservableTitleTopBar(
      passedProps.displayName,
      createBackButton(() => navigatorDelegate.dismissScreen()),
    ),
  // The first fetch begins here, so the view has to cope with a list that has no items yet.
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  // The theme is handed down as a prop to the grid, the filter, the empty state and the films; a
  // themed part added here needs it too.
  view: ({ themeStore, observableScreen, screenDelegate }) => {
    const { theme } = themeStore;
    // Two lists meet in the grid: shownVideos supplies what is drawn, and watchedVideos only tells
    // each film how far it has been viewed.
    const { screenLayout, videoList, shownVideos, watchedVideos, filter, isFilterOpen, totals } =
      observableScreen;
    // Paging works on the full list, not on shownVideos, because the viewing status is applied to
    // pages that have already been loaded.
    const { fetchState, isOutdated, getKey, fetchMore, retry } = videoList;
    // Tells a category without videos from a filter that matches none, so that the user knows
    // whether changing the filter can help.
    const emptyText = filter.isEmpty ? browsingStrings.noVideosHere : browsingStrings.noneFound;
    return (
      <Screen
        testID="GO_VIDEO_LIST_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: getPalette(theme).page }}
      >
        <VideoGrid
          theme={theme}
          screenLayout={screenLayout}
          columns={screenLayout.width >= 768 ? 4 : 2}
          list={{ items: shownVideos, fetchState, isOutdated, getKey, fetchMore, retry }}
          header={
            <View>
              <FilterLayout
                theme={theme}
                filter={filter}
                isOpen={isFilterOpen}
                goToFilterTab={screenDelegate.toggleFilter}
              />
              {isFilterOpen ? (
                <FilterCategory theme={theme} filter={filter} totals={totals} offersStatus />
              ) : null}
            </View>
          }
          empty={<StateView testID="NO_RESULTS" theme={theme} kind="empty" text={emptyText} />}
          renderItem={(video) => (
            <View style={styles.film}>
              <Film
                theme={theme}
                video={video}
                width="100%"
                viewing={watchedVideos.videoInfoList}
                onPress={screenDelegate.openVideo}
              />
            </View>
          )}
        />
      </Screen>
    );
  },
});

const styles = StyleSheet.create({ film: { paddingBottom: 16 } });
