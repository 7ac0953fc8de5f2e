/*
 * Sends wrong, foreign and oversized requests to a running server and checks that each is refused
 * with the right status and code, and that the server goes on answering. One server and one
 * signed-up caller serve the whole file, so what one test stores is visible to those after it. The
 * last tests check which origins may call and that settings and lists fit the app.
 */
import { request } from "node:http";
import { GetRemoteConfigResponseResolver } from "@/validation/answers";
import { startTestServer, type TestServer } from "../testing/startTestServer";
import { getDialogLines } from "../video/videos";

let server: TestServer;
let token: string;

beforeAll(async () => {
  server = await startTestServer();
  ({ token } = await server.signUp("caller@example.com"));
});
afterAll(() => server.close());

const sets = "POST /api/upload-sets";

// Each row has a name, a call, its body and the text that the answer must contain. Places in a
// list are counted from 0, so "setList.0.setId" is the id of the first record.
test.each([
  ["a text that is not JSON", sets, new TextEncoder().encode("{"), "body: not JSON"],
  ["a missing list", sets, {}, "setList"],
  ["a record without its id", sets, { setList: [{ setName: "English" }] }, "setList.0.setId"],
  ["an unknown status", sets, { setList: [{ setId: "a", setStatus: "LOST" }] }, "setList.0.setStatus"],
  [
    "an unknown setting",
    sets,
    { setList: [{ setId: "a", extraData: [{ dataName: "x", dataValue: 1 }] }] },
    "setList.0.extraData.0.dataName",
  ],
  ["a wrong type", "POST /api/download-specific-sets", { setIds: [7] }, "setIds.0"],
  [
    "a variable of the wrong type",
    "POST /sso/graphql",
    { query: "mutation ($who: String!) { signIn(provider: $who) { jwt } }", variables: { who: 7 } },
    "$who",
  ],
  ["a page without a size", "GET /api/download-sets", undefined, "softLimit"],
  ["an empty page", "GET /api/download-sets?softLimit=0", undefined, "softLimit"],
])("%s is refused, and the answer names the field", async (_, route, body, field) => {
  const answer = await server.call(route, { token, body });
  expect(answer).toMatchObject({ status: 400, body: { errorCode: "GENERAL__INVALID_DATA" } });
  expect(answer.body.detail).toContain(field);
});

test("nothing of a refused request is stored", async () => {
  const time = "2025-05-01T08:00:00.000Z";
  const good = { setId: "good", setName: "Good", learningLanguageCode: "en", translatedToLanguageCode: "vi" };
  const times = { createdAt: time, updatedAt: time, updatedStatusAt: time };
  // The first record is valid and the second is not. Storing record by record would leave the
  // first one behind, which the download below would show.
  const setList = [
    { ...good, setStatus: "ACTIVE", ...times },
    { setId: "bad", createdAt: "yesterday" },
  ];
  expect((await server.call(sets, { token, body: { setList } })).status).toBe(400);
  // The empty list also relies on no earlier test having stored a set for this caller.
  expect((await server.call("GET /api/download-sets?softLimit=9", { token })).body.setList).toEqual([]);
});

// The calls fail in different ways: a parameter is left out, a language code has three letters, or
// a search term is empty.
test.each([
  ["GET /api/translate?sourceText=a&sourceLanguageCode=en&translatedToLanguageCode=vi", "translator"],
  ["GET /api/translate-bidirection?sourceText=a&languageCodePair=eng-vi", "languageCodePair"],
  ["GET /api/search-public-vocabulary?languageCodePair=en-vi&searchTerm=&offset=0&limit=9", "searchTerm"],
  ["GET /api/search-pixabay-images?q=cat&image_type=all&safesearch=true", "page"],
])("%s breaks the shape that the app states for it", async (call, field) => {
  const { status, body } = await server.call(call, { token });
  expect(status).toBe(400);
  expect(JSON.stringify(body)).toContain(field);
});

// Every plain object inherits these names, so a bare lookup in a table would find something
// instead of nothing.
test.each(["constructor", "__proto__"])("%s is no language and no video", async (name) => {
  expect(await server.call(`GET /cms/favorite-sites?lang=${name}`)).toMatchObject({ status: 200, body: [] });
  expect(getDialogLines(name, "en")).toEqual([]);
});

