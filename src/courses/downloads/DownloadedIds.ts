/** The ids of what the learner has downloaded, as the user's settings keep them. */
export type DownloadedIds = Partial<Record<"course" | "unit" | "lesson", Record<string, boolean>>>;

/** A damaged row counts as none. */
export function parseDownloadedIds(stored: unknown): DownloadedIds {
  try {
    const parsed = typeof stored === "string" ? JSON.parse(stored) : stored;
    return typeof parsed === "object" && parsed !== null ? parsed : {};
  } catch {
    return {};
  }
}
