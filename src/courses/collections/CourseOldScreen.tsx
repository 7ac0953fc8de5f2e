/*
 * Puts the collections screen together: a bar at the top and three pages side by side, for all
 * collections, the featured ones and the filter. The model's tab decides which page is open, and
 * swipes, tab names and the filter buttons all change it through goToPage. A choice in the filter
 * goes to setSearchParam, which fetches the first page's list anew. That page reads the model's
 * paged list, while the featured one takes its collections from the category store.
 */
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { levels } from "@/core/tables/levels";
import { getListMargin } from "@/core/theme/measures";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { ItemCourseInHomePage } from "@/video/browsing/items/ItemCourseInHomePage";
import { VideoGrid } from "@/video/views/VideoGrid";
import { courseStrings } from "../courseStrings";
import { CollectionTab, CourseOldScreenDelegate, ObservableCourseOldScreen } from "./CourseOldScreenDelegate";
import { Filter } from "./Filter";
import { SwipePages } from "./SwipePages";
import { TabBar } from "./TabBar";

/** All collections of videos, those that are worth a look, and a filter. */
export const CourseOldScreenContainer = defineScreen({
  name: ScreenName.COURSE_OLD_SCREEN,
  model: () => new ObservableCourseOldScreen(),
  // The delegate takes the whole open screen and draws the event bus, the stores, the navigator
  // and the model from it.
  delegate: (screen) => new CourseOldScreenDelegate(screen),
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  // Kept apart from the mount step because what counts as watched can change while a collection is
  // open on top. The lists themselves are not fetched again here.
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  view: ({ observableScreen, screenDelegate, navigatorDelegate, rootStore }) => {
    const { categoryStore } = rootStore;
    // numberFilters only sets the look of the filter button: one level and two topics make 3, so
    // it is tinted, and with nothing chosen it is plain.
    const { screenLayout, tab, options, numberFilters, courseList } = observableScreen;
    const { page, accentText, note } = usePalette();
    const margin = getListMargin(screenLayout.width);
    // Shared by both grids so that their cards and empty state stay alike; each adds its own key,
    // test id and list.
    const grid = {
      screenLayout,
      renderItem: (course: ObservableGoCourse) => (
        <ItemCourseInHomePage
          course={course}
          viewing={observableScreen.watchedVideos.videoInfoList}
          style={styles.card}
          onPress={screenDelegate.openCollection}
        />
      ),
      empty: (
        <StateView
          kind="empty"
          text={courseStrings.noCollections}
          actionText={courseStrings.filterCollections}
          onAction={() => screenDelegate.goToPage(CollectionTab.FILTER)}
        />
      ),
    };
    // The tab is used as a position, so pages and tab names must keep the order of CollectionTab.
    // The filter's tab has no text, as the icon button at the end of the bar leads there.
    return (
      <Screen
        testID="COURSE_OLD_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <ScreenBar
          title={strings.VideoCollections}
          left={<BackButton onPress={() => navigatorDelegate.dismissScreen()} />}
        />
        <SwipePages
          index={tab}
          onIndexChange={screenDelegate.goToPage}
          renderTabBar={(pages) => (
            <TabBar
              {...pages}
              tabs={[courseStrings.all, courseStrings.showFeatured, ""]}
              underlineColor={accentText}
              activeTextColor={accentText}
              inactiveTextColor={note}
              lastButton={
                <IconButton
                  testID="FILTER_BTN"
                  icon="filter"
                  kind={numberFilters > 0 ? "tinted" : "plain"}
                  label={courseStrings.filterCollections}
                  onPress={() => screenDelegate.goToPage(CollectionTab.FILTER)}
                />
              }
            />
          )}
          pages={[
            <VideoGrid {...grid} key="all" testID="COLLECTION_LIST" list={courseList} />,
            <VideoGrid
              {...grid}
              key="featured"
              testID="FEATURED_LIST"
              list={{
                items: categoryStore.featureCourse && categoryStore.featureCourseList,
                fetchState: screenDelegate.featured.fetchState.get(),
                getKey: courseList.getKey,
                // The featured collections have no PagedList of their own, so this object is
                // pieced together from the store, a fetch state and the first list's getKey. A
                // retry repeats the featured fetch alone.
                retry: () => void screenDelegate.featured.fetchFeature(),
              }}
            />,
            <Filter
              key="filter"
              margin={margin}
              levels={levels}
              categories={categoryStore.categoryList}
              options={options}
              setSearchParam={screenDelegate.setSearchParam}
              goToSearchTab={screenDelegate.goToSearchTab}
            />,
          ]}
        />
      </Screen>
    );
  },
});

const styles = StyleSheet.create({ card: { minHeight: 176, marginBottom: 16 } });
