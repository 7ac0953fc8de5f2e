import { runInAction } from "mobx";
import type { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { type CertifiedCourse, findMissingConditions } from "./findMissingConditions";
import type { ObservableCertCourse } from "./ObservableCertCourse";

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
