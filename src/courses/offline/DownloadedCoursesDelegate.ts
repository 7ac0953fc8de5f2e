/*
 * Turns the saved-course data of the device into a list of courses and opens a course from it. A
 * load and a change to a saved lesson both end in `formatOfflineCourse`, which publishes the data
 * before it rebuilds the list. Opening a course reads `courseStore.savedCourse` rather than the
 * list, so the store has to hold the same data by the time a course is tapped.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { on } from "@/core/events/on";
import type { CourseShowcase } from "@/state/content/CourseShowcase";
import { convertToObservableNewCourse } from "@/state/content/convertToObservableNewCourse";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { CourseUnit, SavedCourse } from "@/state/course/CourseData";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { ObservableNewCourseListState } from "../catalogue/NewCourseDelegate";
import { fetchSavedCourse } from "../downloads/fetchSavedCourse";
import type { LessonAllScreenDelegate } from "../lesson-list/LessonAllScreenDelegate";

/** The downloaded units of a course, each with its position among all units. */
function getSavedUnits(
  { unit: units }: SavedCourse,
  { groups }: CourseShowcase,
): (CourseUnit & { unitIndex: number })[] {
  // Positions are counted across all groups before units without saved data are dropped: with the
  // orders [a, b] and [c] and only c saved, c keeps `unitIndex` 2.
  const unitIds = (groups ?? []).flatMap(({ unitsOrder }) => unitsOrder ?? []);
  return unitIds.flatMap((id, unitIndex) => {
    const unit = units[id];
    return unit ? [{ ...unit, unitIndex }] : [];
  });
}

/**
 * A unit record alone adds nothing; a lesson counts when it is in the unit's order and also has an
 * entry in `saved.lesson`.
 */
const countSavedLessons = (saved: SavedCourse, course: CourseShowcase): number =>
  getSavedUnits(saved, course).flatMap(({ lessonOrder }) => lessonOrder.filter((id) => saved.lesson[id]))
    .length;

/** Lists the courses of which something is on the device, and opens them. */
export class DownloadedCoursesDelegate {
  /**
   * Id of the course opened last from here, as a string; `list` uses it to notice that this course
   * has dropped out.
   */
  private openedId: string | undefined;

  /** @param isShown false while the same list holds the catalogue */
  constructor(
    private readonly screen: Pick<ScreenTools, "eventBus" | "rootStore">,
    private readonly courses: ObservableNewCourseListState,
    private readonly lessonAllScreenDelegate: Pick<
      LessonAllScreenDelegate,
      "setCourseDetailOffline" | "backMain"
    >,
    private readonly isShown: () => boolean = () => true,
  ) {}

  /** Keeps the list right while lessons are downloaded and deleted. */
  readonly start = (): void => {
    this.screen.eventBus.subscribe(
      on(ActionType.UPDATE_SAVED_LESSON, ({ courseSaved, fromCourse }) => {
        if (!fromCourse) this.formatOfflineCourse(courseSaved);
      }),
    );
  };

  /** The network store takes the answer. */
  readonly checkConnection = async (): Promise<void> => {
    await this.screen.eventBus.request(ActionType.NETWORK__CHECK_CONNECTION).catch(() => {});
  };

  readonly loadOfflineCourse = async (): Promise<void> => {
    const { eventBus, rootStore } = this.screen;
    // A rejected fetch becomes undefined and leads to `fail`, whereas data without any course is
    // still truthy and gives an empty list.
    const saved = await fetchSavedCourse(eventBus, rootStore.userStore).catch(() => undefined);
    if (saved) this.formatOfflineCourse(saved);
    else if (this.isShown()) this.courses.fail();
  };

  readonly formatOfflineCourse = (savedCourse: SavedCourse): void => {
    this.screen.eventBus.publish(createAction(ActionType.COURSE__SELECT_COURSE_SAVED, { savedCourse }));
    // `numLesson` follows the spread, so the count on the device replaces any value the course
    // carries; courses left with 0 are dropped.
    this.list(
      Object.values(savedCourse.course)
        .map((course) => ({ ...course, numLesson: countSavedLessons(savedCourse, course) }))
        .filter(({ numLesson }) => numLesson > 0),
    );
  };

  readonly goToLessonOffline = ({ _id }: Pick<ObservableNewCourse, "_id">): void => {
    const { savedCourse } = this.screen.rootStore.courseStore;
    const course = savedCourse?.course[_id];
    if (!savedCourse || !course) return;
    this.openedId = String(_id);
    const units = getSavedUnits(savedCourse, course);
    this.lessonAllScreenDelegate.setCourseDetailOffline(convertToObservableNewCourse(course), units);
  };

  private list(courses: readonly CourseShowcase[]): void {
    // While the list holds the catalogue it must not be overwritten; the saved data has been
    // published by then all the same.
    if (!this.isShown()) return;
    this.courses.show(courses.map((course) => convertToObservableNewCourse(course)));
    if (this.openedId === undefined || courses.some(({ id }) => String(id) === this.openedId)) return;
    // Its last lesson was deleted.
    this.openedId = undefined;
    this.lessonAllScreenDelegate.backMain();
  }
}
