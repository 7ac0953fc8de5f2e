import { getCategoryNameByID } from "./getCategoryNameByID";

/** Where the statistics say that a video came from. */
export function sourceForTracking(source?: string, categoryId?: string): { source?: string } {
  if (source) return { source };
  return categoryId ? { source: getCategoryNameByID(categoryId) } : {};
}