test("nobody acts for somebody else by naming them", async () => {
  const other = await server.signUp("other@example.com");
  const refused = { status: 403, body: { errorCode: "USER__FORBIDDEN" } };
  const path = "/api/download-sets?softLimit=1";
  expect(await server.call(`GET ${path}&userId=${other.user.userId}`, { token })).toMatchObject(refused);
  expect(await server.call(`GET ${path}&token=${other.token}`, { token })).toMatchObject(refused);
  // Naming oneself is allowed: the same token in the header and in the query passes.
  expect((await server.call(`GET ${path}&token=${token}`, { token })).status).toBe(200);
  // A token that is an object must give a refusal, not a failure of the server while it is looked
  // up.
  expect(await server.call(sets, { token, body: { token: { toString: 1 } } })).toMatchObject(refused);
  // The id lies one level down, where `checkCaller` does not look, so this refusal has to come
  // from the route itself.
  const upload = { user: { userId: other.user.userId, displayName: "Me" } };
  expect(await server.call("POST /api/upload-user", { token, body: upload })).toMatchObject(refused);
});

test("a call without a token is refused before its body arrives", async () => {
  const status = await new Promise((resolve, reject) => {
    const upload = request(`${server.url}/api/upload-sets`, { method: "POST" }, (response) => {
      resolve(response.statusCode);
      upload.destroy();
    });
    upload.on("error", reject);
    // The request is never ended. A server that waited for the whole body would not answer, and
    // the test would hang.
    upload.write("{");
  });
  expect(status).toBe(401);
});

test("a body over 10 MB is refused, and the next call is answered", async () => {
  // 11 MB is just over the limit for JSON. The call to /health afterwards shows that the server
  // has survived the refusal.
  const setIds = ["x".repeat(11 * 1024 * 1024)];
  const answer = await server.call("POST /api/download-specific-sets", { token, body: { setIds } });
  expect(answer).toMatchObject({ status: 413, body: { errorCode: "GENERAL__TOO_LARGE" } });
  expect((await server.call("GET /health")).status).toBe(200);
});

test("a form with very many fields is refused at once", async () => {
  const headers = { "content-type": "application/x-www-form-urlencoded" };
  const post = (body: string) =>
    server.call("POST /forms/x", { headers, body: new TextEncoder().encode(body) });
  const started = performance.now();
  // One name repeated 100,000 times and 300,000 different names. Both bodies are far below the 50
  // MB allowed for a form, so it is the number of fields that gets them refused.
  for (const body of [
    "f=1&".repeat(100_000),
    Array.from({ length: 300_000 }, (_, name) => `${name}=1`).join("&"),
  ])
    expect((await post(body)).status).toBe(400);
  // The limit covers both forms together. Counting stops soon after 500 separators, so the time
  // hardly depends on how many follow.
  expect(performance.now() - started).toBeLessThan(2000);
  expect((await post("f=1&f=2")).status).toBe(200);
});

test("unknown paths answer in the shape of every error", async () => {
  const id = "GENERAL__NOT_FOUND";
  // Even a caller that accepts HTML gets the JSON error here, not the page of the web app.
  expect(await server.call("GET /api/no-such-call", { headers: { accept: "text/html" } })).toMatchObject({
    status: 404,
    body: { error: true, errorCode: id, message: [{ messages: [{ id, message: id }] }] },
  });
});

test("pages of this machine may call, foreign ones may not", async () => {
  const preflight = async (origin: string) => {
    const headers = { origin, "access-control-request-headers": "authorization" };
    return (await server.call("OPTIONS /api/upload-sets", { headers })).headers;
  };
  // Another port of this machine is another origin to a browser, so without these headers it would
  // keep the answers from the page.
  const local = await preflight("http://localhost:8081");
  expect(local.get("access-control-allow-origin")).toBe("http://localhost:8081");
  expect(local.get("access-control-allow-headers")).toBe("authorization");
  // This host only begins with "localhost"; a comparison of prefixes would let it in.
  expect((await preflight("https://localhost.example.com")).get("access-control-allow-origin")).toBeNull();
});

test("settings and lists lead the app to this server", async () => {
  const { body } = await server.call("GET /api/get-remote-config");
  // Uses the app's own validator, so the test fails when the answer and what the app expects drift
  // apart.
  expect(new GetRemoteConfigResponseResolver().isValid(body, false)).toBe(true);
  const settings = (await server.call("GET /settings")).body;
  // The path is taken from the settings, as the point is that they lead to a list which this
  // server really answers.
  const news = await server.call(
    `GET ${settings.apiGetWhatsNewVersion}/?lang=vi&_limit=1&_sort=created_at:DESC&_start=0`,
  );
  expect(news.body.list).toMatchObject([{ version: "1.0.0", title: "Chào mừng bạn đến với Tovi" }]);
  // In descending order `_start=1` skips the first entry and `_limit=2` takes the next two.
  expect((await server.call("GET /cms/prompt-chats?_start=1&_limit=2&_sort=id:DESC")).body).toMatchObject([
    { id: "meaning-7" },
    { id: "meaning-6" },
  ]);
});
