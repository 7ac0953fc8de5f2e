/*
 * Turns one row of the home feed into its view. The kind of the first entry picks the branch; the
 * data comes from the home state and the root store, and presses go to the home delegate. Shelves
 * of films share one component, which hides itself when its list is empty, so a row may render
 * nothing. Lists are shortened on a light connection before they reach a shelf or the carousel.
 * Since the rows are observers, they fill in as the stores they read do.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { isReviewMode } from "@/core/config/remoteSettings";
import { ActivityState } from "@/core/enums/ActivityState";
import { strings } from "@/core/strings/strings";
import { corners, getListMargin } from "@/core/theme/measures";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { SHELF_LIMIT } from "@/ui-framework/lists/shelfLimit";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { browsingStrings } from "../browsingStrings";
import { getCategoryName } from "../categories/getCategoryName";
import { Film } from "../items/Film";
import { Shelf } from "../items/Shelf";
import { GoVideoListType } from "../lists/GoVideoDelegate";
import { type MaterialProps, MaterialTab } from "../material/MaterialScreenDelegate";
import { ClipRow } from "./ClipRow";
import { CourseInHome } from "./CourseInHome";
import { HighLight } from "./HighLight";
import type { FeedEntry } from "./ObservableHomeFeed";

/** On a slow connection: every video of a shelf loads its picture, also those that are out of sight. */
const LIGHT_SHELF = 3;

/**
 * Keeps the order of the map; null, from a list that is not there yet, becomes an empty array.
 */
const toList = (videos: ReadonlyMap<string, ObservableGoVideo> | null) => [...(videos?.values() ?? [])];

interface Props extends MaterialProps {
  /** One entry, or clips side by side. */
  entries: readonly FeedEntry[];
  /** How many clips find room side by side. */
  columns: number;
}

/**
 * Takes entries and columns out and leaves the rest as the props of the surrounding screen, from
 * which the state and the delegate are read.
 */
