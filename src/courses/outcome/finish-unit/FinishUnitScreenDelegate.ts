import { observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import type { CourseLesson, ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { createLessonDetailParams } from "../../lesson-detail/createLessonDetailParams";
import { getOrderedUnits } from "../../lesson-list/findCurrentLesson";
import type { CourseGameProgressDelegate } from "../../progress/CourseGameProgressDelegate";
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

/** Leads from a finished unit to the next one, or out of the course. */
export class FinishUnitScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableFinishUnitScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly stores: Pick<RootStores, "courseStore" | "userStore">,
    private readonly progressDelegate: Pick<CourseGameProgressDelegate, "fetchCourseProgress">,
  ) {}

  /** The course store takes the answer. */
  readonly fetchProgressCourse = (): void => {
    const { courseStore, userStore } = this.stores;
    if (!courseStore.courseDetail) return;
    this.progressDelegate.fetchCourseProgress(
      String(courseStore.courseDetail._id),
      userStore.existingCurrentUser.userId,
      { onSaving() {}, onSaveSucceeded() {}, onSaveFailed() {} },
    );
  };

  readonly next = (): void => {
    const unit = this.findNextUnit();
    const lesson = unit?.lessonList.find(({ id }) => id === Number(unit.lessonOrder[0]));
    if (unit && lesson && !this.isCourseFinished) {
      this.openUnit(unit, lesson);
      return;
    }
    // Who has caught up with a lesson of an earlier unit was asked after the last one.
    if (!lesson)
      runInAction(() => {
        this.stores.courseStore.showFeedbackCourse = true;
      });
    this.navigatorDelegate.resetToRoot();
  };

  /** Shows how a lesson of the unit went. */
  readonly lookBack = (lessonCourse: CourseLesson): void => {
    this.eventBus.publish(createAction(ActionType.COURSE__SELECT_LESSON, { lessonCourse }));
    this.navigatorDelegate.push(ScreenName.COURSE_END_GAME_SCREEN);
  };

  /** Opens a lesson of the unit that was left out. */
  readonly catchUp = (lessonCourse: CourseLesson): void => {
    const { unitCourse } = this.stores.courseStore;
    if (unitCourse) this.openUnit(unitCourse, lessonCourse, lessonCourse);
  };

  /** The last lesson of a unit may have been played before the others. */
  isFinished({ _id, lessonList }: ObservableUnitCourse): boolean {
    const { courseStore } = this.stores;
    const progress = getUnitLessons(courseStore, courseStore.courseDetail?._id, _id);
    return lessonList.every(({ id }) => progress[id]?.isFinish);
  }

  get isCourseFinished(): boolean {
    return this.getUnits().every((unit) => this.isFinished(unit));
  }

  /** This screen lies below the units that it opens, and shows again when one is finished. */
  private readonly celebrate = (): void =>
    runInAction(() => {
      this.observableScreen.unit = this.stores.courseStore.unitCourse;
      this.observableScreen.round += 1;
    });

  private getUnits(): ObservableUnitCourse[] {
    const { courseDetail, units } = this.stores.courseStore;
    return courseDetail ? getOrderedUnits(courseDetail, units) : [];
  }

  private findNextUnit(): ObservableUnitCourse | undefined {
    const ordered = this.getUnits();
    const index = ordered.findIndex(({ _id }) => _id === this.stores.courseStore.unitCourse?._id);
    return index < 0 ? undefined : ordered[index + 1];
  }

  /** @param item the lesson to open at once */
  private openUnit(unitCourse: ObservableUnitCourse, lessonCourse: CourseLesson, item?: CourseLesson): void {
    this.eventBus.publish(createAction(ActionType.COURSE__SELECT_UNIT, { unitCourse }));
    this.eventBus.publish(createAction(ActionType.COURSE__SELECT_LESSON, { lessonCourse }));
    this.navigatorDelegate.push(ScreenName.LESSON_DETAIL_SCREEN, {
      ...createLessonDetailParams(this.stores.courseStore, unitCourse),
      onBack: this.fetchProgressCourse,
      nextUnit: this.celebrate,
      item,
      backToRoot: true,
    });
  }
}
