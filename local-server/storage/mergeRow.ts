export type Row = Record<string, unknown>;

/** Fields sent replace stored ones, and the server says when the record was synchronised. */
export function mergeRow(stored: Row | undefined, sent: Row, stamp: string): Row {
  return {
    createdAt: stamp,
    updatedAt: stamp,
    ...stored,
    ...sent,
    firstSyncedAt: stored?.firstSyncedAt ?? stamp,
    lastSyncedAt: stamp,
  };
}

/** The same for lists of records: they are told apart by one field, and none is ever removed. */
export function mergeRows(key: string, stored: unknown, sent: unknown, stamp: string): Row[] {
  const rows = new Map(((stored ?? []) as Row[]).map((row) => [row[key], row]));
  for (const row of (sent ?? []) as Row[]) rows.set(row[key], mergeRow(rows.get(row[key]), row, stamp));
  return [...rows.values()];
}