export const FeedRow = observer(function FeedRow({ entries, columns, ...props }: Props) {
  const { observableScreen, rootStore } = props;
  const { home: screenDelegate } = props.screenDelegate;
  const { home, isAppeared, screenLayout, tabIndex } = observableScreen;
  const { highLightVideos, watchedVideos, recentlyAddedVideos, videoByCategory } = home;
  const margin = getListMargin(screenLayout.width);
  // What the film shelves have in common, spread into each of them; the clips at the end take
  // viewing and openPopup from it as well.
  const films = { margin, viewing: watchedVideos.videoInfoList, openPopup: screenDelegate.openVideo };
  const { featureCourseList } = rootStore.categoryStore;
  // With isLight set, a list of ten becomes its first three; otherwise it passes unchanged and the
  // shelf applies its own limit.
  const shorten = (videos: ObservableGoVideo[]) =>
    screenDelegate.isLight ? videos.slice(0, LIGHT_SHELF) : videos;
  // Only clips come several to a row, so the first entry is enough to tell the kind. It is
  // undefined for an empty row, which then falls to the default branch.
  const [entry] = entries;
  switch (entry?._id) {
    // A changed key mounts the carousel anew, which also resets its page and the note that it was
    // touched. A missing video list stays null instead of becoming an empty array, because null is
    // what makes the carousel show its loading card. It moves only while the screen is in view on
    // the watch tab.
    case "highLight":
      return (
        <HighLight
          // In another order it begins anew: browsers would follow the video that was in view.
          key={[...(highLightVideos.videoList?.keys() ?? [])].join()}
          width={screenLayout.width}
          margin={margin}
          highLights={highLightVideos.videoList && shorten(toList(highLightVideos.videoList))}
          isMoving={isAppeared && tabIndex === MaterialTab.WATCH}
          openPopup={screenDelegate.openVideo}
        />
      );
    case "youtubeConnect":
      return <YoutubeCategory openPopup={screenDelegate.gotoYoutubeConnect} />;
    // Both rows draw on the same featured courses; the second one shuffles them and has a testID
    // of its own. Reading fetchState here makes the row render again when loading ends.
    case "courseInHome1":
    case "courseInHome2":
      return (
        <CourseInHome
          margin={margin}
          testID={entry._id === "courseInHome1" ? "COLLECTION_LIST" : "MORE_COLLECTION_LIST"}
          courseList={featureCourseList}
          isLoading={screenDelegate.courses.fetchState.get() === ActivityState.ACTIVE}
          isRandom={entry._id === "courseInHome2"}
          viewing={watchedVideos.videoInfoList}
          seeAllCourse={screenDelegate.openCollections}
          navigateToDetail={screenDelegate.openCollection}
        />
      );
    case "recentlyWatched":
      return (
        <FilmsCategory
          {...films}
          testID="WATCHED_LIST"
          displayName={strings.RecentlyWatched}
          list={shorten(toList(watchedVideos.videoList))}
          seeAll={() => screenDelegate.openList(GoVideoListType.WATCHED, strings.RecentlyWatched)}
        />
      );
    // The notice belongs to a filter that is set: showAll offers the way out of it. Without a
    // filter the entry renders nothing.
    case "nothingFits":
      return screenDelegate.isFiltered ? (
        <View style={styles.notice}>
          <StateView
            testID="NOTHING_FITS"
            kind="empty"
            isCompact
            text={browsingStrings.nothingFits}
            actionText={browsingStrings.showAll}
            onAction={screenDelegate.showAll}
          />
        </View>
      ) : null;
    case "videoRecentlyAdded":
      return (
        <FilmsCategory
          {...films}
          testID="NEW_LIST"
          displayName={browsingStrings.recentlyAdded}
          list={shorten(toList(recentlyAddedVideos.videoList))}
          seeAll={() => screenDelegate.openList(GoVideoListType.RECENTLY, browsingStrings.recentlyAdded)}
        />
      );
    // The category holds ids, and the videos are looked up in the cache. An id that is not cached
    // adds nothing, and shortening comes after the lookup: of five ids with two missing, a light
    // shelf still shows three films.
    case "category":
      return (
        <FilmsCategory
          {...films}
          testID={`CATEGORY_${entry.video.id}`}
          displayName={getCategoryName(entry.video)}
          list={shorten(entry.video.list.flatMap(({ _id }) => videoByCategory.clipsCaches?.get(_id) ?? []))}
          seeAll={() => screenDelegate.openCategory(entry.video)}
        />
      );
    // Clips end up here, the one kind that uses all entries of the row. For an empty row ClipRow
    // returns null.
    default:
      return (
        <ClipRow entries={entries} columns={columns} viewing={films.viewing} openPopup={films.openPopup} />
      );
  }
});

interface FilmsCategoryProps {
  testID: string;
  margin: number;
  displayName: string;
  list: readonly ObservableGoVideo[];
  /** What the learner has watched. */
  viewing?: ReadonlyMap<string, ObservableVideoSet>;
  openPopup(video: ObservableGoVideo): void;
  seeAll?(): void;
}

/** Videos side by side under their title; nothing where there are none. */
const FilmsCategory = observer(function FilmsCategory(props: FilmsCategoryProps) {
  const { testID, margin, displayName, list, viewing, openPopup, seeAll } = props;
  // Leaves out the whole shelf, title and action included, so that no heading stands above an
  // empty space while a list is loading.
  if (list.length === 0) return null;
  return (
    <Shelf testID={testID} margin={margin} title={displayName} onAction={seeAll}>
      {list.slice(0, SHELF_LIMIT).map((video) => (
        <Film key={video._id} video={video} viewing={viewing} onPress={openPopup} />
      ))}
    </Shelf>
  );
});

/** Leads to the videos of the whole world. */
function YoutubeCategory({ openPopup }: { openPopup(): void }) {
  const { tint, text, error } = usePalette();
  // Has to come after usePalette: React needs the same hooks on each render, so no early return
  // may precede them.
  if (isReviewMode()) return null;
  return (
    <Touchable
      testID="YOUTUBE_BTN"
      shrinks
      style={[styles.bar, { backgroundColor: tint }]}
      onPress={openPopup}
    >
      <DefaultText kind="name" style={{ color: text }}>
        {strings.search_video_in_yt}
      </DefaultText>
      <Feather name="youtube" size={22} color={error} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  notice: { marginBottom: 24 },
  bar: {
    minHeight: 52,
    marginBottom: 24,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    borderRadius: corners.field,
    paddingHorizontal: 16,
  },
});
