import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { convertToObservableNewCourse } from "@/state/content/convertToObservableNewCourse";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { CourseList } from "../../service/CourseList";
import { hasFailed } from "../../service/hasFailed";
import type { ObservableNewCourseProgressScreen } from "./ObservableNewCourseProgressScreen";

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
    void this.getCourseAll();
  };

  /** Shows the next page, or asks again for one that could not be had. */
  readonly getCourseAll = async (): Promise<void> => {
    const { position } = this.observableScreen;
    const { allCourseProgress } = this.courseStore;
    const ids = allCourseProgress.slice(position, position + PAGE).map(({ courseId }) => String(courseId));
    // Asked for no ids, the service would answer with every course.
    if (ids.length === 0) {
      this.setState(ActivityState.INACTIVE);
      return;
    }
    this.setState(ActivityState.ACTIVE);
    const answer = await this.eventBus
      .request(ActionType.NEW_COURSE__BY_IDS_FETCH, { ids })
      .catch(() => undefined);
    if (answer && !hasFailed(answer.data) && answer.data.list) this.showPage(ids, answer.data.list);
    else this.setState(ActivityState.ERROR);
  };

  /** The course opens from the screen below. */
  readonly goToCourseDetailNew = (course: ObservableNewCourse): void => {
    this.back();
    this.navigateCourseDetailNew?.(course);
  };

  readonly back = (): void => this.navigatorDelegate.dismissScreen();

  private showPage(ids: readonly string[], list: CourseList["list"]): void {
    const getPosition = ({ id }: { id: number }) => ids.indexOf(String(id));
    const sorted = [...list].sort((one, other) => getPosition(one) - getPosition(other));
    const { observableScreen } = this;
    runInAction(() => {
      observableScreen.position += PAGE;
      observableScreen.fetchState = ActivityState.INACTIVE;
      observableScreen.learningCourseArr = sorted.map(convertToObservableNewCourse);
    });
  }

  private setState(state: ActivityState): void {
    runInAction(() => {
      this.observableScreen.fetchState = state;
    });
  }
}
