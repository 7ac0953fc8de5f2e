import type { CourseContext } from "../../records/CourseContext";

/** Ids come as numbers and as texts. */
export const findContext = (contexts: readonly CourseContext[], id: unknown): CourseContext | undefined =>
  id === undefined ? undefined : contexts.find((context) => String(context.id) === String(id));
