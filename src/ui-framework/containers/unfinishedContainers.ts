const releasesById = new Map<string, Set<() => void>>();

/**
 * The containers that were built and are not mounted yet. React never unmounts one whose first drawing fails, which
 * would go on listening, and could keep the back button to itself.
 */
export const unfinishedContainers = {
  add(componentId: string, release: () => void): void {
    releasesById.set(componentId, (releasesById.get(componentId) ?? new Set()).add(release));
  },

  forget(componentId: string): void {
    releasesById.delete(componentId);
  },

  release(componentId: string): void {
    for (const release of releasesById.get(componentId) ?? []) release();
    releasesById.delete(componentId);
  },
};
