import type { CourseShowcase } from "@/state/content/CourseShowcase";

/** A page of the catalogue. */
export interface CourseList {
  list: CourseShowcase[];
  /** How many rows the page had, with those that could not be read: the next page begins after them all. */
  rowCount?: number;
  /** How many courses there are on all pages. */
  total?: number;
}

export interface CourseListParams {
  /** "preview" shows what is not published yet. */
  mode?: "live" | "preview";
  start?: number;
  limit?: number;
  feature?: boolean;
  options?: { tags?: readonly string[] };
}
