import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

/** What a learner meets around the lessons of a course: reviews, results, certificates and opinions. */
export const outcomeScreens: ScreenContainerTable = {
  [ScreenName.REVIEW_COURSE_SCREEN]: async () =>
    (await import("../review/ReviewCourseScreenContainer")).ReviewCourseScreenContainer,
  [ScreenName.COURSE_GAME_REVIEW_SCREEN]: async () =>
    (await import("./words/CourseGameReviewContainer")).CourseGameReviewContainer,
  [ScreenName.COURSE_END_GAME_SCREEN]: async () =>
    (await import("./end-game/CourseEndGameScreenContainer")).CourseEndGameScreenContainer,
  [ScreenName.FINISH_UNIT_SCREEN]: async () =>
    (await import("./finish-unit/FinishUnitScreenContainer")).FinishUnitScreenContainer,
  [ScreenName.LIGHT_BOX_FEEDBACK_COURSE]: async () =>
    (await import("./feedback/FeedbackCourseLightBoxContainer")).FeedbackCourseLightBoxContainer,
  [ScreenName.COURSE_SETTING_SCREEN]: async () =>
    (await import("./settings/CourseSettingScreenContainer")).CourseSettingScreenContainer,
  [ScreenName.COURSE_CERTIFICATE]: async () =>
    (await import("./certificate/CourseCertificateScreenContainer")).CourseCertificateScreenContainer,
  [ScreenName.COURSE_CERTIFICATE_EDIT]: async () =>
    (await import("./certificate/CourseCertificateEditContainer")).CourseCertificateEditContainer,
  [ScreenName.NEW_COURSE_PROGRESS_SCREEN]: async () =>
    (await import("./progress/NewCourseProgressScreenContainer")).NewCourseProgressScreenContainer,
  [ScreenName.COURSE_LOADING_SCREEN]: async () =>
    (await import("./loading/CourseLoadingScreenContainer")).CourseLoadingScreenContainer,
};
