import { get } from "@/core/config/remoteSettings";
import { isRecord } from "@/core/utils/isRecord";
import { reportFailure } from "@/core/utils/reportFailure";
import type { CourseContext } from "../records/CourseContext";
import type { LessonPlayData } from "../records/LessonPlayData";
import { CourseApi } from "./CourseApi";
import type { FailureMarker } from "./FailureMarker";
import { hasFailed } from "./hasFailed";
import { IOStorageFacade } from "./IOStorageFacade";

const courseFiles = new IOStorageFacade();

const areRecords = (list: unknown) => Array.isArray(list) && list.every(isRecord);

const isLesson = (answer: unknown) =>
  isRecord(answer) && areRecords(answer.questions ?? []) && areRecords(answer.contexts ?? []);

/**
 * A downloaded lesson is played without the network, so the last answer of each address is kept.
 * @param hasShape what fails it, such as the page of a Wi-Fi network, never takes the place of the kept answer
 */
async function loadOrRecall<Body>(
  address: string,
  hasShape: (answer: unknown) => boolean,
): Promise<Body | FailureMarker | undefined> {
  const answer = await CourseApi.load<Body>(address);
  if (hasFailed(answer) || !hasShape(answer))
    return (await courseFiles.readFile(address)) as Body | undefined;
  await courseFiles.keep(address, answer).catch((failure) => reportFailure(failure, "Keeping a lesson"));
  return answer;
}

const ask = <Body>(path: string) => CourseApi.load<Body>(get("hostApiCourse") + path);

/** What the sagas ask for. Those that fail give nothing, or the failure marker. */
export const CourseQueries = {
  getCoursesQuery: CourseApi.apiCourses,
  getCoursesByIdsQuery: CourseApi.apiCoursesByIds,
  getCourseDetailQuery: CourseApi.apiCourseDetail,
  getTakeShortCutQueryToPlayGame: (id: string | number, indexGroup: number) =>
    CourseApi.apiTakeShortCutToPlay({ id, indexGroup }),

  getCourseTagsQuery: () => ask<string[]>("get-course-tags"),

  /** The ids of courses that suit those who liked this one. */
  getCourseSuggestQuery: ({ id }: { id: string | number }) =>
    ask<number[]>(`get-course-suggest?id=${encodeURIComponent(id)}`),

  /** The words that the lessons of a course share. */
  getCourseContextsQuery: ({ pathContext }: { pathContext: string }) =>
    loadOrRecall<CourseContext[]>(pathContext, areRecords),

  /** `id` is the lesson's; its questions lie at `path`. */
  getQuestionQueryToPlayGame: (_id: string | number, path: string) =>
    loadOrRecall<LessonPlayData>(path, isLesson),

  getPatchToPlayGame: (path: string) =>
    loadOrRecall<unknown>(path, (page) => typeof page === "string" || isRecord(page)),
};
