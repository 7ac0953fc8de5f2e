/*
 * Builds what stands above the articles on the explore page: tools, reading history, topics, news,
 * sites and videos. It loads nothing itself. The feed's list states supply the contents, the
 * current set adds history and saved sites, and presses go to the explore delegate. History,
 * suggestions and topic blocks vanish when they are empty, while the video shelves are given a
 * state and an empty text to show instead. As an observer it follows each of these sources as they
 * arrive on their own.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import { strings } from "@/core/strings/strings";
import { getListMargin } from "@/core/theme/measures";
import type { ObservableNews } from "@/state/content/ObservableNews";
import { SectionHeader } from "@/ui-framework/controls/SectionHeader";
import { SHELF_LIMIT } from "@/ui-framework/lists/shelfLimit";
import { recommendStrings } from "../../recommend/recommendStrings";
import { browsingStrings } from "../browsingStrings";
import { CoverCard } from "../items/CoverCard";
import { Film } from "../items/Film";
import { ItemCategoryInHomePage } from "../items/ItemCategoryInHomePage";
import { ItemVideoHorizontal } from "../items/ItemVideoHorizontal";
import { Shelf } from "../items/Shelf";
import type { MaterialProps } from "../material/MaterialScreenDelegate";
import type { TopicBlock } from "./arrangeNews";
import { describeNews } from "./describeNews";
import { getReadingHistory } from "./getReadingHistory";
import { ItemHome } from "./ItemHome";
import { ItemReader } from "./ItemReader";
import { ItemRecently } from "./ItemRecently";
import { LatestNews } from "./LatestNews";
import { VideosHorizontal } from "./VideosHorizontal";
import { WordStoreCard } from "./WordStoreCard";

/** Of sites, and of what was read. */
const MOST = 10;

interface Props extends MaterialProps {
  /**
   * Only the difference between one and more matters here: it sets the width of the suggestions
   * and topic blocks, and is passed on to the latest news.
   */
  columns: number;
  /**
   * Each block pairs a topic with a single article, drawn as a cover under the topic's title. The
   * topic's id serves as key, so a topic may occur only once.
   */
  blocks: readonly TopicBlock[];
  /** Articles follow below. */
  hasMore: boolean;
}

