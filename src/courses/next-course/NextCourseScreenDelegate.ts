/*
 * Holds the state of the course suggestions and the actions on it. `init` gives the list state a
 * loader, which fetches the ranked courses and keeps the first few. The view reports the slide in
 * view through `setIndex`, and `learnNow` reads that index back to announce the chosen course
 * before it leaves the screen.
 */
import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableNewCourseListState } from "../catalogue/NewCourseDelegate";
import { CourseDescriptions } from "../translation/CourseDescriptions";
import { fetchNextCourses } from "./fetchNextCourses";

export class ObservableNextCourseScreen extends ObservableScreen {
  readonly newCourseList: ObservableNewCourseListState;
  /** The position of the course in view. */
  @observable accessor activeIndex = 0;

  /** @param currentId the course that the learner comes from */
  constructor(currentId?: string | number) {
    // Has to run before `this` is used below.
    super();
    // Numeric ids become text, so 7 is kept as "7". The check for undefined comes first because
    // `String(undefined)` would give the word "undefined" as an id.
    this.newCourseList = new ObservableNewCourseListState(
      currentId === undefined ? undefined : String(currentId),
    );
  }
}

/**
 * Ties the action to its payload type. `_id` is all that a receiver may count on, even though
 * `learnNow` passes the whole course.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.GO_TO_NEW_COURSE]: { courseMiniDetail: Pick<ObservableNewCourse, "_id"> };
  }
}

/** More would be a catalogue, not an advice. */
const MOST = 5;

/** Suggests what to learn after a course. */
export class NextCourseScreenDelegate {
  readonly descriptions: CourseDescriptions;

  constructor(private readonly screen: OpenScreen<object, ObservableNextCourseScreen>) {
    const { newCourseList } = screen.observableScreen;
    // Takes a function and not the array, as the list is still to be loaded at this point; each
    // call reads the courses of that moment.
    this.descriptions = new CourseDescriptions(screen, () => newCourseList.courseListArray);
  }

  readonly init = (): void => {
    const { newCourseList } = this.screen.observableScreen;
    // `fetchNextCourses` sorts the nearest levels first and finished courses last, so the cut at
    // `MOST` drops the least fitting: of eight courses, the last three go. The cut must stay after
    // the sorting. The promise is not awaited here.
    void newCourseList.start(async () => ({
      items: (await fetchNextCourses(this.screen, newCourseList.excludedId ?? "")).slice(0, MOST),
      noMore: true,
    }));
  };

  readonly setIndex = (position: number): void =>
    runInAction(() => {
      // Sets the index within an action, as the view observes it.
      this.screen.observableScreen.activeIndex = position;
    });

  /** The course tab is opening the course already when it comes back into view. */
  readonly learnNow = (): void => {
    const { newCourseList, activeIndex } = this.screen.observableScreen;
    const courseMiniDetail = newCourseList.courseListArray[activeIndex];
    // With an empty list there is no course at the index, so nothing is published and the screen
    // just closes. Otherwise the action goes out before the reset, so that it is under way when
    // the root comes back into view.
    if (courseMiniDetail)
      this.screen.eventBus.publish(createAction(ActionType.GO_TO_NEW_COURSE, { courseMiniDetail }));
    this.screen.navigatorDelegate.resetToRoot();
  };

  readonly later = (): void => this.screen.navigatorDelegate.resetToRoot();
}
