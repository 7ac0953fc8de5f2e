/*
 * Loads a collection into the screen's model, keeps the learner's watched marks up to date, and
 * opens videos or the share sheet. What the opener knew is shown at once; the units are requested
 * only if they are missing. Each new course goes through take, which also picks the first unit and
 * asks for the marks. Those arrive separately, so the list can be shown before them. Favourites
 * are left to a delegate working on the same screen.
 */
import { action, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { get } from "@/core/config/remoteSettings";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { toSearchText } from "@/core/text/toSearchText";
import { reportFailure } from "@/core/utils/reportFailure";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { openShare } from "@/ui-framework/utils/openShare";
import { convertVocabularyToVideoSearch } from "../lists/savedVideos";
import { CourseDelegate, toCollection } from "./CourseDelegate";
import { FavoriteCollectionDelegate } from "./FavoriteCollectionDelegate";
import type { ObservableCourseDetailScreen, Unit } from "./ObservableCourseDetailScreen";

/** Letters without their marks, in small, with hyphens for all else. */
const toSlug = (title: string) =>
  toSearchText(title)
    .replace(/[^\p{L}\p{N}]+/gu, "-")
    .replace(/^-|-$/g, "");

/** The address under which others find a collection. */
function generateShareCourseUrl({ courseID, title }: Pick<ObservableGoCourse, "courseID" | "title">): string {
  const { baseUrl, key, course } = get("shareDataCourse");
  // Without an id there is no page to point to, so the bare base address is shared.
  if (!courseID) return baseUrl;
  // A title that leaves no letters or digits makes an empty slug, and the id takes its place so
  // that no path segment is empty. With the slug "red-fox" and the id "c7" the address ends in
  // "/red-fox/c7".
  return [baseUrl, key, course.uri, encodeURIComponent(toSlug(title) || courseID), courseID].join("/");
}

/** Shows a collection of videos, with what the learner has seen of it. */
export class CourseDetailScreenDelegate {
  readonly favoriteDelegate: FavoriteCollectionDelegate;
  private readonly courseDelegate: CourseDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableCourseDetailScreen>) {
    this.favoriteDelegate = new FavoriteCollectionDelegate(screen);
    this.courseDelegate = new CourseDelegate(screen.eventBus);
  }

  /**
   * Serves both mounting and the retry button, so it must bear being run again. An arrow property
   * keeps its receiver when the view passes it on as a bare callback.
   */
  readonly initData = async (): Promise<void> => {
    const { course } = this.screen.observableScreen;
    // Most openers know the units already, which then need no network.
    this.take(course);
    if (!course.courseID) return;
    // Not awaited: the heart may fill in late, and the request for the units should not wait for
    // it.
    void this.favoriteDelegate.loadFavourites();
    if (course.units) return;
    // Set after take, which has just marked the loading as finished.
    this.setState(ActivityState.ACTIVE);
    try {
      const detail = await this.courseDelegate.fetchCoursesDetail(course.courseID);
      // An empty answer means the collection is gone, which the view words differently from a
      // failed request.
      if (detail) this.take(toCollection(detail));
      else this.setState(ActivityState.NOT_FOUND);
    } catch {
      this.setState(ActivityState.ERROR);
    }
  };

  /** The page of a video leads on to those of other units, so any of them may have been watched meanwhile. */
  readonly onAppear = (): Promise<void> => this.loadWatched(this.screen.observableScreen.clips);

  /**
   * Only this unit's marks are fetched, as only its videos are about to be shown.
   */
  readonly onSetUnit = action((unit: Unit): void => {
    this.screen.observableScreen.unit = unit;
    void this.loadWatched(unit.dialogs);
  });

  /** Starts the collection. */
  readonly gotoDetailByStatus = (): void => {
    // The first video of the first unit that has any, whichever unit is on show and whatever has
    // been watched. An empty collection does nothing.
    const [first] = this.screen.observableScreen.clips;
    if (first) this.gotoPlay(first);
  };

  readonly gotoPlay = (clip: VideoRecord): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const { course, clips } = observableScreen;
    // The list passed along spans all units, so the video page can lead from one unit into the
    // next.
    navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(clip),
      moreLikeThis: clips.map(convertToObservableVideoDetail),
      courseId: course.courseID,
      categoryName: course.title,
    });
  };

  readonly share = (): void => {
    const { course } = this.screen.observableScreen;
    void openShare({ title: course.title, url: generateShareCourseUrl(course) });
  };

  /**
   * One action, so observers never see a new course with the unit of the old one. The course must
   * be set before clips is read, because clips is computed from it.
   */
  @action private take(course: ObservableGoCourse): void {
    const { observableScreen } = this.screen;
    observableScreen.course = course;
    observableScreen.unit = course.units?.[0];
    observableScreen.fetchState = ActivityState.INACTIVE;
    void this.loadWatched(observableScreen.clips);
  }

  /** Where the list cannot be read, the marks stay as they are. */
  private async loadWatched(clips: readonly VideoRecord[]): Promise<void> {
    const { eventBus, rootStore } = this.screen;
    const { watched } = rootStore.setStore;
    // Without a list of watched videos, or without clips, there is nothing to ask for.
    if (!watched || clips.length === 0) return;
    const ids = clips.map(({ _id }) => _id);
    const { setId } = watched;
    try {
      this.setViewing(ids, await eventBus.request(ActionType.VIDEO__ALL_VOCABULARY_FETCH, { ids, setId }));
    } catch (failure) {
      reportFailure(failure, "watched videos");
    }
  }

  @action private setViewing(ids: readonly string[], terms: readonly SavedTerm[]): void {
    const { viewing } = this.screen.observableScreen;
    // Clearing the requested ids first removes marks that are no longer stored. If a and b were
    // asked for and only b comes back, a loses its mark, b is replaced, and videos of other units
    // keep theirs.
    for (const id of ids) viewing.delete(id);
    for (const video of terms.map(convertVocabularyToVideoSearch)) viewing.set(video.videoId, video);
  }

  /**
   * Needs its own action because it is also called after an await, where an enclosing action would
   * no longer apply.
   */
  private setState(fetchState: ActivityState): void {
    runInAction(() => {
      this.screen.observableScreen.fetchState = fetchState;
    });
  }
}
