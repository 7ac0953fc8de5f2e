import { observable, runInAction } from "mobx";
import type { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { type CertifiedCourse, findMissingConditions } from "./findMissingConditions";

/** Where the learner stands with the certificate of the open course. */
export class ObservableCertCourse {
  @observable accessor hasCert = false;
  /** Where the certificate can be seen. */
  @observable accessor address = "";
  /** The course's conditions are met: the certificate can be had. */
  @observable accessor showImageCert = false;
  /** The conditions, or whether it was made on another device, could not be checked. */
  @observable accessor hasCheckFailed = false;
  /** The share of the lessons, in percent, that the learner has mastered. */
  @observable accessor masteredLesson = 0;
}

/** Offers the certificate of a course once the learner has met its conditions. */
export class CertCourseDelegate {
  constructor(
    private readonly reviewDelegate: Pick<CourseReviewDelegate, "getLessonLevelByTotal">,
    private readonly certState: ObservableCertCourse,
    private readonly lessonList: CertifiedCourse,
  ) {}

  readonly checkCanGetCourseCert = async (): Promise<void> => {
    const { certState, lessonList } = this;
    const { courseDetail } = lessonList;
    if (!courseDetail?.hasCerfiticate || !lessonList.courseProgress || certState.hasCert) return;
    const missing = await findMissingConditions(courseDetail, lessonList, this.reviewDelegate);
    // The learner may have opened another course meanwhile.
    if (lessonList.courseDetail?._id !== courseDetail._id) return;
    runInAction(() => {
      certState.showImageCert = certState.hasCert || !Object.values(missing).includes(true);
    });
  };
}
