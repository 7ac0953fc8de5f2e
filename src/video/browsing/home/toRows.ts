import type { FeedEntry } from "./ObservableHomeFeed";

/** Clips stand side by side where there is room for it; everything else has a row of its own. */
export function toRows(entries: readonly FeedEntry[], columns: number): FeedEntry[][] {
  const rows: FeedEntry[][] = [];
  for (const entry of entries) {
    const last = rows.at(-1);
    const isSingle = entry._id === "videoList" || entry._id === "clip";
    if (last && isSingle && last.length < columns && last[0]?._id === entry._id) last.push(entry);
    else rows.push([entry]);
  }
  return rows;
}
