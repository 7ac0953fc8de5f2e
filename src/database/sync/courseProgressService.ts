import { get } from "@/core/config/remoteSettings";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { CodedError } from "@/core/utils/CodedError";
import { isRecord } from "@/core/utils/isRecord";

/** How far a learner has come in a course: its units by id, beside facts about the whole. */
export interface SyncedCourseProgress {
  /** The time of the last change, as ISO text. */
  lastestUpdate?: string;
  [name: string]: unknown;
}

interface Credentials {
  token: string;
}

/** An error page or an error record says nothing of what the service holds, least of all that it holds nothing. */
export function assertProgress(answer: unknown): void {
  const isFailure = isRecord(answer) ? answer.error : answer && !Array.isArray(answer);
  if (isFailure) throw new CodedError(ErrorCode.GENERAL__INVALID_DATA, "Course progress could not be read.");
}

/** Progress of all courses. An empty answer means that there is none. */
export async function getAllCourseProgressByUserId({
  token,
}: Credentials): Promise<{ courseId: string; unitProgress: SyncedCourseProgress }[]> {
  const credentials = { accessToken: token };
  const request = createRequest("GET", get("hostApiCourse"), "get-all-course-progress", { credentials });
  const { data } = await httpClient.request(request);
  assertProgress(data);
  return Array.isArray(data) ? data : [];
}

export async function updateCourseProgress({
  token,
  ...body
}: Credentials & { courseId: string; unitProgress: SyncedCourseProgress }): Promise<void> {
  const credentials = { accessToken: token };
  await httpClient.request(
    createRequest("POST", get("hostApiCourse"), "update-course-progress", { body, credentials }),
  );
}
