import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { makeCourseReviewId, makeSetCourseReview } from "@/core/text/makeCourseReviewIds";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { UnitProgress } from "@/state/course/CourseProgressRecord";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { ObservableCertCourse } from "./ObservableCertCourse";

/** The open course, as its lesson list holds it. */
export interface CertifiedCourse {
  courseDetail?: ObservableNewCourse;
  units: readonly Pick<ObservableUnitCourse, "lessonOrder">[];
  /** By unit id. */
  courseProgress?: ReadonlyMap<string, Pick<UnitProgress, "lessonProgress">>;
  isPassfinalTest: boolean;
}

/** Offers the certificate of a course once the learner has met its conditions. */
export class CertCourseDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly certState: ObservableCertCourse,
    private readonly userStore: ObservableUserStore,
    private readonly lessonList: CertifiedCourse,
  ) {}

  readonly checkCanGetCourseCert = (): void => {
    const { courseDetail, units, courseProgress, isPassfinalTest } = this.lessonList;
    if (!courseDetail?.hasCerfiticate || !courseProgress || this.certState.hasCert) return;
    const { finishLesson, passEx, isUseCriteria } = courseDetail;
    const totalLessons = units.reduce((total, { lessonOrder }) => total + lessonOrder.length, 0);
    const finishedLessons = [...courseProgress.values()]
      .flatMap(({ lessonProgress }) => Object.values(lessonProgress ?? {}))
      .filter(({ isFinish }) => isFinish).length;
    if (finishLesson && finishedLessons < totalLessons) return;
    if (passEx && !isPassfinalTest) return;
    if (!isUseCriteria) {
      this.offer();
      return;
    }
    void this.offerIfReviewed(courseDetail, totalLessons);
  };

  private async offerIfReviewed(
    { _id, levelPass = 0, lessonPercent }: ObservableNewCourse,
    totalLessons: number,
  ): Promise<void> {
    const reviewed = await this.eventBus
      .request(ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_BY_LEVEL_TOTAL, {
        setId: makeSetCourseReview(this.userStore.existingCurrentUser.userId),
        level: levelPass,
        selectedCategoryNames: [makeCourseReviewId(String(_id))],
      })
      .catch(() => undefined);
    // The learner may have opened another course meanwhile.
    if (!reviewed || this.lessonList.courseDetail?._id !== _id || totalLessons === 0) return;
    const reviewedPercent = Math.round((reviewed.total / totalLessons) * 100);
    if (lessonPercent !== undefined && reviewedPercent >= lessonPercent) this.offer();
  }

  private offer(): void {
    runInAction(() => {
      this.certState.showImageCert = true;
    });
  }
}
