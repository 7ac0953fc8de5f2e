/*
 * Tests full translation through the HTTP route, with a small local service playing the outside
 * translator. That service records each call in `asked` and answers by `respond`, which a test can
 * swap to make it fail. Both servers are new for each test, so `asked` starts empty and the
 * language list has yet to be fetched.
 */
import type { ServerResponse } from "node:http";
import { sendJson, startOutsideService } from "../testing/startOutsideService";
import { startTestServer, type TestServer } from "../testing/startTestServer";

let service: Awaited<ReturnType<typeof startOutsideService>>;
let server: TestServer;

/** It speaks English, German and Chinese, and writes everything in capitals. */
const translator: typeof service.respond = (response, { path, body }) =>
  path === "/base/languages"
    ? sendJson(response, [{ code: "en" }, { code: "de" }, { code: "zh-Hans", targets: ["en"] }])
    : sendJson(response, { translatedText: body.q.toUpperCase() });

// The service has to listen first, because its address goes into the options of the test server.
// Warnings are silenced, yet the spy still records them for the test of failures.
beforeEach(async () => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  service = await startOutsideService(translator);
  server = await startTestServer({ translator: { url: `${service.url}/base/`, key: "secret" } });
});
afterEach(async () => {
  await server.close();
  await service.close();
});

const translate = async (sourceText: string, sourceLanguageCode = "en", translatedToLanguageCode = "zh") => {
  const body = { sourceText, sourceLanguageCode, translatedToLanguageCode };
  return server.call("POST /api/translate-full", { body });
};

// The first text is in our own table, so nothing is asked. The language list is fetched once for
// the three later calls, and "zh" goes out as "zh-Hans". French is not in the list, so that call
// ends without a request to translate.
test("the translator is asked for what our own table doesn't know, under its own codes", async () => {
  expect((await translate("How are you?")).body.text).toBe("你好吗？");
  expect(service.asked).toEqual([]);
  expect((await translate("Hello Zorblax")).body.text).toBe("HELLO ZORBLAX");
  expect((await translate("Hallo Zorblax", "de", "en")).body.text).toBe("HALLO ZORBLAX");
  expect((await translate("Hello Zorblax", "en", "fr")).body).toEqual({});
  expect(service.asked.map(({ path, body }) => [path, body])).toEqual([
    ["/base/languages", undefined],
    [
      "/base/translate",
      { q: "Hello Zorblax", source: "en", target: "zh-Hans", format: "text", api_key: "secret" },
    ],
    ["/base/translate", expect.objectContaining({ source: "de", target: "en" })],
  ]);
});

// Texts are separated by a line break and "##". The two unknown ones go out in a single request,
// and the known one is put back between their answers.
test("of several texts only the unknown ones are sent, and each answer finds its place", async () => {
  const { body } = await translate("Zorblax one\n##How are you?\n##Zorblax two");
  expect(body.text).toBe("ZORBLAX ONE\n##你好吗？\n##ZORBLAX TWO");
  expect(service.asked.at(-1)?.body.q).toBe("Zorblax one\n##Zorblax two");
});

// The service only writes capitals, so a text already in capitals comes back unchanged.
test("a text that comes back as it was has no translation", async () => {
  expect((await translate("HELLO ZORBLAX")).body).toEqual({});
});

/**
 * Covers refusals by status, a body that is no JSON, JSON of the wrong shape and a lost
 * connection. The first one repeats the key in its message, which gives the check for "secret"
 * something to catch.
 */
const failures: [string, (response: ServerResponse) => unknown][] = [
  ["refuses the key", (response) => sendJson(response, { error: "Invalid API key secret" }, 403)],
  ["is busy", (response) => sendJson(response, {}, 429)],
  ["answers nonsense", (response) => response.end("<html>")],
  ["answers something else", (response) => sendJson(response, { text: "?" })],
  ["breaks off", (response) => response.destroy()],
];

test.each(failures)(
  "when it %s, that is no missing translation, and the table goes on serving",
  async (_, fail) => {
    // Fetches the language list while the service still works, so that the failure hits the
    // translation request.
    await translate("Zorblax");
    service.respond = fail;
    const refused = await translate("Hello Zorblax");
    expect(refused.status).toBe(504);
    expect(JSON.stringify([refused.body, jest.mocked(console.warn).mock.calls])).not.toContain("secret");
    expect((await translate("How are you?")).body.text).toBe("你好吗？");
    // The known text is kept and the unknown one stays empty behind its mark.
    expect((await translate("How are you?\n##Zorblax")).body.text).toBe("你好吗？\n##");
    // A word that only the large dictionary has is explained all the same.
    expect((await translate("kick the bucket", "en", "de")).body.source.definitions).not.toEqual([]);

    // The same text as before now succeeds, which shows that a failure is not remembered as an
    // answer.
    service.respond = translator;
    expect((await translate("Hello Zorblax")).body.text).toBe("HELLO ZORBLAX");
  },
);
