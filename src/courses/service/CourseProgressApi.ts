import { get } from "@/core/config/remoteSettings";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { isRecord } from "@/core/utils/isRecord";
import {
  assertReadable,
  getAllCourseProgressByUserId,
  updateCourseProgress,
} from "@/database/sync/courseProgressService";
import type { CourseProgressRecord } from "@/state/course/CourseProgressRecord";
import { courseAnswers } from "./courseAnswers";

export interface LearnerSummary {
  /** The number of lessons with progress, by course. */
  courseProgress?: Record<string, number>;
  /** The learner's courses, the latest first. */
  sortedCourse?: { courseId: string | number }[];
}

async function ask<Body extends object>(path: string, token: string): Promise<Body | undefined> {
  const request = createRequest("GET", get("hostApiCourse"), path, null, null, { accessToken: token });
  const { data } = await httpClient.request(request);
  assertReadable(data);
  return isRecord(data) ? (data as Body) : undefined;
}

/** The signed-in learner's progress on the course service. Failures reach the caller. */
export const CourseProgressApi = {
  updateCourseProgress,
  getAllCourseProgressByUserId,

  getCourseProgressByIdQuery: ({ courseId, token }: { courseId: string; token: string }) =>
    ask<CourseProgressRecord>(`get-course-progress?courseId=${encodeURIComponent(courseId)}`, token),

  getCourseProgressByUserId: async ({ token }: { token: string }): Promise<LearnerSummary> =>
    courseAnswers.summary.parse((await ask("get-course-progress-by-user-id", token)) ?? {}),
};
