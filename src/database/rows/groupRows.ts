// The phones' engine lacks `Map.groupBy`.
export function groupRows<Key, Row>(rows: Iterable<Row>, getKey: (row: Row) => Key): Map<Key, Row[]> {
  const groups = new Map<Key, Row[]>();
  for (const row of rows) {
    const key = getKey(row);
    // Keys are compared as in any Map, so equal-looking objects form separate groups; rows keep
    // their order.
    const group = groups.get(key);
    if (group) group.push(row);
    else groups.set(key, [row]);
  }
  return groups;
}
