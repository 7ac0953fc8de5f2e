import { computed, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { toSearchText } from "@/core/text/toSearchText";
import type { CourseShowcase } from "@/state/content/CourseShowcase";
import { convertToObservableNewCourse } from "@/state/content/convertToObservableNewCourse";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { PagedList } from "@/ui-framework/lists/PagedList";
import type { CourseListParams } from "../service/CourseList";
import { isFailureMarker } from "../service/isFailureMarker";

/** What the catalogue is narrowed by. */
export interface CourseSearch {
  tags: readonly string[];
  /** Part of a course's title or description. */
  text: string;
}

/** A list of courses that grows page by page. */
export class ObservableNewCourseListState extends PagedList<ObservableNewCourse> {
  /** What the courses can be narrowed by. */
  @observableRef accessor tags: readonly string[] = [];
  /** What the learner is studying, the latest first. */
  @observableRef accessor learningCourseArr: readonly ObservableNewCourse[] = [];

  /** @param excludedId a course that is not offered */
  constructor(readonly excludedId?: string) {
    super(({ _id }) => String(_id));
  }

  /** By id. */
  get courseList() {
    return this.byKey;
  }

  @computed get courseListArray(): readonly ObservableNewCourse[] {
    return (this.items ?? []).filter(({ _id }) => String(_id) !== this.excludedId);
  }
}

/** Whether one of the texts holds what was typed, whatever its case and accents. */
const matchesText = (typed: string, texts: readonly (string | undefined)[]): boolean =>
  texts.some((text = "") => toSearchText(text).includes(toSearchText(typed)));

interface ListRequest {
  mode?: CourseListParams["mode"];
  options?: Partial<CourseSearch>;
  /** The page size; without it the service decides. */
  number?: number;
}

const ALL = -1;

/** Fills a list of courses. */
export class NewCourseDelegate {
  /** The courses in the order of the ids; nothing when they cannot be had. */
  static async fetchByIds(
    eventBus: EventBus,
    ids: readonly string[],
  ): Promise<ObservableNewCourse[] | undefined> {
    // Asked for no ids, the service would answer with every course.
    if (ids.length === 0) return [];
    const answer = await eventBus
      .request(ActionType.NEW_COURSE__BY_IDS_FETCH, { ids })
      .catch(() => undefined);
    if (!answer || isFailureMarker(answer.data)) return undefined;
    const getPosition = ({ id, identify = id }: CourseShowcase) => ids.indexOf(String(identify));
    return toModels([...answer.data.list].sort((one, other) => getPosition(one) - getPosition(other)));
  }

  constructor(
    private readonly eventBus: EventBus,
    private readonly state: ObservableNewCourseListState,
  ) {}

  /** Begins another list. The service knows no words to search for, so such a search looks at all courses. */
  readonly fetch = ({ mode = "live", options, number }: ListRequest = {}): void => {
    const { tags = [], text = "" } = options ?? {};
    const limit = text ? ALL : number;
    this.state.clear();
    const fetchPage = async (start: number, limit?: number) => {
      const request = { mode, start, limit, options: { tags } };
      const { data } = await this.eventBus.request(ActionType.NEW_COURSES___FETCH, request);
      const { list, total, rowCount = list.length } = data;
      const cursor = start + rowCount;
      const isWhole = limit === undefined || limit === ALL;
      return {
        items: toModels(text ? list.filter((course) => matches(course, text)) : list),
        noMore: isWhole || rowCount < limit || (total !== undefined && cursor >= total),
        cursor,
        totalCount: text ? undefined : total,
      };
    };
    void this.state.start<number>(async ({ cursor: start = 0 }) => {
      const page = await fetchPage(start, limit);
      const isListed = (course: ObservableNewCourse) => this.state.courseList?.has(this.state.getKey(course));
      if (start === 0 || !page.items.some(isListed)) return page;
      // The order follows the learner, who has gone on since the last page: what has moved up would be missed.
      return fetchPage(0, start + (limit ?? 0));
    });
  };

  readonly fetchTags = async (): Promise<void> => {
    try {
      const { data } = await this.eventBus.request(ActionType.NEW_COURSES_TAGS___FETCH);
      runInAction(() => {
        this.state.tags = data;
      });
    } catch {
      // The courses can be browsed without their tags.
    }
  };
}

const toModels = (courses: readonly CourseShowcase[]) =>
  courses.map((course) => convertToObservableNewCourse(course));

const matches = ({ title, description }: CourseShowcase, text: string) =>
  matchesText(text, [title, description]);
