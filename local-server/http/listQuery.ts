/*
 * Describes the query of a list and cuts the wanted part out of it, sorting before slicing. The
 * list passed in stays unchanged.
 */
import { integer, pattern } from "@/core/validator/rules";

/** How lists are asked for in part: `_limit` -1 means all, `_sort` is "field:ASC" or "field:DESC". */
export const listQuery = {
  _start: integer.default(0),
  _limit: integer.default(-1),
  _sort: pattern(/^\w+:(ASC|DESC)$/i).optional(),
};

interface ListQuery {
  _start: number;
  _limit: number;
  _sort?: string;
}

export function getListPart<Item extends object>(
  items: Item[],
  { _start, _limit, _sort }: ListQuery,
): Item[] {
  const [field = "", order = ""] = _sort?.split(":") ?? [];
  const direction = order.toUpperCase() === "DESC" ? -1 : 1;
  const sorted = field ? items.toSorted((a, b) => direction * compare(a, b, field as keyof Item)) : items;
  // `_start` 1 and `_limit` 2 give slice(1, 3). A negative limit runs to the end, and 0 gives an
  // empty list.
  return sorted.slice(_start, _limit < 0 ? undefined : _start + _limit);
}

function compare<Item>(a: Item, b: Item, field: keyof Item): number {
  if (a[field] === b[field]) return 0;
  return a[field] < b[field] ? -1 : 1;
}
