import { type ObservableMap, observable, runInAction } from "mobx";

/**
 * The map with the pairs added, a pair replacing the entry of its key; a new map when there is none yet. The
 * values stay as they are: models observe their own fields.
 */
export function mergeList<Key, Value>(
  existing: ObservableMap<Key, Value> | null | undefined,
  entries: readonly (readonly [Key, Value])[],
): ObservableMap<Key, Value> {
  const list = existing ?? observable.map<Key, Value>(undefined, { deep: false });
  runInAction(() => {
    for (const [key, value] of entries) list.set(key, value);
  });
  return list;
}
