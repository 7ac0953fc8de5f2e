/** A table of values by key in the browser's IndexedDB, which takes files and keys as they are. */
export interface Table<Value> {
  get(key: string): Promise<Value | undefined>;
  getKeys(prefix: string): Promise<string[]>;
  /** Everything the changes do is stored together, or nothing. */
  change(work: (store: IDBObjectStore) => void): Promise<void>;
}

const STORE = "values";

const getResult = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** All keys that begin with the prefix. */
export const startingWith = (prefix: string) => IDBKeyRange.bound(prefix, `${prefix}\uffff`);

export function openTable<Value>(name: string): Table<Value> {
  let opening: Promise<IDBDatabase> | undefined;

  function getDatabase() {
    const request = indexedDB.open(name, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    return getResult(request);
  }

  async function getStore(mode: IDBTransactionMode) {
    opening ??= getDatabase().catch((error) => {
      opening = undefined;
      throw error;
    });
    const database = await opening;
    // The browser may close it, for instance when the learner clears the site's data.
    database.onclose = () => {
      opening = undefined;
    };
    return database.transaction(STORE, mode).objectStore(STORE);
  }

  return {
    get: async (key) => getResult<Value | undefined>((await getStore("readonly")).get(key)),
    getKeys: async (prefix) =>
      (await getResult((await getStore("readonly")).getAllKeys(startingWith(prefix)))) as string[],
    async change(work) {
      const store = await getStore("readwrite");
      await new Promise<void>((resolve, reject) => {
        store.transaction.oncomplete = () => resolve();
        store.transaction.onabort = () => reject(store.transaction.error);
        work(store);
      });
    },
  };
}
