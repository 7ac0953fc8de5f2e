import { constants } from "@/core/tables/constants";
import type { CourseListParams } from "../service/CourseList";

const PAGE_SIZE = constants.NUMBER_GET_MORE_ITEM;
/** Whoever comes later has not come straight from the start, and gets the catalogue as it is by then. */
const FRESH_MS = 10_000;

const isFirstPage = ({ mode = "live", start, limit, feature, options }: CourseListParams) =>
  mode === "live" && !start && limit === PAGE_SIZE && !feature && !options?.tags?.length;

/** The first page of the catalogue, asked for while the learner's database opens. */
export class FirstCourses<Answer> {
  private ahead?: { answer: Promise<Answer | undefined>; time: number };

  constructor(
    private readonly fetchCourses: (params: CourseListParams, accessToken?: string) => Promise<Answer>,
  ) {}

  /** @param accessToken the learner's, as nobody is known to be signed in yet: the next pages go on in their order */
  fetchAhead(accessToken: string): void {
    // The connection may be back when the tab asks, and only then can a refused token be renewed.
    const answer = this.fetchCourses({ limit: PAGE_SIZE }, accessToken).catch(() => undefined);
    this.ahead = { answer, time: Date.now() };
  }

  /** The next learner has an order of their own. */
  forget(): void {
    this.ahead = undefined;
  }

  /** What was fetched ahead serves once: who asks again wants news. */
  readonly fetch = async (params: CourseListParams): Promise<Answer> => {
    const { ahead } = this;
    if (!ahead || !isFirstPage(params)) return this.fetchCourses(params);
    this.forget();
    const answer = Date.now() - ahead.time < FRESH_MS ? await ahead.answer : undefined;
    return answer ?? this.fetchCourses(params);
  };
}