/** All that stands above the long list of articles. */
export const ExploreHeader = observer(function ExploreHeader(props: Props) {
  // Columns and blocks are worked out by the caller, so the header and the list below it can agree
  // on them.
  const { columns, blocks, hasMore, observableScreen, rootStore } = props;
  // The scan and PDF handlers are taken off the delegate and passed on as bare functions, as are
  // many of the explore delegate's methods below. They must therefore work without a receiver;
  // turning one into an ordinary method that uses this would break its button.
  const { explore: screenDelegate, onClickScan, showUploadPDF } = props.screenDelegate;
  const { explore: feed, screenLayout } = observableScreen;
  // These states load independently, so one shelf can be waiting or failed while its neighbours
  // are already filled.
  const { latestListState, suggestListState, newsListState, videoRecommendState, videoListState } = feed;
  const { currentSet } = rootStore.setStore;
  // The defaults stand in only when nothing has been saved. A learner who has removed every site
  // has an empty list, which is kept, and sees just the tile for adding one.
  const sites = currentSet?.savedFavoriteSite ?? baseConstants.favoriteSiteDefault;
  // Cut before the entries are drawn, so each one shown costs a search through the articles and
  // the rest cost nothing.
  const history = getReadingHistory(currentSet).slice(0, MOST);
  // Joined so that a history entry can be matched by its url to an article already loaded. The
  // first match wins, in the order latest, suggested, all news; an entry without a match gets
  // undefined and has to make do with its own data.
  const articles = [latestListState, suggestListState, newsListState].flatMap((list) => list.newsListArray);
  // Spread into each shelf, so that their edges line up at any screen width.
  const shelf = { margin: getListMargin(screenLayout.width) };
  // Two columns of 49% leave 2% of the width, which space-between turns into the gap. At 50% there
  // would be no gap, and any extra margin would push the second column onto a new line.
  const column = { width: columns > 1 ? "49%" : "100%" } as const;
  // Shared by the suggestions and the topic blocks, so both open articles in the same way. It
  // fills the width of its parent, which therefore has to set the column. The key belongs on that
  // parent too, as this returns a single card.
  const cover = (news: ObservableNews) => (
    <CoverCard
      testID={`NEWS_${news._id}`}
      image={news.urlToImage}
      title={news.title}
      difficulty={0}
      note={describeNews(news)}
      style={styles.cover}
      onPress={() => screenDelegate.goToReaderSearch(news)}
    />
  );
  // Only an explicit false counts as offline for the latest news; a connection state not yet known
  // does not. The sites shelf holds up to 11 tiles, the one for adding and then at most 10 sites.
  // Recommended videos are spread out of a map into an array, and a map not there yet gives an
  // empty shelf whose state tells why.
  return (
    <View>
      <ItemHome
        tools={[
          {
            testID: "DICTIONARY_BTN",
            icon: "book-open",
            text: strings.Dictionary,
            onPress: screenDelegate.navigateToTransReaderScreen,
          },
          {
            testID: "CLIPBOARD_BTN",
            icon: "clipboard",
            text: strings.Clipboard,
            onPress: screenDelegate.navigateToClipboard,
          },
          { testID: "PDF_BTN", icon: "file-text", text: browsingStrings.pdf, onPress: showUploadPDF },
          { testID: "SCAN_BTN", icon: "camera", text: browsingStrings.scan, onPress: onClickScan },
        ]}
      />
      {history.length > 0 ? (
        <Shelf {...shelf} testID="READING_HISTORY" title={browsingStrings.yourHistory}>
          {history.map((entry) => (
            <ItemRecently
              key={entry.id}
              entry={entry}
              news={articles.find(({ url }) => url === entry.url)}
              onPress={screenDelegate.openHistoryEntry}
            />
          ))}
        </Shelf>
      ) : null}
      <Shelf
        {...shelf}
        testID="TOPIC_LIST"
        title={browsingStrings.popularTopics}
        actionText={browsingStrings.chooseTopics}
        onAction={screenDelegate.chooseTopics}
      >
        {screenDelegate.sortedTopics.map((topic) => (
          <ItemCategoryInHomePage
            key={topic.id}
            testID={`TOPIC_${topic.alias}`}
            title={topic.title}
            image={topic.image}
            onPress={() => screenDelegate.goToTopic(topic)}
          />
        ))}
      </Shelf>
      <LatestNews
        columns={columns}
        list={latestListState}
        isOffline={rootStore.networkStore.isConnected === false}
        onPress={screenDelegate.goToReaderSearch}
        onRetry={screenDelegate.refresh}
      />
      {suggestListState.newsListArray.length > 0 ? (
        <View style={styles.section}>
          <SectionHeader title={browsingStrings.recommendedNews} />
          <View style={[styles.columns, styles.covers]}>
            {suggestListState.newsListArray.map((news) => (
              <View key={news._id} style={column}>
                {cover(news)}
              </View>
            ))}
          </View>
        </View>
      ) : null}
      <View style={styles.columns}>
        {blocks.map(({ topic, news }) => (
          <View key={topic.id} testID={`TOPIC_NEWS_${topic.alias}`} style={[styles.section, column]}>
            <SectionHeader title={topic.title} onAction={screenDelegate.goToTopics} />
            {cover(news)}
          </View>
        ))}
      </View>
      <Shelf
        {...shelf}
        testID="SITE_LIST"
        title={strings.suggestedWeb}
        onAction={screenDelegate.navigateToFavoriteSiteScreen}
      >
        <ItemReader
          testID="ADD_FAVORITE_SITE_BTN"
          icon="plus"
          title={strings.add}
          onPress={screenDelegate.navigateToFavoriteSiteScreen}
        />
        {sites.slice(0, MOST).map((site) => (
          <ItemReader
            key={site.url}
            title={site.title}
            image={site.image}
            alias={site.alias}
            onPress={() => screenDelegate.goToSearchFavoriteSite(site)}
          />
        ))}
      </Shelf>
      <VideosHorizontal
        {...shelf}
        testID="RECOMMENDED_LIST"
        title={strings.YouTube_videos}
        state={videoRecommendState.searchState.get()}
        empty={{ text: recommendStrings.noneRecommended, onAction: screenDelegate.recommendVideos }}
        onRetry={screenDelegate.recommendVideos}
        onPressSeeAll={screenDelegate.navigateToVideoRecommendScreen}
      >
        {[...(videoRecommendState.videoList?.values() ?? [])].map((video) => (
          <ItemVideoHorizontal
            key={video.videoId}
            image={video.image}
            title={video.title}
            duration={video.timestamp}
            onClick={() => screenDelegate.recommendDelegate.navigateToVideoInfoScreen(video)}
          />
        ))}
      </VideosHorizontal>
      <VideosHorizontal
        {...shelf}
        testID="RECENT_LIST"
        title={strings.VideoMyRecently}
        state={videoListState.fetchState}
        isLocal
        empty={{
          text: browsingStrings.noneWatched,
          actionText: browsingStrings.findVideo,
          onAction: screenDelegate.navigateToVideoRecommendScreen,
        }}
        onRetry={videoListState.retry}
        onPressSeeAll={screenDelegate.navigateToVideoRecentlyScreen}
      >
        {(videoListState.items ?? []).slice(0, SHELF_LIMIT).map((video) => (
          <Film
            key={video._id}
            video={video}
            viewing={videoListState.videoInfoList}
            onPress={screenDelegate.navigateToVideoInfoScreen}
          />
        ))}
      </VideosHorizontal>
      <WordStoreCard onPress={screenDelegate.goToLibraryScreen} />
      {hasMore ? <SectionHeader title={browsingStrings.moreToRead} /> : null}
    </View>
  );
});

/**
 * The cover's height follows from its width, so a column 320 wide gives 180 and the layout does
 * not jump when the image arrives. In columns, wrapping is what lets the 49% and 100% widths share
 * one style.
 */
const styles = StyleSheet.create({
  section: { gap: 12, paddingBottom: 24 },
  columns: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between" },
  covers: { rowGap: 12 },
  cover: { width: "100%", aspectRatio: 16 / 9 },
});
