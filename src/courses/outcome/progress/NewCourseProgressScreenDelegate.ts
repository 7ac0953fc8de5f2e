/*
 * Holds the state of the course progress screen and fills it in pages of ten. The store's progress
 * list supplies the ids, cut out at the current position, and the courses themselves are fetched
 * over the event bus. The position moves on when a page has arrived, so the same method serves
 * both for the next page and for a retry.
 */
import { observable, observableRef, runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { NewCourseDelegate } from "../../catalogue/NewCourseDelegate";

export interface CourseProgressParams {
  /** Opens the chosen course, after this screen has closed. */
  navigateCourseDetailNew?(course: ObservableNewCourse): void;
}

/**
 * Merges the parameters of this screen into the shared interface, under its name. This exists for
 * the type checker and leaves nothing at run time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.NEW_COURSE_PROGRESS_SCREEN]: CourseProgressParams;
  }
}

export class ObservableNewCourseProgressScreen extends ObservableScreen {
  /**
   * Replaced as a whole by each page that arrives; pages are not joined.
   */
  @observableRef accessor learningCourseArr: readonly ObservableNewCourse[] = [];
  /** How many of the learner's courses were asked for. */
  @observable accessor position = 0;
  @observable accessor fetchState = ActivityState.ACTIVE;
}

const PAGE = 10;

/** Lists the courses that the learner has begun, page by page. */
export class NewCourseProgressScreenDelegate {
  constructor(private readonly screen: OpenScreen<CourseProgressParams, ObservableNewCourseProgressScreen>) {}

  /**
   * Ten courses fit on one page and need no button; eleven do.
   */
  get hasPages(): boolean {
    return this.screen.rootStore.courseStore.allCourseProgress.length > PAGE;
  }

  /** Shows the first page. */
  readonly init = (): void => {
    // Must come before the fetch, which reads the position as soon as it is called.
    runInAction(() => {
      this.screen.observableScreen.position = 0;
    });
    void this.fetchCourseAll();
  };

  /** Shows the next page, or asks again for one that could not be had. */
  readonly fetchCourseAll = async (): Promise<void> => {
    const { position } = this.screen.observableScreen;
    const { allCourseProgress } = this.screen.rootStore.courseStore;
    // The cut may be short or empty: of 25 courses, position 20 gives five ids and position 30
    // none.
    const ids = allCourseProgress.slice(position, position + PAGE).map(({ courseId }) => String(courseId));
    if (ids.length === 0) {
      this.setState(ActivityState.INACTIVE);
      return;
    }
    this.setState(ActivityState.ACTIVE);
    const courses = await NewCourseDelegate.fetchByIds(this.screen.eventBus, ids);
    // A failure leaves position and courses alone, so the next call asks for the same ids.
    if (courses) this.showPage(courses);
    else this.setState(ActivityState.ERROR);
  };

  /** The course opens from the screen below. */
  readonly goToCourseDetailNew = (course: ObservableNewCourse): void => {
    this.back();
    this.screen.passedProps.navigateCourseDetailNew?.(course);
  };

  readonly back = (): void => this.screen.navigatorDelegate.dismissScreen();

  private showPage(courses: ObservableNewCourse[]): void {
    const { observableScreen } = this.screen;
    runInAction(() => {
      // Moves by a full page even if fewer courses came, and in one action with the courses, so
      // that observers do not see a new position beside the old page.
      observableScreen.position += PAGE;
      observableScreen.fetchState = ActivityState.INACTIVE;
      observableScreen.learningCourseArr = courses;
    });
  }

  private setState(state: ActivityState): void {
    runInAction(() => {
      this.screen.observableScreen.fetchState = state;
    });
  }
}
