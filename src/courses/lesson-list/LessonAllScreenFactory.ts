/*
 * Assembles the objects behind a lesson list around a single model. The stores come from the
 * factory's props and the event bus from the factory itself, while the navigator and dialog
 * delegates are made anew on each call. Parts are created in the order in which they need one
 * another: reviews first, then the counters, then the screen's delegate.
 */
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { CertCourseDelegate } from "../certificate/CertCourseDelegate";
import { CertificateMaker } from "../certificate/CertificateMaker";
import { createLessonDownloadDelegate } from "../downloads/createLessonDownloadDelegate";
import { CourseGameProgressDelegate } from "../progress/CourseGameProgressDelegate";
import { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { CourseCountersDelegate } from "./CourseCountersDelegate";
import { LessonAllScreenDelegate } from "./LessonAllScreenDelegate";
import type { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";

/** Builds the logic of a lesson list, which its own screen, the course tab and the downloads show. */
export class LessonAllScreenFactory extends ScreenFactory {
  createScreenDelegate(model: ObservableLessonAllScreen): LessonAllScreenDelegate {
    const { eventBus, observer, props } = this;
    const { rootStore } = props;
    const { courseStore, userStore, setStore } = rootStore;
    const navigatorDelegate = this.createNavigatorDelegate();
    const dialogDelegate = this.createDialogDelegate();
    // Kept in a variable because the counters and the certificate delegate both take this same
    // instance. Its state, like that of the certificate, lives in the model, which creates both
    // along with itself.
    const reviews = new CourseReviewDelegate(eventBus, setStore, model.observableCourseReview, userStore);
    const counters = new CourseCountersDelegate(
      eventBus,
      observer,
      model,
      rootStore,
      navigatorDelegate,
      dialogDelegate,
      reviews,
      new CertCourseDelegate(reviews, model.observableCertCourse, courseStore),
      new CertificateMaker(eventBus),
    );
    return new LessonAllScreenDelegate(
      eventBus,
      model,
      navigatorDelegate,
      dialogDelegate,
      new CourseGameProgressDelegate(eventBus),
      rootStore,
      counters,
      createLessonDownloadDelegate(props, dialogDelegate),
    );
  }
}
