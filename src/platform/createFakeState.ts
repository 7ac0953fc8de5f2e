/** Stands in where tests have no device: a state that a test sets, reported as the device would. */
export function createFakeState<State>(initial: State) {
  let state = initial;
  const listeners = new Set<(state: State) => void>();
  return {
    get: () => state,
    set(next: State) {
      state = next;
      for (const listener of [...listeners]) listener(next);
    },
    subscribe(listener: (state: State) => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}
