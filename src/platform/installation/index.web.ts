import { BUILD_LIST_PATH, BUILD_META_NAME, type BuildFile, type BuildList } from "./BuildList";
import type { Installation } from "./types";

const CACHE_PREFIX = "tovi-build-";
/** A browser has six connections to a server, and the learner's own requests must not queue. */
const AT_ONCE = 3;
const LIST_TIME_LIMIT = 10_000;

/** Development and plain file servers name none. */
const getBuildId = () => document.querySelector<HTMLMetaElement>(`meta[name="${BUILD_META_NAME}"]`)?.content;

const isList = (list: Partial<BuildList> | null): list is BuildList =>
  Boolean(list?.id && list.page && Array.isArray(list.files) && Array.isArray(list.prefixes));

async function fetchList(): Promise<BuildList> {
  const response = await fetch(BUILD_LIST_PATH, { signal: AbortSignal.timeout(LIST_TIME_LIMIT) });
  const list = response.ok ? await response.json() : null;
  if (!isList(list)) throw new Error("The build's list did not come.");
  return list;
}

/** The hash keeps out what a hotel's login page, or a newer build, answers in the file's place. */
async function keepFile(cache: Cache, { path, integrity }: BuildFile): Promise<void> {
  const get = (mode: RequestCache) => fetch(path, { integrity, cache: mode, priority: "low" });
  // The browser has much of it already; but what it has may be the wrong answer.
  await cache.put(path, await get("default").catch(() => get("reload")));
}

async function keepBuild({ id, page, files }: BuildList): Promise<void> {
  const cache = await caches.open(CACHE_PREFIX + id);
  const kept = new Set((await cache.keys()).map(({ url }) => new URL(url).pathname));
  const missing = files.filter(({ path }) => !kept.has(path));
  const keepNext = async () => {
    for (let file = missing.shift(); file; file = missing.shift()) await keepFile(cache, file);
  };
  const results = await Promise.allSettled(Array.from({ length: AT_ONCE }, keepNext));
  for (const result of results) if (result.status === "rejected") throw result.reason;
  // The page comes last, and the former build goes after it: what starts without a connection is always whole.
  if (!kept.has(page.path)) await keepFile(cache, page);
  await deleteBuilds({ except: id });
}

async function deleteBuilds({ except }: { except?: string } = {}): Promise<void> {
  const names = (await caches.keys()).filter((name) => name.startsWith(CACHE_PREFIX));
  await Promise.all(
    names.filter((name) => name !== CACHE_PREFIX + except).map((name) => caches.delete(name)),
  );
}

/** The worker must know at once whether a request is for the build, so its address tells it where those begin. */
async function startWorker({ prefixes }: BuildList): Promise<void> {
  const query = new URLSearchParams(prefixes.map((prefix) => ["prefix", prefix]));
  await navigator.serviceWorker.register(`/service-worker.js?${query}`);
}

async function uninstall(): Promise<void> {
  await (await navigator.serviceWorker.getRegistration())?.unregister();
  await deleteBuilds();
}

export const installation: Installation = {
  async complete() {
    // Only HTTPS and this machine's own addresses have workers.
    if (!navigator.serviceWorker) return;
    const id = getBuildId();
    // `npm start` and `npm run dev` share their address.
    if (!id) return uninstall();
    const list = await fetchList();
    // The newer build keeps itself, when it is first opened.
    if (list.id !== id) return;
    await startWorker(list);
    await keepBuild(list);
  },

  async protectData() {
    await navigator.storage?.persist?.().catch(() => false);
  },

  async isReplaced() {
    const id = getBuildId();
    const list = id ? await fetchList().catch(() => undefined) : undefined;
    return list !== undefined && list.id !== id;
  },
};
