import { recordOf } from "../recordOf";
import type { UnitProgress } from "./CourseProgressRecord";

/** What a learner has done of a unit. It is replaced as a whole. */
export class ObservableCourseProgress extends recordOf<UnitProgress>() {
  /** A copy of every depth: those who save progress change the record that they send. */
  toRaw(): UnitProgress {
    return JSON.parse(JSON.stringify(this));
  }
}
