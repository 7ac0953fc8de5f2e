import { observer } from "mobx-react-lite";
import { GoVideoListType } from "@/core/enums/GoVideoListType";
import { strings } from "@/core/strings/strings";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { browsingStrings } from "../browsingStrings";
import { getNameCat } from "../categories/getNameCat";
import { FilmsCategory } from "../items/FilmsCategory";
import { ClipRow } from "./ClipRow";
import { CourseInHome } from "./CourseInHome";
import { HighLight } from "./HighLight";
import type { HomeFeedProps } from "./HomeFeed";
import type { FeedEntry } from "./ObservableHomeFeed";
import { YoutubeCat } from "./YoutubeCat";

/** How many collections stand at the top; the others come further down. */
const FIRST_COLLECTIONS = 6;

const toList = (videos: ReadonlyMap<string, ObservableGoVideo> | null) => [...(videos?.values() ?? [])];

interface Props extends HomeFeedProps {
  /** One entry, or clips side by side. */
  entries: readonly FeedEntry[];
  /** How many clips find room side by side. */
  columns: number;
}

export const FeedRow = observer(function FeedRow({ entries, columns, ...props }: Props) {
  const { theme, screenLayout, margin, isAppeared, rootStore, feed, screenDelegate } = props;
  const { highLightVideos, watchedVideos, recentlyAddedVideos, videoByCategory } = feed;
  const films = { theme, margin, viewing: watchedVideos.videoInfoList, openPopup: screenDelegate.openVideo };
  const { featureCourseList } = rootStore.categoryStore;
  const [entry] = entries;
  switch (entry?._id) {
    case "highLight":
      return (
        <HighLight
          theme={theme}
          width={screenLayout.width}
          margin={margin}
          highLights={highLightVideos.videoList && toList(highLightVideos.videoList)}
          isMoving={isAppeared}
          openPopup={screenDelegate.openVideo}
        />
      );
    case "youtubeConnect":
      return <YoutubeCat theme={theme} openPopup={screenDelegate.searchYoutube} />;
    case "courseInHome1":
    case "courseInHome2":
      return (
        <CourseInHome
          theme={theme}
          margin={margin}
          courseList={
            entry._id === "courseInHome1"
              ? featureCourseList.slice(0, FIRST_COLLECTIONS)
              : featureCourseList.slice(FIRST_COLLECTIONS)
          }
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
          list={toList(watchedVideos.videoList)}
          seeAll={() => screenDelegate.openList(GoVideoListType.WATCHED, strings.RecentlyWatched)}
        />
      );
    case "videoRecentlyAdded":
      return (
        <FilmsCategory
          {...films}
          testID="NEW_LIST"
          displayName={browsingStrings.recentlyAdded}
          list={toList(recentlyAddedVideos.videoList)}
          seeAll={() => screenDelegate.openList(GoVideoListType.RECENTLY, browsingStrings.recentlyAdded)}
        />
      );
    case "category":
      return (
        <FilmsCategory
          {...films}
          testID={`CATEGORY_${entry.video.id}`}
          displayName={getNameCat(entry.video)}
          list={entry.video.list.flatMap(({ _id }) => videoByCategory.clipsCaches?.get(_id) ?? [])}
          seeAll={() => screenDelegate.openCategory(entry.video)}
        />
      );
    default:
      return (
        <ClipRow
          theme={theme}
          entries={entries}
          columns={columns}
          viewing={films.viewing}
          openPopup={films.openPopup}
        />
      );
  }
});
