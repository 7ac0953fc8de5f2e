/*
 * Runs a real server on a temporary folder that stands for a built web app, and checks what it
 * sends: pages, files, encodings, caching headers and the build's list. The folder is shared by
 * all tests and written again before each one; a test that needs a newer build writes once more
 * while the server runs.
 */
import { createHash } from "node:crypto";
import { mkdirSync, mkdtempSync, rmSync, utimesSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import type { BuildList } from "@/platform/installation/BuildList";
import { startTestServer, type TestServer } from "../testing/startTestServer";

/**
 * 32 hex digits, as the pattern for names after content demands.
 */
const HASH = "0123456789abcdef".repeat(2);
const CODE = `/_expo/static/js/web/index-${HASH}.js`;
/**
 * The space makes the path differ from its encoded form, so both have to be handled.
 */
const FONT = `/assets/node_modules/@fonts/A Font.${HASH}.ttf`;
/** Among the paths of a service. */
const ICON = "/course/icon.png";
/**
 * 4000 characters, long and repetitive enough to be worth compressing.
 */
const LONG = "start();".repeat(500);
const webRoot = mkdtempSync(join(tmpdir(), "web-"));
let server: TestServer;
let builds = 0;

/**
 * Files of earlier builds stay in the folder; only those named here are overwritten.
 */
function build(files: Record<string, string>) {
  const page = "<head></head>the app";
  for (const [path, content] of Object.entries({ ...files, "index.html": page, "metadata.json": "{}" })) {
    mkdirSync(dirname(join(webRoot, path)), { recursive: true });
    writeFileSync(join(webRoot, path), content);
  }
  // The server knows a build by the time of its index.html. Counting up 1, 2, 3 seconds gives each
  // build its own, however quickly they follow one another.
  utimesSync(join(webRoot, "index.html"), ++builds, builds);
}

beforeAll(async () => {
  // The folder is still empty here, which is fine as the build is looked up at each request.
  server = await startTestServer({ webRoot });
});
beforeEach(() => build({ [CODE]: LONG, [FONT]: LONG, [ICON]: "icon", "main.js": LONG }));
afterAll(async () => {
  await server.close();
  rmSync(webRoot, { recursive: true });
});

test("the web app is served beside the services, with one page for all its screens", async () => {
  for (const path of ["/", "/index.html", "/wordbook/42"]) {
    const { body, headers } = await server.call(`GET ${path}`, { headers: { accept: "text/html" } });
    expect(body).toContain("the app");
    expect(headers.get("content-security-policy")).toMatch(/script-src 'self'.*frame-ancestors 'self'/);
  }
  expect((await server.call("GET /main.js")).headers.get("content-type")).toContain("text/javascript");
  // None of these asks for text/html, so the page does not stand in for them. They are a missing
  // file, a path out of the folder, a name too long for the disk, one that goes on behind a file,
  // and one with a null character.
  for (const path of ["missing.js", "..%2f..%2f..%2fetc%2fpasswd", "a".repeat(300), "main.js/a", "a%00"])
    expect((await server.call(`GET /${path}`)).status).toBe(404);
});

test.each([
  ["gzip, deflate, br", "br"],
  ["gzip, br;q=0", "gzip"],
  ["identity", null],
])("who accepts %s gets files and large answers as %s", async (accepted, encoding) => {
  const headers = { "accept-encoding": accepted, origin: "http://localhost:1" };
  const [file, answer] = [
    await server.call(`GET ${CODE}`, { headers }),
    await server.call("GET /course/get-course-showcase", { headers }),
  ];
  expect(file.body).toBe(LONG);
  expect(file.headers.get("content-encoding")).toBe(encoding);
  // Also for "identity": a cache must know that the answer depends on the header even when it came
  // uncompressed.
  expect(file.headers.get("vary")).toBe("origin, accept-encoding");
  expect(answer).toMatchObject({ status: 200, body: expect.any(Object) });
  expect(answer.headers.get("content-encoding")).toBe(encoding);
});

test("a file that is named after its content is never asked for again, any other each time", async () => {
  for (const path of [CODE, encodeURI(FONT)])
    expect((await server.call(`GET ${path}`)).headers.get("cache-control")).toContain("immutable");
  const { headers } = await server.call("GET /main.js");
  expect(headers.get("cache-control")).toBe("no-cache");
  const again = () =>
    server.call("GET /main.js", { headers: { "if-none-match": headers.get("etag") ?? "" } });
  expect((await again()).status).toBe(304);
  // The new time of index.html also drops the compressed copies kept for the old build.
  build({ "main.js": `${LONG}more();` });
  expect((await again()).body).toContain("more");
});

test("the build's list names every file with the hash of what is sent, and follows a new build", async () => {
  const list: BuildList = (await server.call("GET /build.json")).body;
  // index.html and metadata.json lie in the folder too, but are not listed.
  expect(list.files.map(({ path }) => decodeURI(path)).sort()).toEqual([CODE, FONT, ICON, "/main.js"]);
  // Paths with a hash shrink to their first folder, the others stay whole.
  expect(list.prefixes).toEqual(["/_expo/", "/assets/", ICON, "/main.js"]);
  // The page's hash covers the tag with the build's id, so it fits only the page as sent.
  for (const { path, integrity } of [list.page, ...list.files]) {
    const { body } = await server.call(`GET ${path}`);
    expect(`sha256-${createHash("sha256").update(body).digest("base64")}`).toBe(integrity);
  }
  expect((await server.call("GET /")).body).toContain(list.id);

  // One changed file is enough for another id, as the id is a hash over the page and all listed
  // hashes.
  build({ "main.js": "other();" });
  const { id } = (await server.call("GET /build.json")).body;
  expect(id).not.toBe(list.id);
  expect((await server.call("GET /")).body).toContain(id);
});
