import type { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";
import type { CourseMiniDetail } from "./CourseDelegate";

export interface CourseDetailParams {
  /** What is known of the collection; its id at least. */
  courseMiniDetail: ObservableGoCourse | CourseMiniDetail;
  /** Where the way back leads. */
  nameBack?: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.COURSE_DETAIL_SCREEN]: CourseDetailParams;
  }
}
