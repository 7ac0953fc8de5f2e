import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import { link } from "@/core/media/link";
import { strings } from "@/core/strings/strings";
import type { ObservableNews } from "@/state/content/ObservableNews";
import { dataTopics } from "@/state/news/dataTopics";
import { SectionHeader } from "@/ui-framework/controls/SectionHeader";
import { browsingStrings } from "../browsingStrings";
import { CoverCard } from "../items/CoverCard";
import { ItemVideoHorizontal } from "../items/ItemVideoHorizontal";
import { PictureTile } from "../items/PictureTile";
import { Shelf } from "../items/Shelf";
import { describeNews } from "./describeNews";
import type { ExploreFeedProps } from "./ExploreFeed";
import { ReadingTools } from "./ReadingTools";
import { SiteItem } from "./SiteItem";
import { WordStoreCard } from "./WordStoreCard";

/** How many articles stand above the other ways to read, with a large picture. */
export const FIRST_NEWS = 2;

const SITES = 10;

export const ExploreHeader = observer(function ExploreHeader(props: ExploreFeedProps) {
  const { theme, screenLayout, margin, rootStore, feed, screenDelegate } = props;
  const { newsListState, suggestListState, videoRecommendState } = feed;
  const { savedFavoriteSite, readerHistory } = rootStore.setStore.currentSet ?? {};
  const sites = savedFavoriteSite ?? baseConstants.favoriteSiteDefault;
  const pages = (readerHistory ?? []).filter(({ isClipboard }) => !isClipboard).reverse();
  const videos = [...(videoRecommendState.videoList?.values() ?? [])];
  const latest = newsListState.newsListArray;
  const cover = (news: ObservableNews) => (
    <CoverCard
      key={news._id}
      testID={`NEWS_${news._id}`}
      image={news.urlToImage}
      title={news.title}
      difficulty={0}
      note={describeNews(news)}
      style={[styles.cover, screenLayout.width >= 768 ? styles.half : undefined]}
      onPress={() => screenDelegate.goToReaderSearch(news)}
    />
  );
  return (
    <View>
      <ReadingTools
        theme={theme}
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
          {
            testID: "SCAN_BTN",
            icon: "camera",
            text: browsingStrings.scan,
            onPress: screenDelegate.navigateToScan,
          },
        ]}
      />
      {latest.length > 0 ? (
        <View style={styles.section}>
          <SectionHeader theme={theme} title={strings.Latest_news} />
          <View style={styles.covers}>{latest.slice(0, FIRST_NEWS).map(cover)}</View>
        </View>
      ) : null}
      {suggestListState.newsListArray.length > 0 ? (
        <View style={styles.section}>
          <SectionHeader theme={theme} title={browsingStrings.recommendedNews} />
          <View style={styles.covers}>{suggestListState.newsListArray.map(cover)}</View>
        </View>
      ) : null}
      <Shelf
        theme={theme}
        margin={margin}
        title={browsingStrings.popularTopics}
        onAction={screenDelegate.goToTopics}
      >
        {dataTopics.map((topic) => (
          <PictureTile
            key={topic.id}
            testID={`TOPIC_${topic.alias}`}
            title={topic.title}
            image={topic.image}
            onPress={() => screenDelegate.goToTopic(topic)}
          />
        ))}
      </Shelf>
      {pages.length > 0 ? (
        <Shelf theme={theme} margin={margin} title={browsingStrings.yourHistory}>
          {pages.slice(0, SITES).map((page) => (
            <PictureTile
              key={page.id}
              title={page.title ?? page.url ?? ""}
              image={{ uri: link(page.image) }}
              onPress={() => screenDelegate.goToSearchFavoriteSite(page)}
            />
          ))}
        </Shelf>
      ) : null}
      <Shelf
        theme={theme}
        margin={margin}
        title={strings.suggestedWeb}
        onAction={screenDelegate.navigateToFavoriteSiteScreen}
      >
        {sites.slice(0, SITES).map((site) => (
          <SiteItem
            key={site.url}
            theme={theme}
            title={site.title}
            image={site.image}
            onPress={() => screenDelegate.goToSearchFavoriteSite(site)}
          />
        ))}
      </Shelf>
      {videos.length > 0 ? (
        <Shelf
          theme={theme}
          margin={margin}
          title={strings.YouTube_videos}
          onAction={screenDelegate.navigateToVideoRecommendScreen}
        >
          {videos.map((video) => (
            <ItemVideoHorizontal
              key={video.videoId}
              theme={theme}
              image={video.image}
              title={video.title}
              timestamp={video.timestamp}
              onClick={() => screenDelegate.recommendDelegate.navigateToVideoInfoScreen(video)}
            />
          ))}
        </Shelf>
      ) : null}
      <WordStoreCard theme={theme} onPress={screenDelegate.goToLibraryScreen} />
      {latest.length > FIRST_NEWS ? <SectionHeader theme={theme} title={browsingStrings.moreToRead} /> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { gap: 12, paddingBottom: 24 },
  covers: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  cover: { width: "100%", aspectRatio: 16 / 9 },
  half: { width: "49%" },
});
