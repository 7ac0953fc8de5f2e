import { get } from "@/core/config/remoteSettings";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { isRecord } from "@/core/utils/isRecord";
import {
  assertProgress,
  getAllCourseProgressByUserId,
  updateCourseProgress,
} from "@/database/sync/courseProgressService";
import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import { courseAnswers } from "./courseAnswers";

export interface LearnerSummary {
  /** How many lessons the learner has finished, by course. */
  courseProgress?: Record<string, number>;
  /** The ids of the courses whose final exam the learner has passed. */
  passedExams?: string[];
  /** The learner's courses, the latest first. */
  sortedCourse?: { courseId: string | number }[];
}

async function ask<Body extends object>(path: string, token: string): Promise<Body | undefined> {
  const request = createRequest("GET", get("hostApiCourse"), path, { credentials: { accessToken: token } });
  const { data } = await httpClient.request(request);
  assertProgress(data);
  return isRecord(data) ? (data as Body) : undefined;
}

/** The signed-in learner's progress on the course service. Failures reach the caller. */
export const CourseProgressApi = {
  updateCourseProgress,

  /** By course. */
  getAllCourseProgressByUserId: async (credentials: {
    token: string;
  }): Promise<Map<string, CourseProgressRecord>> => {
    const rows = courseAnswers.allProgress.parse(await getAllCourseProgressByUserId(credentials));
    return new Map(
      rows.map(({ courseId, unitProgress }) => [courseId, unitProgress as CourseProgressRecord]),
    );
  },

  getCourseProgressByIdQuery: ({ courseId, token }: { courseId: string; token: string }) =>
    ask<CourseProgressRecord>(`get-course-progress?courseId=${encodeURIComponent(courseId)}`, token),

  getCourseProgressByUserId: async ({
    token,
  }: {
    token: string;
  }): Promise<Pick<LearnerSummary, "sortedCourse">> =>
    courseAnswers.summary.parse((await ask("get-course-progress-by-user-id", token)) ?? {}),
};
