import { runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { CourseDelegate } from "@/state/links/CourseDelegate";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { openShare } from "@/ui-framework/utils/openShare";
import type { GoVideoDelegate } from "../lists/GoVideoDelegate";
import type { FavoriteCollectionDelegate } from "./FavoriteCollectionDelegate";
import { getCollectionLink } from "./getCollectionLink";
import type { ObservableCourseDetailScreen } from "./ObservableCourseDetailScreen";
import { toCollection } from "./toCollection";

/** Shows a collection of videos, with what the learner has seen of it. */
export class CourseDetailScreenDelegate {
  constructor(
    private readonly model: ObservableCourseDetailScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly courseDelegate: CourseDelegate,
    private readonly watchedDelegate: GoVideoDelegate,
    readonly favoriteDelegate: FavoriteCollectionDelegate,
  ) {}

  readonly initData = (): void => {
    this.setState(ActivityState.ACTIVE);
    this.courseDelegate.fetchCoursesDetail(this.model.course.courseID, {
      onSuccess: (course) =>
        runInAction(() => {
          this.model.course = toCollection(course);
          this.model.fetchState = ActivityState.INACTIVE;
        }),
      onFailed: () => this.setState(ActivityState.ERROR),
    });
    this.favoriteDelegate.load();
  };

  /** A video may have been watched meanwhile. */
  readonly onAppear = (): void => this.watchedDelegate.loadIsWatchedData();

  readonly gotoPlay = (clip: VideoRecord): void => {
    const { course, clips } = this.model;
    this.navigatorDelegate.push(ScreenName.VIDEO_INFO_SCREEN, {
      video: convertToObservableVideoDetail(clip),
      moreLikeThis: clips.map(convertToObservableVideoDetail),
      courseId: course.courseID,
      nameCat: course.title,
    });
  };

  readonly share = (): void => {
    const { course } = this.model;
    void openShare({ title: course.title, url: getCollectionLink(course) });
  };

  private setState(fetchState: ActivityState): void {
    runInAction(() => {
      this.model.fetchState = fetchState;
    });
  }
}
