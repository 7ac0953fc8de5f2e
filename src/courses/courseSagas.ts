/*
 * Lists the course sagas as functions that build them, so that none exists before its function is
 * called; the rating saga gets its adapter here.
 */
import type { SagaTables } from "@/core/saga/SagaFacade";
import { NewCourseInfoSaga } from "./info/NewCourseInfoSaga";
import { NewCourseSaga } from "./progress/NewCourseSaga";
import { GoogleSheetAdapter } from "./rating/GoogleSheetAdapter";
import { GoogleSheetSaga } from "./rating/GoogleSheetSaga";

export const courseSagas: SagaTables = {
  publicSagas: [(services) => new NewCourseInfoSaga(services)],
  protectedSagas: [
    (services) => new NewCourseSaga(services),
    () => new GoogleSheetSaga(new GoogleSheetAdapter()),
  ],
};
