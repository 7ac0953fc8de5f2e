import { get } from "@/core/config/remoteSettings";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";

/** How far a learner has come in a course: its units by id, beside facts about the whole. */
export interface CourseProgressRecord {
  /** The time of the last change, as ISO text. */
  lastestUpdate?: string;
  [name: string]: unknown;
}

interface Credentials {
  token: string;
}

/** Progress of all courses. An answer that is no list means that there is none. */
export async function getAllCourseProgressByUserId({
  token,
}: Credentials): Promise<{ courseId: string; unitProgress: CourseProgressRecord }[]> {
  const credentials = { accessToken: token };
  const request = createRequest(
    "GET",
    get("hostApiCourse"),
    "get-all-course-progress",
    null,
    null,
    credentials,
  );
  const { data } = await httpClient.request(request);
  return Array.isArray(data) ? data : [];
}

export async function updateCourseProgress({
  token,
  ...body
}: Credentials & { courseId: string; unitProgress: CourseProgressRecord }): Promise<void> {
  const credentials = { accessToken: token };
  await httpClient.request(
    createRequest("POST", get("hostApiCourse"), "update-course-progress", null, body, credentials),
  );
}
