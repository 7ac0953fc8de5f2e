import { observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableCertCourse } from "../certificate/CertCourseDelegate";
import type { StoredPosition } from "../progress/playingCourse";
import { ObservableCourseReview } from "../review/CourseReviewDelegate";

/** The open course with its units. */
export class ObservableLessonAllScreen extends ObservableScreen {
  /** Nothing while the catalogue is shown. */
  @observableRef accessor courseDetail: ObservableNewCourse | undefined;
  @observableRef accessor units: readonly ObservableUnitCourse[] = [];
  /** The lesson that the learner opened last. */
  @observableRef accessor position: StoredPosition | undefined;
  /** Before, nobody can say what is done and which lesson is next. */
  @observable accessor isProgressKnown = false;
  /** The course's content is on its way, and none is shown yet. */
  @observable accessor loading = false;

  /** While there is no path to show: it is on its way, or did not come. */
  get fetchState(): ActivityState {
    return this.loading || this.units.length > 0 ? ActivityState.ACTIVE : ActivityState.ERROR;
  }

  @observable accessor isPreviewCourse = false;
  readonly observableCertCourse = new ObservableCertCourse();
  readonly observableCourseReview = new ObservableCourseReview();
}
