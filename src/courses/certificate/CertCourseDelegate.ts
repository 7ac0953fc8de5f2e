import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { once } from "@/core/events/once";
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
    const { finishLesson, passEx, isUseCriteria, lessonPercent } = courseDetail;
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
    this.countReviewedLessons(courseDetail, (total) => {
      // The learner may have opened another course meanwhile.
      if (this.lessonList.courseDetail?._id !== courseDetail._id || totalLessons === 0) return;
      const reviewedPercent = Math.round((total / totalLessons) * 100);
      if (lessonPercent !== undefined && reviewedPercent >= lessonPercent) this.offer();
    });
  };

  private countReviewedLessons(
    { _id, levelPass = 0 }: ObservableNewCourse,
    onCounted: (total: number) => void,
  ): void {
    this.eventBus.pubsub(
      createAction(ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_BY_LEVEL_TOTAL, {
        setId: makeSetCourseReview(this.userStore.existingCurrentUser.userId),
        level: levelPass,
        selectedCategoryNames: [makeCourseReviewId(String(_id))],
      }),
      once(
        ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_BY_LEVEL_TOTAL_SUCCEEDED,
        ({ total }: { total: number }) => onCounted(total),
      ),
    );
  }

  private offer(): void {
    runInAction(() => {
      this.certState.showImageCert = true;
    });
  }
}
