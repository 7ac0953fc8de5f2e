import type { z } from "zod";
import { get } from "@/core/config/remoteSettings";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { isRecord } from "@/core/utils/isRecord";
import { reportFailure } from "@/core/utils/reportFailure";
import type { ShortCutGroup } from "../records/LessonPlayData";
import type { CourseList, CourseListParams } from "./CourseList";
import { courseAnswers } from "./courseAnswers";
import { IOStorageFacade } from "./IOStorageFacade";
import { type FailureMarker, isFailureMarker } from "./isFailureMarker";

/** What lies in a value under the names of a path such as "data.group". */
const getPart = (value: unknown, path: string): unknown =>
  path.split(".").reduce((part, name) => (part as Record<string, unknown> | undefined)?.[name], value);

interface CourseDetailRequest {
  id: string | number;
  mode?: string;
  /** Where the content lies that the device already holds. */
  relation_url: string;
}

const FAILED: FailureMarker = { error: true };
const NOBODY: Asker = { isPersonal: false };
const courseFiles = new IOStorageFacade();

function check<Body>(rule: z.ZodType<Body>, answer: unknown): Body | FailureMarker {
  if (isFailureMarker(answer)) return FAILED;
  const result = rule.safeParse(answer);
  if (!result.success) reportFailure(result.error, "Course service");
  return result.success ? result.data : FAILED;
}

/** For whom the answer is put in order. Without a token, that is whoever is signed in by then. */
interface Asker {
  isPersonal: boolean;
  accessToken?: string;
}

async function fetchBody(address: string, { isPersonal, accessToken }: Asker = NOBODY): Promise<unknown> {
  const request = createRequest("GET", address, "", { credentials: { accessToken } });
  try {
    return (await httpClient.request<unknown>({ ...request, isPersonal })).data;
  } catch {
    return FAILED;
  }
}

/** The answer's body, or the failure marker, also for one that breaks the rule: callers decide what a failure means. */
const load = async <Body>(rule: z.ZodType<Body>, address: string, asker?: Asker) =>
  check(rule, await fetchBody(address, asker));

const ask = <Body>(rule: z.ZodType<Body>, path: string, asker?: Asker) =>
  load(rule, get("hostApiCourse") + path, asker);
const encode = (values: readonly unknown[]) => values.map((value) => encodeURIComponent(String(value)));

/** What the course service is asked. No operation throws. */
export const CourseApi = {
  load,
  ask,

  apiCourses({ mode = "live", start, limit, feature, options }: CourseListParams, accessToken?: string) {
    const sort = mode === "preview" ? "updated_at:DESC" : "priority:ASC";
    const tags = encode(options?.tags ?? []);
    return ask<CourseList>(
      courseAnswers.courses,
      [
        `get-course-showcase?_sort=${sort}&enable=true&public=true&mode=${mode}`,
        feature && "feature=true",
        start && `_start=${start}`,
        limit && `_limit=${limit}`,
        tags.length > 0 && `tag=${tags.join(",")}`,
      ]
        .filter(Boolean)
        .join("&"),
      { isPersonal: true, accessToken },
    );
  },

  apiCoursesByIds({ ids }: { ids: readonly (string | number)[] }) {
    const wanted = encode(ids).map((id) => `&identify=${id}`);
    const path = "get-course-showcase?_sort=priority:ASC&enable=true&public=true&mode=live";
    return ask<CourseList>(courseAnswers.courses, path + wanted.join(""));
  },

  /** Also answers with the failure marker when the content that the device holds is still the newest. */
  async apiCourseDetail({ id, mode = "live", relation_url }: CourseDetailRequest) {
    const course = await ask(
      courseAnswers.course,
      `get-showcase-by-course-id?id=${encodeURIComponent(id)}&mode=${mode}`,
    );
    if (isFailureMarker(course)) return FAILED;
    const address = course.relation_url;
    if (!address || address === relation_url) return FAILED;
    try {
      const { data } = await courseFiles.fetchCacheData(address, address, courseAnswers.content);
      if (!data) return FAILED;
      return { ...data, course: { ...data.course, relation_url: address }, relation_url: address };
    } catch {
      return FAILED;
    }
  },

  async apiTakeShortCutToPlay({
    id,
    indexGroup,
  }: {
    id: string | number;
    indexGroup: number;
  }): Promise<Partial<ShortCutGroup>> {
    const template = get("apiTakeShortCutPlayUrl");
    if (!template) return {};
    const address = template
      .replace("{0}", encodeURIComponent(id))
      .replace("{1}", encodeURIComponent(indexGroup));
    const data = await fetchBody(address);
    if (isFailureMarker(data) || (isRecord(data) && data.err)) return {};
    const group = check(courseAnswers.shortCut, getPart({ data }, get("parseResultTakeShortCutPlay")));
    return isFailureMarker(group) ? {} : group;
  },
};
