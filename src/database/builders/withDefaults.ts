/** The fields over their defaults. A field that holds undefined keeps its default, null replaces it. */
export function withDefaults<T extends object>(defaults: T, fields: Partial<NoInfer<T>>): T {
  const given = Object.entries(fields).filter(([, value]) => value !== undefined);
  return { ...defaults, ...Object.fromEntries(given) };
}

/** The times of a record that no server knows yet. */
export const createSyncTimes = () => ({
  createdAt: new Date(),
  updatedAt: new Date(),
  firstSyncedAt: null,
  lastSyncedAt: null,
});
