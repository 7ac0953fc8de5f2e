/*
 * Ties the screen names of this area to functions that import a screen's module on demand and pick
 * the container out of it. Loading the table loads none of these modules through its entries: a
 * module is evaluated when its loader is first called, and later calls get it from the import
 * cache.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** What a learner meets around the lessons of a course: reviews, results, certificates and opinions. */
export const outcomeScreens: ScreenContainerTable = {
  [ScreenName.REVIEW_COURSE_SCREEN]: async () =>
    (await import("../review/ReviewCourseScreen")).ReviewCourseScreenContainer,
  [ScreenName.COURSE_GAME_REVIEW_SCREEN]: async () =>
    (await import("./words/CourseGameReviewScreen")).CourseGameReviewContainer,
  [ScreenName.COURSE_END_GAME_SCREEN]: async () =>
    (await import("./end-game/CourseEndGameScreen")).CourseEndGameScreenContainer,
  [ScreenName.FINISH_UNIT_SCREEN]: async () =>
    (await import("./finish-unit/FinishUnitScreen")).FinishUnitScreenContainer,
  [ScreenName.LIGHT_BOX_FEEDBACK_COURSE]: async () =>
    (await import("./feedback/FeedbackCourseLightBox")).FeedbackCourseLightBoxContainer,
  [ScreenName.COURSE_SETTING_SCREEN]: async () =>
    (await import("./settings/CourseSettingScreen")).CourseSettingScreenContainer,
  [ScreenName.COURSE_CERTIFICATE]: async () =>
    (await import("./certificate/CourseCertificateScreen")).CourseCertificateScreenContainer,
  [ScreenName.COURSE_CERTIFICATE_EDIT]: async () =>
    (await import("./certificate/CourseCertificateEdit")).CourseCertificateEditContainer,
  // The module of the view also builds the container, so view, model and delegate arrive together
  // with this one import.
  [ScreenName.NEW_COURSE_PROGRESS_SCREEN]: async () =>
    (await import("./progress/NewCourseProgressScreen")).NewCourseProgressScreenContainer,
  // The property after the import must match the module's export name exactly; the await has to
  // finish before it can be read.
  [ScreenName.COURSE_LOADING_SCREEN]: async () =>
    (await import("./loading/CourseLoadingScreen")).CourseLoadingScreenContainer,
};
