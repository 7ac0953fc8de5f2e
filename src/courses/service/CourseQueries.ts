import type { z } from "zod";
import { reportFailure } from "@/core/utils/reportFailure";
import type { CourseContext } from "../records/CourseContext";
import type { LessonPlayData } from "../records/LessonPlayData";
import { CourseApi } from "./CourseApi";
import { courseAnswers } from "./courseAnswers";
import { IOStorageFacade } from "./IOStorageFacade";
import { isFailureMarker } from "./isFailureMarker";

const courseFiles = new IOStorageFacade();

/**
 * A downloaded lesson is played without the network, so the last answer of each address is kept. What breaks the rule,
 * such as the page of a Wi-Fi network, never takes its place.
 */
async function loadOrRecall<Body>(rule: z.ZodType<Body>, address: string): Promise<Body | undefined> {
  const answer = await CourseApi.load(rule, address);
  if (isFailureMarker(answer)) return courseFiles.readFile(address, rule);
  await courseFiles.keep(address, answer).catch((failure) => reportFailure(failure, "Keeping a lesson"));
  return answer;
}

/** What the sagas ask for. Those that fail give nothing, or the failure marker. */
export const CourseQueries = {
  getCoursesQuery: CourseApi.apiCourses,
  getCoursesByIdsQuery: CourseApi.apiCoursesByIds,
  getCourseDetailQuery: CourseApi.apiCourseDetail,
  getTakeShortCutQueryToPlayGame: (id: string | number, indexGroup: number) =>
    CourseApi.apiTakeShortCutToPlay({ id, indexGroup }),

  getCourseTagsQuery: () => CourseApi.ask(courseAnswers.tags, "get-course-tags"),

  /** The ids of courses that suit those who liked this one. */
  getCourseSuggestQuery: ({ id }: { id: string | number }) =>
    CourseApi.ask(courseAnswers.courseIds, `get-course-suggest?id=${encodeURIComponent(id)}`),

  /** The words that the lessons of a course share. */
  getCourseContextsQuery: ({ pathContext }: { pathContext: string }) =>
    loadOrRecall<CourseContext[]>(courseAnswers.words, pathContext),

  /** `id` is the lesson's; its questions lie at `path`. */
  getQuestionQueryToPlayGame: (_id: string | number, path: string) =>
    loadOrRecall<LessonPlayData>(courseAnswers.lesson, path),

  getPatchToPlayGame: (path: string) => loadOrRecall(courseAnswers.page, path),
};
