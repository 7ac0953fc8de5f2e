import { observable, observableRef, runInAction } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { NewCourseDelegate } from "../../catalogue/NewCourseDelegate";

export interface CourseProgressParams {
  /** Opens the chosen course, after this screen has closed. */
  navigateCourseDetailNew?(course: ObservableNewCourse): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.NEW_COURSE_PROGRESS_SCREEN]: CourseProgressParams;
  }
}

export class ObservableNewCourseProgressScreen extends ObservableScreen {
  @observableRef accessor learningCourseArr: readonly ObservableNewCourse[] = [];
  /** How many of the learner's courses were asked for. */
  @observable accessor position = 0;
  @observable accessor fetchState = ActivityState.ACTIVE;
}

const PAGE = 10;

/** Lists the courses that the learner has begun, page by page. */
export class NewCourseProgressScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableNewCourseProgressScreen,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
    private readonly courseStore: ObservableCourseStore,
    private readonly navigateCourseDetailNew?: (course: ObservableNewCourse) => void,
  ) {}

  get hasPages(): boolean {
    return this.courseStore.allCourseProgress.length > PAGE;
  }

  /** Shows the first page. */
  readonly init = (): void => {
    runInAction(() => {
      this.observableScreen.position = 0;
    });
    void this.fetchCourseAll();
  };

  /** Shows the next page, or asks again for one that could not be had. */
  readonly fetchCourseAll = async (): Promise<void> => {
    const { position } = this.observableScreen;
    const { allCourseProgress } = this.courseStore;
    const ids = allCourseProgress.slice(position, position + PAGE).map(({ courseId }) => String(courseId));
    if (ids.length === 0) {
      this.setState(ActivityState.INACTIVE);
      return;
    }
    this.setState(ActivityState.ACTIVE);
    const courses = await NewCourseDelegate.fetchByIds(this.eventBus, ids);
    if (courses) this.showPage(courses);
    else this.setState(ActivityState.ERROR);
  };

  /** The course opens from the screen below. */
  readonly goToCourseDetailNew = (course: ObservableNewCourse): void => {
    this.back();
    this.navigateCourseDetailNew?.(course);
  };

  readonly back = (): void => this.navigatorDelegate.dismissScreen();

  private showPage(courses: ObservableNewCourse[]): void {
    const { observableScreen } = this;
    runInAction(() => {
      observableScreen.position += PAGE;
      observableScreen.fetchState = ActivityState.INACTIVE;
      observableScreen.learningCourseArr = courses;
    });
  }

  private setState(state: ActivityState): void {
    runInAction(() => {
      this.observableScreen.fetchState = state;
    });
  }
}
