import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import { once } from "@/core/events/once";
import { findMissingConditions } from "../certificate/findMissingConditions";
import { getCertificateSteps } from "../outcome/certificate/getCertificateSteps";
import type { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import type { PlayerScreen } from "./ObservableCourseGameScreen";

/** Leads from a passed final exam to the course's certificate. */
export class FinalExamDelegate {
  /** The exam that was just passed counts towards a certificate which the learner doesn't have yet. */
  @observable accessor passedFinalTest = false;
  /** What the certificate still asks for, in the learner's words; nothing until that is known. */
  @observableRef accessor missingSteps: readonly string[] | undefined;
  /** That could not be found out. */
  @observable accessor hasCheckFailed = false;
  private isListening = false;

  constructor(
    private readonly screen: PlayerScreen,
    private readonly reviewDelegate: CourseReviewDelegate,
  ) {}

  /** Called when a test is passed, and again after a check that failed. */
  async continueTakeShortCut(): Promise<void> {
    const { passedProps, rootStore } = this.screen;
    const { courseDetail, units, courseProgress, hasCert } = rootStore.courseStore;
    const isOffline = passedProps.isOffline || rootStore.networkStore.isConnected === false;
    if (!passedProps.isFinalExam || !courseDetail?.hasCerfiticate || hasCert || isOffline) return;
    runInAction(() => {
      this.passedFinalTest = true;
      this.hasCheckFailed = false;
    });
    // The store hears of the pass a moment later.
    const course = { units, courseProgress, isPassFinalTest: true };
    const missing = await findMissingConditions(courseDetail, course, this.reviewDelegate).catch(
      () => undefined,
    );
    const { lessonPercent, levelPass } = courseDetail;
    runInAction(() => {
      this.hasCheckFailed = !missing;
      this.missingSteps = missing && getCertificateSteps({ ...missing, lessonPercent, levelPass });
    });
  }

  /** @param onNamed the learner has asked for the certificate, which the course's path makes and shows */
  openNamePage(onNamed: () => void): void {
    if (!this.isListening) this.screen.eventBus.subscribe(once(ActionType.GET_CERT_SUCCEEDED, onNamed));
    this.isListening = true;
    this.screen.navigatorDelegate.push(ScreenName.COURSE_CERTIFICATE_EDIT);
  }
}
