import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { getAnswerType } from "@/core/actions/getAnswerType";
import { ActivityState } from "@/core/enums/ActivityState";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import type { CourseRecord } from "@/state/content/CourseRecord";
import { convertToObservableNewCourse } from "@/state/content/convertToObservableNewCourse";
import type { CourseList, CourseListParams } from "../service/CourseList";
import type { CourseSearch } from "./CourseSearch";
import { matchesText } from "./matchesText";
import type { ObservableNewCourseListState } from "./ObservableNewCourseListState";

interface ListRequest {
  mode?: CourseListParams["mode"];
  options?: Partial<CourseSearch>;
  /** The page size; without it the service decides. */
  number?: number;
}

const ALL = -1;

/** Fills a list of courses. */
export class NewCourseDelegate {
  /** How many courses the service has sent, of which a search may have kept fewer. */
  private received = 0;
  /** Changes with every reset: answers to what was asked before it come too late. */
  private round = 0;

  constructor(
    private readonly eventBus: EventBus,
    private readonly state: ObservableNewCourseListState,
  ) {}

  /** Adds the next page. The service knows no words to search for, so such a search looks at all courses. */
  readonly fetch = ({ mode = "live", options, number }: ListRequest = {}, onDone?: () => void): void => {
    const { tags = [], text = "" } = options ?? {};
    const limit = text ? ALL : number;
    const request = { mode, start: this.received, limit, options: { tags } };
    this.request(ActionType.NEW_COURSES___FETCH, request, ({ list, total }) => {
      this.received += list.length;
      const found = text ? list.filter((course) => matches(course, text)) : list;
      this.add(found);
      this.state.totalCount = text ? found.length : (total ?? this.received);
      this.state.noMore = limit === undefined || limit === ALL || list.length < limit;
      if (total !== undefined && this.received >= total) this.state.noMore = true;
      onDone?.();
    });
  };

  /** Fills the list with courses that suit those who liked this one. */
  readonly fetchSuggestCourse = (id: string | number): void => {
    this.reset();
    this.request(ActionType.SUGGEST_NEW_COURSE__BY_ID_FETCH, { id }, ({ list }) => this.setCourses(list));
  };

  readonly fetchTags = (): void => {
    this.eventBus.pubsub(
      createAction(ActionType.NEW_COURSES_TAGS___FETCH, {}),
      group(
        once(ActionType.NEW_COURSES_TAGS___FETCH_SUCCEEDED, ({ data }: { data: readonly string[] }) =>
          runInAction(() => {
            this.state.tags = data;
          }),
        ),
        once(ActionType.NEW_COURSES_TAGS___FETCH_FAILED, () => {}),
      ),
    );
  };

  readonly reset = (): void => {
    this.round += 1;
    this.received = 0;
    runInAction(() => {
      const { INACTIVE: fetchState } = ActivityState;
      Object.assign(this.state, { courseList: undefined, noMore: false, totalCount: 0, fetchState });
    });
  };

  /** Shows these courses in place of fetched ones. */
  readonly setCourses = (courses: readonly CourseRecord[]): void => {
    this.reset();
    runInAction(() => {
      this.add(courses);
      this.state.totalCount = courses.length;
      this.state.noMore = true;
    });
  };

  private request(type: ActionType, payload: object, onList: (answer: CourseList) => void): void {
    const { state, round } = this;
    if (state.fetchState === ActivityState.ACTIVE) return;
    const setState = (fetchState: ActivityState) => {
      state.fetchState = fetchState;
    };
    runInAction(() => setState(ActivityState.ACTIVE));
    const answer = (work: () => void) => round === this.round && runInAction(work);
    this.eventBus.pubsub(
      createAction(type, payload),
      group(
        once(getAnswerType(type, "SUCCEEDED")!, ({ data }: { data: CourseList }) =>
          answer(() => {
            setState(ActivityState.INACTIVE);
            onList(data);
          }),
        ),
        once(getAnswerType(type, "FAILED")!, () => answer(() => setState(ActivityState.ERROR))),
      ),
    );
  }

  private add(courses: readonly CourseRecord[]): void {
    const known = this.state.courseList ?? new Map();
    const added = courses.map((course) => [String(course.id), convertToObservableNewCourse(course)] as const);
    this.state.courseList = new Map([...known, ...added]);
  }
}

const matches = ({ title, description }: CourseRecord, text: string) =>
  matchesText(text, [title, description]);
