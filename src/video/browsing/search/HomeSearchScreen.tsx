/*
 * Draws the search screen and ties its delegate to the life of the screen. The search bar reports
 * typing, submitting and the filter button to the delegate, which changes the observable model and
 * the video list, and the view draws again from those. While nothing is asked for, the body is a
 * hint with the filters under it; after that it is the list of results, with the filters in its
 * header when they are opened.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { getListMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../browsingStrings";
import { catsSortByAlphaName } from "../categories/catsSortByAlphaName";
import { getCategoryName } from "../categories/getCategoryName";
import { FilterCategory } from "../filter/FilterCategory";
import { VideoListView } from "../lists/VideoListView";
import { SearchBar } from "./SearchBar";
import { ObservableHomeSearchScreen, SearchScreenDelegate } from "./SearchScreenDelegate";

/** Finds a video by words, levels, length and topics. */
export const HomeSearchScreenContainer = defineScreen({
  name: ScreenName.HOME_SEARCH_SCREEN,
  model: () => new ObservableHomeSearchScreen(),
  delegate: (screen) => new SearchScreenDelegate(screen),
  // `start` makes filter changes search, so without it only typing and submitting would.
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  // `stop` cancels a search that still waits for the typing pause, which would otherwise run after
  // the screen is gone.
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  view: ({ passedProps, observableScreen, screenDelegate }) => {
    const { page, text } = usePalette();
    const { screenLayout, filter, videoList, isFilterOpen, isEmpty } = observableScreen;
    const margin = getListMargin(screenLayout.width);
    // Ordered once here, for the filter and for looking up the names on the chips.
    const categories = catsSortByAlphaName(passedProps.categories);
    // Built once and placed in one of two spots: under the hint while the search is empty, or in
    // the list header while `isFilterOpen`. The filter button is left out in the first case, as
    // the filters are in view anyway.
    const filters = (
      <FilterCategory
        filter={filter}
        categories={categories}
        onAllCategories={screenDelegate.openAllCategories}
      />
    );
    // The topic chips appear from two counted topics on, since a single one leaves nothing to
    // switch between. A topic named Nature with a total of 12 reads "Nature (12)", and pressing it
    // lists the hits of that topic.
    return (
      <Screen
        testID="HOME_SEARCH_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <SearchBar
          margin={margin}
          label={browsingStrings.searchVideos}
          value={observableScreen.text}
          isFilterOn={isFilterOpen}
          onFilter={isEmpty ? undefined : screenDelegate.toggleFilter}
          onChangeText={screenDelegate.onChangeText}
          onSearch={screenDelegate.restart}
          onCancel={screenDelegate.goBack}
        />
        {isEmpty ? (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[styles.start, { paddingHorizontal: margin }]}
          >
            <DefaultText kind="title" role="heading" style={{ color: text }}>
              {browsingStrings.searchHint}
            </DefaultText>
            {filters}
          </ScrollView>
        ) : (
          <VideoListView
            screenLayout={screenLayout}
            state={videoList}
            header={
              <View>
                {isFilterOpen ? filters : null}
                {videoList.categoriesFilterLayout.length > 1 ? (
                  <View style={styles.chips}>
                    {videoList.categoriesFilterLayout.map(({ catId, total }) => (
                      <Chip
                        key={catId}
                        text={`${getCategoryName(categories.find(({ id }) => id === catId))} (${total})`}
                        isSelected={catId === videoList.catId}
                        onPress={() => screenDelegate.searchMovieByEachCategory(catId)}
                      />
                    ))}
                  </View>
                ) : null}
              </View>
            }
            emptyText={browsingStrings.noneFound}
            openPopup={screenDelegate.openPopup}
          />
        )}
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  start: { gap: 20, paddingTop: 8, paddingBottom: 32 },
  chips: { flexDirection: "row", flexWrap: "wrap", gap: 8, paddingBottom: 8 },
});
