/*
 * Shows the video search: a search bar with a filter button, and below it suggestions, results or
 * a hint. The view reads the model and sends each action to the delegate, which changes the model
 * in turn. Ids of hits with subtitles in the learned language are kept apart from the list, so a
 * row can be marked without changing its video.
 */
import { View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { getListMargin } from "@/core/theme/measures";
import { SuggestTextScreen } from "@/dictionary/reader/SuggestTextScreen";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../../browsing/browsingStrings";
import { SearchBar } from "../../browsing/search/SearchBar";
import { videoLinkStrings } from "../../links/videoLinkStrings";
import { VideoGrid } from "../../views/VideoGrid";
import { isNarrowing } from "../filter/SubtitleFilter";
import { HostVideoRow } from "../HostVideoRow";
import { recommendStrings } from "../recommendStrings";
import { ObservableVideoSearchScreen, VideoSearchScreenDelegate } from "./VideoSearchScreenDelegate";

/**
 * Suggestions come first, so typing after a search covers the old results; once the suggestions
 * are emptied, the grid is back without a new search. The hint with the button for pasting a link
 * appears as long as nothing has been searched for.
 */
export const VideoSearchScreenContainer = defineScreen({
  name: ScreenName.VIDEO_SEARCH_SETTING_SCREEN,
  model: () => new ObservableVideoSearchScreen(),
  delegate: (screen) => new VideoSearchScreenDelegate(screen),
  // The filter button is lit by comparing the stored filter with the defaults: langSub "vi" lights
  // it, and clearing the filter turns it off again.
  view: ({ observableScreen, screenDelegate }) => {
    const { page } = usePalette();
    const { screenLayout, searchInput, searchedText, suggestList, videoList } = observableScreen;
    // Read here: the rows are drawn later, where nothing observes them.
    const subtitled = new Set(observableScreen.subtitled);
    // The suggestions are padded by 16 less than this, so a margin of 24 leaves them 8; it should
    // not fall below 16.
    const margin = getListMargin(screenLayout.width);
    return (
      <Screen
        testID="WORD_STORE_SETTING_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <SearchBar
          margin={margin}
          label={recommendStrings.searchHost}
          value={searchInput}
          isFilterOn={isNarrowing(observableScreen.filterParams)}
          filterLabel={recommendStrings.filter}
          onFilter={screenDelegate.openFilter}
          onChangeText={screenDelegate.onChangeText}
          onSearch={screenDelegate.search}
          onCancel={screenDelegate.goBack}
        />
        {suggestList.length > 0 ? (
          <View style={{ flex: 1, paddingHorizontal: margin - 16 }}>
            <SuggestTextScreen dataSuggest={suggestList} onPress={screenDelegate.searchText} />
          </View>
        ) : searchedText ? (
          <VideoGrid
            screenLayout={screenLayout}
            list={videoList}
            empty={<StateView testID="NO_RESULTS" kind="empty" text={browsingStrings.noneFound} />}
            renderItem={(video) => (
              <HostVideoRow
                video={video}
                isSupportLang={subtitled.has(video.videoId)}
                onPress={screenDelegate.openVideo}
              />
            )}
          />
        ) : (
          <StateView
            kind="empty"
            text={recommendStrings.searchHint}
            actionText={videoLinkStrings.pasteLink}
            onAction={screenDelegate.pasteLink}
          />
        )}
      </Screen>
    );
  },
});
