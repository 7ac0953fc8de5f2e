import { getCatNameByID } from "./getCatNameByID";

/** Where the statistics say that a video came from. */
export function sourceForTracking(source?: string, categoryId?: string): { source?: string } {
  if (source) return { source };
  return categoryId ? { source: getCatNameByID(categoryId) } : {};
}
