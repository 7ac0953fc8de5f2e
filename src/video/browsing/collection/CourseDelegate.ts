import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { ObservableGoCourse } from "@/state/video/ObservableGoCourse";

/** A video collection as the server describes it in short. */
export type CourseMiniDetail = Readonly<Record<string, unknown>>;

/** For the whole run: what a collection is called and shows hardly changes. */
const cache = new Map<string, CourseMiniDetail>();

export class CourseDelegate {
  constructor(private readonly eventBus: EventBus) {}

  /** Undefined for a collection that is gone. */
  async fetchCoursesDetail(id: string): Promise<CourseMiniDetail | undefined> {
    const known = cache.get(id);
    if (known) return known;
    const { data } = await this.eventBus.request(ActionType.GO_COURSE_SIMPLE__BY_ID_FETCH, { id });
    if (!data || data.error) return undefined;
    cache.set(id, data);
    return data;
  }
}

type Collection = ConstructorParameters<typeof ObservableGoCourse>[0];

/** Whatever is missing in a short record is empty. */
export const toCollection = (course: CourseMiniDetail | ObservableGoCourse): ObservableGoCourse =>
  new ObservableGoCourse({
    courseID: "",
    title: "",
    description: "",
    backdrop: "",
    difficulty: 0,
    difficultyDescription: "",
    primaryCategory: "",
    ...(course as Partial<Collection>),
  });
