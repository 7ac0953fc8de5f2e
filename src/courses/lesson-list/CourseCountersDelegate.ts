/*
 * Looks after two things that change while a course is open: its certificate and the number of
 * lessons due for review. autoCheckCert sets up the reactions and event handlers, which then start
 * the certificate check and the count on their own. Results go into the shared screen model and
 * partly into the course store. Since answers may come after another course was opened, the
 * certificate check and the reminder compare course ids before they act. Reminders also depend on
 * onAppear and onDisappear, which tell whether the path is in view.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { formatString } from "@/core/strings/formatString";
import { makeCourseLessonReviewId } from "@/core/text/makeCourseReviewIds";
import { reportFailure } from "@/core/utils/reportFailure";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { CertCourseDelegate } from "../certificate/CertCourseDelegate";
import { CertificateMaker } from "../certificate/CertificateMaker";
import { heldCertificates } from "../certificate/heldCertificates";
import { showCertificate } from "../certificate/showCertificate";
import { lessonStrings } from "../lessonStrings";
import { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import type { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";
import { pathMessage } from "./pathMessage";

/** The review set is written after the answer that says so. */
const RECOUNT_PAUSE = 800;
/**
 * Leaving the page or a new count within this time cancels the reminder.
 */
const REMINDER_PAUSE = 3000;

/** Keeps the open course's certificate and its number of due reviews up to date. */
export class CourseCountersDelegate {
  /** The learner is reminded once of each course. */
  private readonly reminded = new Set<string>();
  /**
   * At most one reminder waits at a time; it is cleared before another is set.
   */
  private reminder: ReturnType<typeof setTimeout> | undefined;
  /** Nothing lies over the path. */
  private isInView = false;

  /**
   * Shared between the count and the certificate check, so both work on the same review model.
   */
  private readonly reviews: CourseReviewDelegate;
  private readonly certificateMaker: CertificateMaker;

  constructor(
    private readonly screen: ScreenTools,
    private readonly model: ObservableLessonAllScreen,
  ) {
    this.reviews = new CourseReviewDelegate(screen, model.observableCourseReview);
    this.certificateMaker = new CertificateMaker(screen.eventBus);
  }

  /** Called once, when the screen is built. */
  readonly autoCheckCert = (): void => {
    const { model } = this;
    const { courseStore } = this.screen.rootStore;
    // Progress arrives after the course, and may fulfil the conditions at any time.
    this.screen.observer.reaction(
      () => [model.courseDetail?._id, courseStore.refreshProgress] as const,
      () => void this.checkCert(),
    );
    // Gives undefined until the units are there, so the count starts once they have come. New
    // units under the same course id do not start it again.
    this.screen.observer.reaction(
      () => (model.units.length > 0 ? model.courseDetail?._id : undefined),
      () => {
        this.stopTimeOutShowReview();
        this.count();
      },
    );
    // The count is passed without its object, which works because it is an arrow function held in
    // a field.
    const recount = () => setTimeout(this.count, RECOUNT_PAUSE);
    this.screen.eventBus.subscribe(
      group(
        on(ActionType.COURSE__REVIEW_ADD_BY_ID_SUCCEEDED, recount),
        on(ActionType.SPACED_REPETITION__SAVE_RESULT_SUCCEEDED, recount),
        on(ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_BY_LEVEL_TOTAL_SUCCEEDED, ({ total }) =>
          this.showMastered(total),
        ),
      ),
    );
  };

  /**
   * Goes from cheap to costly: first the address held for this user and course, then the
   * conditions of the certificate, and last a search for one made elsewhere. Each step runs only
   * if the one before has not settled the matter.
   */
  readonly checkCert = async (): Promise<void> => {
    const { observableCertCourse, courseDetail } = this.model;
    const { courseStore, userStore } = this.screen.rootStore;
    const courseId = String(courseDetail?._id);
    const { userId } = userStore.existingCurrentUser;
    // Another course may be opened meanwhile.
    const isOpen = () => this.model.courseDetail?._id === courseDetail?._id;
    // Sets all certificate fields in one action, so observers never see a mixture. An undefined
    // address becomes empty, which clears the certificate and an earlier failure mark.
    const show = (address = "") =>
      runInAction(() => {
        const hasCert = address !== "";
        Object.assign(observableCertCourse, {
          hasCert,
          address,
          showImageCert: hasCert,
          hasCheckFailed: false,
        });
        // The store may already hold another course, and its flag must not be raised for this one.
        if (hasCert && courseStore.courseDetail?._id === courseDetail?._id) courseStore.hasCert = true;
      });
    // A failed read counts as nothing held, and the check goes on.
    const held = await heldCertificates.get(userId, courseId).catch(() => undefined);
    // After the wait the result may belong to a course that is no longer open; showing it would
    // put a foreign certificate on the card.
    if (!isOpen()) return;
    show(held);
    // The conditions are worked out from the course store, so the check makes sense only while the
    // store and the model hold the same course.
    if (held || !courseDetail?.hasCerfiticate || courseStore.courseDetail?._id !== courseDetail?._id) return;
    try {
      const certDelegate = new CertCourseDelegate(this.reviews, observableCertCourse, courseStore);
      await certDelegate.checkCanGetCourseCert();
      // Only who has earned a certificate can have had it made elsewhere; reviews and new lessons may hide that.
      if (!observableCertCourse.showImageCert && !courseStore.isPassFinalTest) return;
      const found = await this.certificateMaker.findElsewhere(userId, courseId);
      // The search is another wait, so the course is compared once more.
      if (found && isOpen()) show(found);
    } catch {
      // A failure marks only the course it belongs to. Otherwise the card of the next course would
      // offer to check again for no reason.
      if (!isOpen()) return;
      runInAction(() => {
        observableCertCourse.hasCheckFailed = true;
      });
    }
  };

