import { reportFailure } from "../utils/reportFailure";
import { type AbstractResolver, MOST_WRONG_ROWS } from "./AbstractResolver";
import type { Rule, Rules } from "./rules";
import { isSchemaError, SchemaError, type SchemaFailure } from "./SchemaError";

type Path = SchemaFailure["path"];

export interface RejectedRow {
  /** Where the row stood in the checked value. */
  path: Path;
  row: unknown;
  error: SchemaError;
}

/** Checks a list: rows that break their rules are left out and handed back beside the good ones. */
export function resolveRows<R extends Rules | Rule>(
  list: unknown,
  resolver: AbstractResolver<R>,
  allowUnknownKeys: boolean,
) {
  const { value, rejected } = setBadRowsAside(list, (rows) => resolver.resolveArray(rows, allowUnknownKeys));
  return { rows: value, rejected };
}

/** Checks a server's reply. Bad rows of its lists are left out; a reply that is bad outside of them fails. */
export function resolveReply<R extends Rules | Rule>(body: unknown, resolver: AbstractResolver<R>) {
  const { value, rejected } = setBadRowsAside(body, (reply) => resolver.resolve(reply, true));
  return { reply: value, rejected };
}

/** One report is enough for all of them, and it names the first. */
export function reportRejected(rejected: readonly RejectedRow[], place: string): void {
  const details = rejected.slice(0, 5).flatMap(({ error }) => error.details);
  if (details.length > 0) reportFailure(new SchemaError(details), place);
}

function setBadRowsAside<T>(
  value: unknown,
  resolve: (value: unknown) => T,
): { value: T; rejected: RejectedRow[] } {
  try {
    return { value: resolve(value), rejected: [] };
  } catch (error) {
    if (!isSchemaError(error)) throw error;
    const failures = new Map<string, { path: Path; details: SchemaFailure[] }>();
    for (const failure of error.details) {
      const path = getRowPath(failure.path);
      if (!path) throw error;
      const key = toKey(path);
      const row = failures.get(key) ?? { path, details: [] };
      row.details.push(failure);
      failures.set(key, row);
    }
    if (failures.size >= MOST_WRONG_ROWS) throw error;
    const rejected = [...failures.values()].map(({ path, details }) => ({
      path,
      row: path.reduce<unknown>((parent, key) => (parent as Record<string | number, unknown>)[key], value),
      error: new SchemaError(details),
    }));
    const rest = omitRows(value, rejected);
    return { value: resolve(rest), rejected };
  }
}

// A broken setting must not cost its whole user or set, nor one bad bookmark the others. A term with a broken
// definition goes as a whole: it would look complete without it.
function getRowPath(path: Path): Path | undefined {
  const isIndex = (key: string | number) => typeof key === "number";
  const isInSetting = path.some((key) => key === "extraData" || key === "dataValue");
  const index = isInSetting ? path.findLastIndex(isIndex) : path.findIndex(isIndex);
  return index < 0 ? undefined : path.slice(0, index + 1);
}

const toKey = (path: Path) => path.join("\n");

function omitRows(value: unknown, rejected: RejectedRow[]): unknown {
  const paths = rejected.map(({ path }) => path);
  const rows = new Set(paths.map(toKey));
  const parents = new Set(paths.flatMap((path) => path.map((_, length) => toKey(path.slice(0, length)))));
  const copy = (part: unknown, path: Path): unknown => {
    if (!parents.has(toKey(path))) return part;
    if (Array.isArray(part)) {
      return part.flatMap((row, index) =>
        rows.has(toKey([...path, index])) ? [] : [copy(row, [...path, index])],
      );
    }
    return Object.fromEntries(
      Object.entries(part as object).map(([key, inner]) => [key, copy(inner, [...path, key])]),
    );
  };
  return copy(value, []);
}
