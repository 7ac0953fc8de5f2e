import type { CourseShowcase } from "@/state/content/CourseShowcase";

/** A page of the catalogue. */
export interface CourseList {
  list: CourseShowcase[];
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
