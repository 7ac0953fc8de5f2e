import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { NewCourseDelegate } from "../catalogue/NewCourseDelegate";
import type { ObservableNextCourseScreen } from "./ObservableNextCourseScreen";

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
