export interface Page<Item> {
  total: number;
  /** What to ask for the next page with. */
  lastCursor: string;
  hasNextPage: boolean;
  list: Item[];
}

/** The part of a list that follows a cursor; the first one has an empty cursor. */
export function getPage<Item>(items: Item[], after?: string | null, number?: number | null): Page<Item> {
  const start = Number.parseInt(after || "0", 10) || 0;
  const list = items.slice(start, start + Math.max(number ?? 20, 0));
  const end = start + list.length;
  return { total: items.length, lastCursor: String(end), hasNextPage: end < items.length, list };
}
