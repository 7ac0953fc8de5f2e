import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { NewCourseDelegate } from "../catalogue/NewCourseDelegate";
import { ObservableNewCourseListState } from "../catalogue/ObservableNewCourseListState";

export class ObservableNextCourseScreen extends ObservableScreen {
  readonly newCourseList: ObservableNewCourseListState;
  /** The position of the course in view. */
  @observable accessor activeIndex = 0;

  /** @param currentId the course that the learner comes from */
  constructor(currentId?: string | number) {
    super();
    this.newCourseList = new ObservableNewCourseListState(
      currentId === undefined ? undefined : String(currentId),
    );
  }
}

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.GO_TO_NEW_COURSE]: { courseMiniDetail: Pick<ObservableNewCourse, "_id"> };
  }
}

/** Suggests what to learn after a course. */
export class NextCourseScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableNextCourseScreen,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "resetToRoot">,
    private readonly courseDelegate: Pick<NewCourseDelegate, "fetchSuggestCourse">,
  ) {}

  readonly init = (): void =>
    this.courseDelegate.fetchSuggestCourse(this.observableScreen.newCourseList.excludedId ?? "");

  readonly setIndex = (position: number): void =>
    runInAction(() => {
      this.observableScreen.activeIndex = position;
    });

  /** The course tab is opening the course already when it comes back into view. */
  readonly learnNow = (): void => {
    const { newCourseList, activeIndex } = this.observableScreen;
    const courseMiniDetail = newCourseList.courseListArray[activeIndex];
    if (courseMiniDetail)
      this.eventBus.publish(createAction(ActionType.GO_TO_NEW_COURSE, { courseMiniDetail }));
    this.navigatorDelegate.resetToRoot();
  };

  readonly later = (): void => this.navigatorDelegate.resetToRoot();
}
