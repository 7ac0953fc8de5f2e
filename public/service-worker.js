// Answers for the web app's own files from what src/platform/installation has kept of them. It keeps nothing itself,
// and leaves every request to the app's servers alone.

/** How the paths of the build's files begin. */
const PREFIXES = new URL(location.href).searchParams.getAll("prefix");
/** The bundler names code and assets after their content, so a kept one is never out of date. */
const HASHED = /[.-][0-9a-f]{32}(@[\d.]+x)?\.\w+$/;
/** How long a connection that is there, but carries nothing, may hold up what is on the device. */
const PATIENCE = 3000;

// The first worker serves the open page at once. A later one waits until that is closed, as the one before can serve
// any build: with `skipWaiting` amid the page's requests, Chromium stalled the next reload.
self.addEventListener("activate", (event) => event.waitUntil(self.clients.claim()));

self.addEventListener("fetch", (event) => {
  const { request } = event;
  const { origin, pathname } = new URL(request.url);
  if (request.method !== "GET" || origin !== location.origin) return;
  // What is kept has just proved to be the wrong file: a build with source maps names its files like one without.
  if (request.integrity && request.cache === "reload") return;
  if (request.destination === "document") event.respondWith(askServerFirst(request, "/"));
  else if (PREFIXES.some((prefix) => pathname.startsWith(prefix)))
    event.respondWith((HASHED.test(pathname) ? askDeviceFirst : askServerFirst)(request, pathname));
});

const findKept = (path) => caches.match(path, { ignoreVary: true }).catch(() => undefined);

async function askDeviceFirst(request, path) {
  const kept = await findKept(path);
  return kept ? cutRange(kept, request.headers.get("range")) : fetch(request);
}

/** So that a new build runs as soon as the server has it. */
async function askServerFirst(request, path) {
  const asked = fetch(request);
  const answer = await Promise.race([
    asked.catch(() => undefined),
    new Promise((resolve) => setTimeout(resolve, PATIENCE)),
  ]);
  return answer && answer.status < 500 ? answer : ((await findKept(path)) ?? asked);
}

/** Safari plays a sound only when it gets the part that it asked for. */
async function cutRange(response, range) {
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range ?? "") ?? [];
  if (from === undefined) return response;
  const whole = await response.blob();
  const part = whole.slice(Number(from), to ? Number(to) + 1 : undefined, whole.type);
  const headers = { "content-range": `bytes ${from}-${Number(from) + part.size - 1}/${whole.size}` };
  return new Response(part, { status: 206, headers });
}
