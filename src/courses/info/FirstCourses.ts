import { constants } from "@/core/tables/constants";
import type { CourseListParams } from "../service/CourseList";

const PAGE_SIZE = constants.NUMBER_GET_MORE_ITEM;
/** Whoever comes later has not come straight from the start, and gets the catalogue as it is by then. */
const FRESH_MS = 10_000;

const isFirstPage = ({ mode = "live", start, limit, feature, options }: CourseListParams) =>
  mode === "live" && !start && limit === PAGE_SIZE && !feature && !options?.tags?.length;

/** The first page of the catalogue, asked for while the learner's database opens: it is the same for everybody. */
export class FirstCourses<Answer> {
  private ahead?: { answer: Promise<Answer>; time: number };

  constructor(private readonly fetchCourses: (params: CourseListParams) => Promise<Answer>) {}

  fetchAhead(): void {
    const answer = this.fetchCourses({ limit: PAGE_SIZE });
    this.ahead = { answer, time: Date.now() };
    // The connection may be back when the tab asks.
    answer.catch(() => {
      this.ahead = undefined;
    });
  }

  /** What was fetched ahead serves once: who asks again wants news. */
  readonly fetch = (params: CourseListParams): Promise<Answer> => {
    const { ahead } = this;
    if (!ahead || !isFirstPage(params)) return this.fetchCourses(params);
    this.ahead = undefined;
    return Date.now() - ahead.time < FRESH_MS ? ahead.answer : this.fetchCourses(params);
  };
}
