import { get } from "@/core/config/remoteSettings";
import type { ObservableGoCourse } from "@/state/video/ObservableGoCourse";

/** Letters without their marks, in small, with hyphens for all else. */
const toSlug = (title: string) =>
  title
    .normalize("NFD")
    .replace(/\p{M}/gu, "")
    .replace(/đ/gi, "d")
    .toLowerCase()
    .replace(/[^\p{L}\p{N}]+/gu, "-")
    .replace(/^-|-$/g, "");

/** The address under which others find a collection. */
export function generateShareCourseUrl({
  courseID,
  title,
}: Pick<ObservableGoCourse, "courseID" | "title">): string {
  const { baseUrl, key, course } = get("shareDataCourse");
  if (!courseID) return baseUrl;
  return [baseUrl, key, course.uri, encodeURIComponent(toSlug(title) || courseID), courseID].join("/");
}
