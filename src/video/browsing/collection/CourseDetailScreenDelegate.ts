import { action, runInAction } from "mobx";
import { get } from "@/core/config/remoteSettings";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { openShare } from "@/ui-framework/utils/openShare";
import { convertVocabularyToVideoSearch } from "../lists/convertVocabularyToVideoSearch";
import type { GoVideoDelegate } from "../lists/GoVideoDelegate";
import type { CourseDelegate } from "./CourseDelegate";
import type { FavoriteCollectionDelegate } from "./FavoriteCollectionDelegate";
import type { ObservableCourseDetailScreen, Unit } from "./ObservableCourseDetailScreen";
import { toCollection } from "./toCollection";

/** Letters without their marks, in small, with hyphens for all else. */
const toSlug = (title: string) =>
  title
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .replace(/đ/gi, "d")
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, "-")
    .replace(/^-|-$/g, "");

/** The address under which others find a collection. */
function generateShareCourseUrl({ courseID, title }: Pick<ObservableGoCourse, "courseID" | "title">): string {
  const { baseUrl, key, course } = get("shareDataCourse");
  if (!courseID) return baseUrl;
  return [baseUrl, key, course.uri, encodeURIComponent(toSlug(title) || courseID), courseID].join("/");
}

/** Shows a collection of videos, with what the learner has seen of it. */
export class CourseDetailScreenDelegate {
  constructor(
    private readonly model: ObservableCourseDetailScreen,
    private readonly setStore: Pick<ObservableSetStore, "watched">,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly courseDelegate: CourseDelegate,
    private readonly goVideoDelegate: Pick<GoVideoDelegate, "getVideosByIdsBySetId">,
    readonly favoriteDelegate: FavoriteCollectionDelegate,
  ) {}

  readonly initData = (): void => {
    const { course } = this.model;
    // Most openers know the units already, which then need no network.
    this.take(course);
    if (!course.courseID) return;
    this.favoriteDelegate.loadFavourites();
    if (course.units) return;
    this.setState(ActivityState.ACTIVE);
    this.courseDelegate.fetchCoursesDetail(course.courseID, {
      onSuccess: (detail) => this.take(toCollection(detail)),
      // Without a failure, the service has answered that there is no such collection.
      onFailed: (failure) => this.setState(failure ? ActivityState.ERROR : ActivityState.NOT_FOUND),
    });
  };

  /** The page of a video leads on to those of other units, so any of them may have been watched meanwhile. */
  readonly onAppear = (): void => this.loadWatched(this.model.clips);

  readonly onSetUnit = action((unit: Unit): void => {
    this.model.unit = unit;
    this.loadWatched(unit.dialogs);
  });

  /** Starts the collection. */
  readonly gotoDetailByStatus = (): void => {
    const [first] = this.model.clips;
    if (first) this.gotoPlay(first);
  };

  readonly gotoPlay = (clip: VideoRecord): void => {
    const { course, clips } = this.model;
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(clip),
      moreLikeThis: clips.map(convertToObservableVideoDetail),
      courseId: course.courseID,
      categoryName: course.title,
    });
  };

  readonly share = (): void => {
    const { course } = this.model;
    void openShare({ title: course.title, url: generateShareCourseUrl(course) });
  };

  @action private take(course: ObservableGoCourse): void {
    const { model } = this;
    model.course = course;
    model.unit = course.units?.[0];
    model.fetchState = ActivityState.INACTIVE;
    this.loadWatched(model.clips);
  }

  /** Where the list cannot be read, the marks stay as they are. */
  private loadWatched(clips: readonly VideoRecord[]): void {
    const { watched } = this.setStore;
    if (!watched || clips.length === 0) return;
    const ids = clips.map(({ _id }) => _id);
    this.goVideoDelegate.getVideosByIdsBySetId(ids, watched.setId).then(
      (terms) => this.setViewing(ids, terms),
      (failure) => reportFailure(failure, "watched videos"),
    );
  }

  @action private setViewing(ids: readonly string[], terms: readonly SavedTerm[]): void {
    const { viewing } = this.model;
    for (const id of ids) viewing.delete(id);
    for (const video of terms.map(convertVocabularyToVideoSearch)) viewing.set(video.videoId, video);
  }

  private setState(fetchState: ActivityState): void {
    runInAction(() => {
      this.model.fetchState = fetchState;
    });
  }
}