  /** Makes the certificate of the open course for the name that the learner has chosen. */
  readonly createCert = async (name: string): Promise<void> => {
    const { dialogDelegate } = this.screen;
    const { courseStore, userStore } = this.screen.rootStore;
    // Without a course in the store there is nothing to certify, so it returns before the waiting
    // dialog opens.
    if (!courseStore.courseDetail) return;
    dialogDelegate.showSavingDialog();
    try {
      const { userId } = userStore.existingCurrentUser;
      const address = await this.certificateMaker.make(courseStore.courseDetail, name, userId);
      dialogDelegate.endWaiting(() => showCertificate(dialogDelegate, address));
      // Runs the usual check again to bring the card up to date, instead of writing the new
      // address into the model here.
      await this.checkCert();
    } catch (caught) {
      // The failure is reported and shown, not thrown, so callers need no handling of their own.
      reportFailure(caught, "Certificate");
      dialogDelegate.endWaiting(() => dialogDelegate.showSaveFailedDialog(toFailure(caught)));
    }
  };

  readonly loadDueLessonTotal = async (courseId: string, ids: readonly string[]): Promise<void> => {
    // If the total cannot be loaded it counts as 0, which also means no reminder.
    const total = await this.reviews.loadDueLessonTotal(courseId, ids).catch(() => 0);
    this.remind(courseId, total);
  };

  readonly onAppear = (): void => {
    this.isInView = true;
    const { courseDetail, observableCourseReview } = this.model;
    // Uses the total already in the model. This makes up for a reminder that was held back while
    // another page lay on top.
    if (courseDetail) this.remind(String(courseDetail._id), observableCourseReview.totalDueLesson);
  };

  /** The reminder would only disturb on another screen. */
  readonly onDisappear = (): void => {
    this.isInView = false;
    this.stopTimeOutShowReview();
  };

  private readonly stopTimeOutShowReview = (): void => clearTimeout(this.reminder);

  private readonly count = (): void => {
    const { courseDetail, units } = this.model;
    // Runs from timers as well, by which time the course or its units may be gone.
    if (!courseDetail || units.length === 0) return;
    const courseId = String(courseDetail._id);
    // A review is identified by course, unit and lesson together, so the ids are built from all
    // three, one for each lesson of each unit.
    const ids = units.flatMap(({ _id, lessonOrder }) =>
      lessonOrder.map((lessonId) => makeCourseLessonReviewId(courseId, String(_id), String(lessonId))),
    );
    runInAction(() => {
      this.screen.rootStore.courseStore.reviewedCourseIds = ids;
    });
    void this.loadDueLessonTotal(courseId, ids);
  };

  /**
   * Turns the total into a whole percentage of the course's lessons: 5 of 12 is 41.67 and becomes
   * 42. A course without lessons gives 0 instead of a division by zero.
   */
  private showMastered(total: number): void {
    const { observableCertCourse, units } = this.model;
    const lessons = units.reduce((sum, { lessonOrder }) => sum + lessonOrder.length, 0);
    runInAction(() => {
      observableCertCourse.masteredLesson = lessons ? Math.round((total / lessons) * 100) : 0;
    });
  }

  private remind(courseId: string, total: number): void {
    const { notReminderCourseReview } = this.screen.rootStore.userStore.settings;
    // Clearing comes before the conditions, so a total that has dropped to 0 also withdraws a
    // reminder that was still waiting.
    this.stopTimeOutShowReview();
    if (!this.isInView || total === 0 || notReminderCourseReview || this.reminded.has(courseId)) return;
    this.reminder = setTimeout(() => {
      // The course is compared again when the time is up, as it may have changed during the pause.
      if (String(this.model.courseDetail?._id) !== courseId) return;
      // Noted only when the message is shown. A learner who leaves before that has not used up the
      // reminder for this course.
      this.reminded.add(courseId);
      pathMessage.show({
        text: formatString(lessonStrings.lessonsDue, total),
        actionText: lessonStrings.review,
        onAction: () => this.screen.navigatorDelegate.push(ScreenName.REVIEW_COURSE_SCREEN),
      });
    }, REMINDER_PAUSE);
  }
}
