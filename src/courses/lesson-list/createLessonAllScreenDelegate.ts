/*
 * Builds the delegate of a lesson list together with the delegates it leans on. The caller brings
 * the model, the stores and the tools; the review, certificate and progress helpers are made here,
 * new with each call. They share one event bus, so a caller that passes another bus cuts the whole
 * group off from the first.
 */
import type { EventBus } from "@/core/events/EventBus";
import type { Observer } from "@/core/observer/Observer";
import type { RootStores } from "@/core/store/RootStores";
import { AutoArchiveSettingsDelegate } from "@/state/settings/AutoArchiveSettingsDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { CertCourseDelegate } from "../certificate/CertCourseDelegate";
import { CertificateMaker } from "../certificate/CertificateMaker";
import type { LessonDownloadDelegate } from "../downloads/LessonDownloadDelegate";
import { CourseGameProgressDelegate } from "../progress/CourseGameProgressDelegate";
import { CourseReviewDelegate } from "../review/CourseReviewDelegate";
import { CourseCountersDelegate } from "./CourseCountersDelegate";
import { LessonAllScreenDelegate } from "./LessonAllScreenDelegate";
import type { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";

/**
 * What the caller has to own and hand in, because nothing here creates it.
 */
interface Tools {
  eventBus: EventBus;
  observer: Observer;
  navigatorDelegate: NavigatorDelegate;
  dialogDelegate: DialogDelegate;
  downloads: LessonDownloadDelegate;
}

/** The logic of a lesson list, which both its own screen and the course tab show. */
export function createLessonAllScreenDelegate(
  model: ObservableLessonAllScreen,
  { courseStore, userStore, setStore }: Pick<RootStores, "courseStore" | "userStore" | "setStore">,
  { eventBus, observer, navigatorDelegate, dialogDelegate, downloads }: Tools,
): LessonAllScreenDelegate {
  // The set store is left out on purpose of this pair: of the delegates made here, the review
  // delegate alone receives it.
  const stores = { courseStore, userStore };
  const archiveDelegate = new AutoArchiveSettingsDelegate(userStore);
  const reviews = model.observableCourseReview;
  // Has to exist before the list's delegate, which takes it as an argument. The review and
  // certificate delegates get their own parts of the same model, so what they change there belongs
  // to this list.
  const counters = new CourseCountersDelegate(
    eventBus,
    observer,
    model,
    stores,
    navigatorDelegate,
    dialogDelegate,
    new CourseReviewDelegate(eventBus, setStore, reviews, archiveDelegate, userStore),
    new CertCourseDelegate(eventBus, model.observableCertCourse, userStore, courseStore),
    new CertificateMaker(eventBus),
  );
  return new LessonAllScreenDelegate(
    eventBus,
    model,
    navigatorDelegate,
    dialogDelegate,
    new CourseGameProgressDelegate(eventBus),
    stores,
    counters,
    downloads,
  );
}
