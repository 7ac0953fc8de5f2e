import { FieldState } from "./FieldState";
import type { WriteSource } from "./WriteSource";

/**
 * What the columns of a stored list become when another version of it is written, in SQL. So nothing that a download
 * or another screen has changed meanwhile is lost. `serverValue` is what the server had when the list was changed
 * here; in a local write it comes as what the learner saw.
 */
export function getListExpression(
  table: string,
  key: string,
  source: WriteSource,
): (column: string) => string {
  const [stored, server] = [`${table}.dataValue`, `${table}.serverValue`];
  const [written, seen] = ["excluded.dataValue", "excluded.serverValue"];
  const isSynced = `${table}.fieldState = '${FieldState.SYNCED}'`;
  const expressions: Record<string, string> =
    source === "local"
      ? {
          dataValue: joinLists(key, { base: seen, own: written, other: stored }),
          // An entry that was deleted here may have reached the server without an answer: it must not come back.
          serverValue: `iif(${isSynced}, ${stored}, ${joinLists(key, { base: written, own: seen, other: server })})`,
        }
      : {
          dataValue: `iif(${isSynced}, ${written}, ${joinLists(key, { base: server, own: stored, other: written })})`,
        };
  return (column) => expressions[column] ?? `excluded.${column}`;
}

/**
 * One list of the entries that two sides have made of the same list. What either has added stays, what either has
 * deleted goes, and of an entry that both have changed, that of `own`. An entry that `own` has deleted comes back only
 * if it was changed since: `other` may hold an earlier state of it than `base`.
 */
function joinLists(key: string, { base, own, other }: Record<"base" | "own" | "other", string>): string {
  const read = (side: string, list: string) =>
    `SELECT '${side}' AS side, key AS place, value, ifnull(json_extract(value, '$.${key}'), '') AS id,
       ifnull(json_extract(value, '$.updatedAt'), '') AS time
     FROM json_each(iif(json_valid(${list}), ${list}, '[]')) WHERE type = 'object'`;
  const pick = (side: string, column: string) => `max(iif(side = '${side}', ${column}, NULL))`;
  return `(SELECT json_group_array(json(iif(own IS NULL OR (other IS NOT NULL AND ownTime = baseTime), other, own)))
    FROM (
      SELECT ${pick("own", "value")} AS own, ${pick("other", "value")} AS other, ${pick("base", "time")} AS baseTime,
        ${pick("own", "time")} AS ownTime, ${pick("other", "time")} AS otherTime
      FROM (${read("base", base)} UNION ALL ${read("own", own)} UNION ALL ${read("other", other)})
      GROUP BY id ORDER BY own IS NOT NULL, ifnull(${pick("own", "place")}, ${pick("other", "place")})
    )
    WHERE ifnull(own, other) IS NOT NULL
      AND (baseTime IS NULL OR iif(own IS NULL, otherTime > baseTime, other IS NOT NULL OR ownTime != baseTime)))`;
}
