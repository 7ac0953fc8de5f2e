import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { CourseLesson, ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { createLessonDetailParams } from "../../lesson-detail/createLessonDetailParams";
import { findCurrentLesson, getOrderedUnits, type LessonPosition } from "../../lesson-list/findCurrentLesson";
import { getUnitLessons } from "../../progress/getUnitLessons";

export class ObservableFinishUnitScreen extends ObservableScreen {
  /** The finished one. The course store turns to the next as soon as that is opened. */
  @observableRef accessor unit: ObservableUnitCourse | undefined;
  /** Counts how often the screen has shown again, after a unit that it led to. */
  @observable accessor round = 0;

  constructor(unit: ObservableUnitCourse | undefined) {
    super();
    this.unit = unit;
  }
}

/** Leads from a finished unit to the next one that is left, or out of the course. */
export class FinishUnitScreenDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableFinishUnitScreen>) {}

  /** The course store takes the answer. */
  readonly fetchProgressCourse = (): void => {
    const { eventBus, rootStore } = this.screen;
    const { courseDetail } = rootStore.courseStore;
    if (!courseDetail) return;
    const { userId } = rootStore.userStore.existingCurrentUser;
    const request = { courseId: String(courseDetail._id), userId };
    eventBus.request(ActionType.COURSE_GAME__PROGRESS_FETCH, request).catch(() => {});
  };

  readonly next = (): void => {
    const { unit, lesson } = this.findNext() ?? {};
    if (unit && lesson && !this.isCourseFinished) {
      this.openUnit(unit, lesson);
      return;
    }
    if (this.isCourseFinished)
      runInAction(() => {
        this.screen.rootStore.courseStore.showFeedbackCourse = true;
      });
    this.screen.navigatorDelegate.resetToRoot();
  };

  /** Shows how a lesson of the unit went. */
  readonly lookBack = (lessonCourse: CourseLesson): void => {
    this.screen.eventBus.publish(createAction(ActionType.COURSE__SELECT_LESSON, { lessonCourse }));
    this.screen.navigatorDelegate.push(ScreenName.COURSE_END_GAME_SCREEN);
  };

  /** Opens a lesson of the unit that was left out. */
  readonly catchUp = (lessonCourse: CourseLesson): void => {
    const { unitCourse } = this.screen.rootStore.courseStore;
    if (unitCourse) this.openUnit(unitCourse, lessonCourse, lessonCourse);
  };

  /** The last lesson of a unit may have been played before the others. */
  isFinished({ _id, lessonList }: ObservableUnitCourse): boolean {
    const { courseStore } = this.screen.rootStore;
    const progress = getUnitLessons(courseStore, courseStore.courseDetail?._id, _id);
    return lessonList.every(({ id }) => progress[id]?.isFinish);
  }

  get isCourseFinished(): boolean {
    return this.getUnits().every((unit) => this.isFinished(unit));
  }

  /** This screen lies below the units that it opens, and shows again when one is finished. */
  private readonly celebrate = (): void =>
    runInAction(() => {
      this.screen.observableScreen.unit = this.screen.rootStore.courseStore.unitCourse;
      this.screen.observableScreen.round += 1;
    });

  private getUnits(): ObservableUnitCourse[] {
    const { courseDetail, units } = this.screen.rootStore.courseStore;
    return courseDetail ? getOrderedUnits(courseDetail, units) : [];
  }

  /** Where the path goes on as well, from the end of the finished unit. */
  private findNext(): LessonPosition | undefined {
    const { courseStore } = this.screen.rootStore;
    const { courseDetail, units, unitCourse } = courseStore;
    const lessonId = unitCourse?.lessonList.at(-1)?.id ?? "";
    const end = unitCourse && { unitId: unitCourse._id, lessonId };
    return courseDetail && findCurrentLesson(courseDetail, units, courseStore, end);
  }

  /** @param item the lesson to open at once */
  private openUnit(unitCourse: ObservableUnitCourse, lessonCourse: CourseLesson, item?: CourseLesson): void {
    this.screen.eventBus.publish(createAction(ActionType.COURSE__SELECT_UNIT, { unitCourse }));
    this.screen.eventBus.publish(createAction(ActionType.COURSE__SELECT_LESSON, { lessonCourse }));
    this.screen.navigatorDelegate.push(ScreenName.LESSON_DETAIL_SCREEN, {
      ...createLessonDetailParams(this.screen.rootStore.courseStore, unitCourse),
      onBack: this.fetchProgressCourse,
      nextUnit: this.celebrate,
      item,
      backToRoot: true,
    });
  }
}
