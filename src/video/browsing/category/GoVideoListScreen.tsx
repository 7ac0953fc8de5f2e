/*
 * Defines the screen that lists the videos of one category in a grid, with the filter in its
 * header. The model holds the two lists, the filter and the totals; the delegate fills them and
 * handles the taps, and view only reads and draws. The grid gets a mixed list: its items are those
 * left by the viewing status, while paging and fetch state come straight from the full list.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { isWide } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { VideoGrid } from "../../views/VideoGrid";
import { browsingStrings } from "../browsingStrings";
import { FilterCategory } from "../filter/FilterCategory";
import { FilterLayout } from "../filter/FilterLayout";
import { Film } from "../items/Film";
import { GoVideoListScreenDelegate, ObservableGoVideoListScreen } from "./GoVideoListScreenDelegate";

export const GoVideoListScreenContainer = defineScreen({
  name: ScreenName.GO_VIDEO_LIST_SCREEN,
  topBarID: "GO_VIDEO_LIST_SCREEN_TOP_BAR",
  model: () => new ObservableGoVideoListScreen(),
  delegate: (screen) => new GoVideoListScreenDelegate(screen),
  title: ({ passedProps }) => passedProps.displayName,
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  // Kept apart from start, so that the watched data can be loaded again without fetching the
  // videos anew.
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  view: ({ observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    // shownVideos may be null although videoList has items, namely while no loaded video has a
    // chosen status and more pages may follow.
    const { screenLayout, videoList, shownVideos, watchedVideos, filter, isFilterOpen, totals } =
      observableScreen;
    // getKey, fetchMore and retry are moved into a new object below, so they must not rely on
    // being called on videoList.
    const { fetchState, isOutdated, getKey, fetchMore, retry } = videoList;
    // With an empty filter it is the category that has no videos; otherwise the filter has ruled
    // them out.
    const emptyText = filter.isEmpty ? browsingStrings.noVideosHere : browsingStrings.noneFound;
    return (
      <Screen
        testID="GO_VIDEO_LIST_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <VideoGrid
          screenLayout={screenLayout}
          columns={isWide(screenLayout.width) ? 4 : 2}
          list={{ items: shownVideos, fetchState, isOutdated, getKey, fetchMore, retry }}
          header={
            <View>
              <FilterLayout
                filter={filter}
                isOpen={isFilterOpen}
                goToFilterTab={screenDelegate.toggleFilter}
              />
              {isFilterOpen ? <FilterCategory filter={filter} totals={totals} offersStatus /> : null}
            </View>
          }
          empty={<StateView testID="NO_RESULTS" kind="empty" text={emptyText} />}
          renderItem={(video) => (
            <View style={styles.film}>
              <Film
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
