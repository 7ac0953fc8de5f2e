export interface Page<Item> {
  total: number;
  /** What to ask for the next page with. */
  lastCursor: string;
  hasNextPage: boolean;
  list: Item[];
}

interface Paging {
  after?: string | null;
  number?: number | null;
}

/**
 * The part of a list that follows a cursor; the first one has an empty cursor. It names what was given already: what a
 * learner watches between two pages changes the order, and nothing may be missing or come twice.
 */
export function getPage<Item>(
  items: Item[],
  { after, number }: Paging,
  getId: (item: Item) => string,
): Page<Item> {
  const given = new Set(after?.split(" ").filter(Boolean));
  const left = items.filter((item) => !given.has(getId(item)));
  const list = left.slice(0, Math.max(number ?? 20, 0));
  return {
    total: items.length,
    lastCursor: [...given, ...list.map(getId)].join(" "),
    hasNextPage: left.length > list.length,
    list,
  };
}
