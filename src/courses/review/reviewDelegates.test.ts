/*
 * Tests the review of course lessons and the certificate conditions that depend on it.
 * `startReviews` sets up a signed-in learner with a database, the sagas and a delegate around a
 * fresh review state. The tests look a lesson up, grade it and then check that state or the offer
 * of a certificate. Looking up comes first because `grade` takes only points and applies to the
 * lesson in hand.
 */
import { config } from "@/core/config/config";
import { createTestCore } from "@/core/testing/createTestCore";
import { createLearner, USER_ID } from "@/database/testing/createLearner";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { CertCourseDelegate, ObservableCertCourse } from "../certificate/CertCourseDelegate";
import type { CertifiedCourse } from "../certificate/findMissingConditions";
import { courseSagas } from "../courseSagas";
import { CourseReviewDelegate, ObservableCourseReview } from "./CourseReviewDelegate";

/**
 * Only the parts of the user store that these tests need, hence the cast. The user id is the one
 * written to the session below.
 */
const userStore = {
  existingCurrentUser: { userId: USER_ID },
  settings: { globalAutoArchive: config.user.defaultGlobalAutoArchive },
} as unknown as ObservableUserStore;
/**
 * `getSetting` returns undefined, so the current set contributes no setting of its own.
 */
const setStore = { existingCurrentSet: { getSetting() {} } } as unknown as ObservableSetStore;

/**
 * Each call builds its own learner, bus and state, so no review carries over from one case to the
 * next. The user id goes into the shared database before signing in.
 */
async function startReviews() {
  const learner = await createLearner();
  await learner.database
    .getDb("shared")
    .transaction((transaction) => learner.models.sessionModel.upsertUserId(transaction, USER_ID));
  const protectedSagas = [...courseSagas.protectedSagas, ...reviewSagas];
  const { signIn, bus } = createTestCore({ protectedSagas }, { services: learner, config });
  await signIn();
  const state = new ObservableCourseReview();
  const screen = createFakeScreen({ eventBus: bus, rootStore: { setStore, userStore } });
  const delegate = new CourseReviewDelegate(screen, state);
  // Course and unit are fixed at "101" and "1", so a test names just the lesson.
  const look = (lessonId: string) => delegate.loadCourseReviewById("101", "1", lessonId);
  return { state, delegate, look, grade: delegate.setGrade };
}

test("a finished lesson comes back for review, and finishing another leaves it as it is", async () => {
  // Before any grade there is no term, and a lesson without one is not `overDue`. After 100 points
  // the same lookup finds a term with a level above 0 that is not due again yet.
  const { state, delegate, look, grade } = await startReviews();
  await look("11");
  expect([state.courseReview, state.overDue]).toEqual([null, false]);
  await grade(100);
  await look("11");
  expect(state.overDue).toBe(true);
  // Kept so that they can be compared after lesson 12 is graded. If that grade landed on the wrong
  // term, level or count of lesson 11 would differ.
  const { level, reviewedCount } = state.courseReview!;
  expect(level).toBeGreaterThan(0);

  await look("12");
  await grade(100);
  await look("11");
  expect(state.courseReview).toMatchObject({ level, reviewedCount });
  // Both lessons were graded just now, so neither is due and the total is 0.
  expect(await delegate.loadDueLessonTotal("101")).toBe(0);
  // Nothing to review is no failure.
  await delegate.loadDueLesson("101");
  expect(state.reviewVocabularyListArray).toEqual([]);
});

/**
 * Progress of one unit with lessons 1 and 2, finished up to the given number: with 1, lesson 1 is
 * finished and lesson 2 is not.
 */
const lessons = (finished: number) =>
  new Map([
    ["1", { lessonProgress: Object.fromEntries([1, 2].map((id) => [id, { isFinish: id <= finished }])) }],
  ]) as unknown as CertifiedCourse["courseProgress"];

test.each([
  ["without conditions", {}, { finished: 0 }, true],
  ["with a lesson left", { finishLesson: true }, { finished: 1 }, false],
  ["with every lesson finished", { finishLesson: true }, { finished: 2 }, true],
  ["without the final exam", { passEx: true }, { finished: 2 }, false],
  ["with half of the lessons reviewed", { isUseCriteria: true, lessonPercent: 50, levelPass: 1 }, {}, true],
  ["with too few reviewed", { isUseCriteria: true, lessonPercent: 51, levelPass: 1 }, {}, false],
  ["with no share named", { isUseCriteria: true, levelPass: 1 }, {}, false],
])(
  "a certificate is offered: %s",
  async (_case, conditions, { finished = 0 }: { finished?: number }, expected) => {
    // One of the course's two lessons is reviewed in every case, a share of 50 percent. That meets
    // a `lessonPercent` of 50 and misses 51. The cases without `isUseCriteria` are decided by
    // finished lessons or the final test instead.
    const { delegate, look, grade } = await startReviews();
    await look("1");
    await grade(100);
    const certificate = new ObservableCertCourse();
    const courseDetail = { _id: 101, hasCerfiticate: true, ...conditions } as unknown as ObservableNewCourse;
    const units = [{ lessonOrder: [1, 2] }];
    const course = { courseDetail, units, courseProgress: lessons(finished), isPassFinalTest: false };
    await new CertCourseDelegate(delegate, certificate, course).checkCanGetCourseCert();
    expect(certificate.showImageCert).toBe(expected);
  },
);

// A failed count has to reach the caller as an error. Swallowed, it would look the same as a
// learner who has not reviewed enough.
test("reviews that cannot be counted are not taken for too few", async () => {
  const reviews = { getLessonLevelByTotal: () => Promise.reject(new Error("busy")) };
  const courseDetail = {
    _id: 101,
    hasCerfiticate: true,
    isUseCriteria: true,
  } as unknown as ObservableNewCourse;
  const course = { courseDetail, units: [], courseProgress: lessons(0), isPassFinalTest: false };
  await expect(
    new CertCourseDelegate(reviews, new ObservableCertCourse(), course).checkCanGetCourseCert(),
  ).rejects.toThrow("busy");
});
