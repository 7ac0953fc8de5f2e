/*
 * Holds the state of the video feed and derives from it the ordered entries to draw.
 * HomeScreenDelegate and its list delegates fill the state, and listVideoScroll is computed again
 * when the categories or random clips it reads change. The _id of an entry tells its kind, and so
 * whether it carries a video or category.
 */
import { computed, observable, observableRef } from "mobx";
import type { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { ObservableGoVideoListState } from "@/state/video/ObservableGoVideoListState";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import {
  type ObservableGoVideoByCategory,
  ObservableGoVideoByCategoryListState,
} from "../lists/ObservableGoVideoByCategory";

export type FeedEntry =
  | { _id: "highLight" | "youtubeConnect" | "courseInHome1" | "recentlyWatched" | "videoRecentlyAdded" }
  | { _id: "category"; video: ObservableGoVideoByCategory }
  /** A clip to stumble upon; none where the catalogue has too few. */
  | { _id: "videoList"; video: ObservableGoVideo | undefined }
  | { _id: "courseInHome2" | "nothingFits" }
  | { _id: "clip"; video: ObservableGoVideo };

/** What the video feed of the Material tab shows. */
export class ObservableHomeFeed {
  readonly highLightVideos = new ObservableGoVideoListState();
  readonly recentlyAddedVideos = new ObservableGoVideoListState();
  /**
   * The map is shallow: MobX notices keys that are added, replaced or removed, but does not turn
   * the stored sets into observables.
   */
  readonly watchedVideos = new ObservableGoVideoListState(
    observable.map<string, ObservableVideoSet>(undefined, { deep: false }),
  );
  readonly videoByCategory = new ObservableGoVideoByCategoryListState();
  /**
   * Only a new array is noticed, so clips are replaced as a whole and not pushed.
   */
  @observableRef accessor randomClips: readonly ObservableGoVideo[] = [];
  /**
   * firstGet sets this to 1, and from then on preload does nothing.
   */
  @observable accessor screenAppearedTimes = 0;

  /** The rows from top to bottom. */
  @computed get listVideoScroll(): FeedEntry[] {
    const { videoList, videoListArray, clipArray } = this.videoByCategory;
    const base: FeedEntry[] = [
      { _id: "highLight" },
      { _id: "youtubeConnect" },
      { _id: "courseInHome1" },
      { _id: "recentlyWatched" },
    ];
    // Until the categories have come the feed has five entries. This keeps nothingFits for a
    // result that has loaded without a matching category.
    if (!videoList) return [...base, { _id: "videoRecentlyAdded" }];
    // An index past the end gives undefined: with three clips, random(3) is an entry without a
    // video. The calls below come in pairs, so that toRows can join each pair when there are two
    // columns.
    const random = (index: number): FeedEntry => ({ _id: "videoList", video: this.randomClips[index] });
    return [
      ...base,
      ...(videoListArray.length > 0
        ? videoListArray.map((video): FeedEntry => ({ _id: "category", video }))
        : [{ _id: "nothingFits" } as const]),
      { _id: "videoRecentlyAdded" },
      random(0),
      random(1),
      { _id: "courseInHome2" },
      random(2),
      random(3),
      ...clipArray.map((video): FeedEntry => ({ _id: "clip", video })),
    ];
  }
}
