/*
 * Runs the server against a local service that plays the language model, and checks what callers
 * get when the model answers well, badly or not at all. Each test starts with a fresh service,
 * server and signed-up account, which `beforeEach` leaves in shared variables. Replacing
 * `service.respond` within a test changes the model's behaviour from then on; `chat` asks for a
 * stream and `ask` for a whole answer.
 */
import type { ServerResponse } from "node:http";
import { sendEvents, sendJson, startOutsideService } from "../testing/startOutsideService";
import { startTestServer, type TestServer } from "../testing/startTestServer";

let service: Awaited<ReturnType<typeof startOutsideService>>;
let server: TestServer;
let key: string;

const say = (content: string) => ({ choices: [{ delta: { content } }] });
const answer = (content: string) => ({ choices: [{ message: { role: "assistant", content } }] });

beforeEach(async () => {
  // Silences the warnings and records them, for two of the tests look at the calls.
  jest.spyOn(console, "warn").mockImplementation(() => {});
  // Answers in the form that was asked for: `chat` gets “Good morning!” in two events, `ask` gets
  // “Fine.” at once.
  service = await startOutsideService((response, { body }) =>
    body.stream ? sendEvents(response, [say("Good "), say("morning!")]) : sendJson(response, answer("Fine.")),
  );
  // The service must be up first, for its address goes into the server's settings.
  server = await startTestServer({ ai: { url: `${service.url}/v1`, key: "secret", model: "small" } });
  const { token } = await server.signUp("talker@example.com");
  // The token from signing up is traded here for the key that the /ai/v1 calls carry.
  ({ token: key } = (await server.call("POST /ai/get-key", { token, body: {} })).body);
});
afterEach(async () => {
  await server.close();
  await service.close();
});

const chat = (content: string) =>
  server.call("POST /ai/v1/chat/completions", {
    token: key,
    body: { model: "any", stream: true, max_tokens: 800, messages: [{ role: "user", content }] },
  });
const ask = async (promptName: string, input: object) =>
  (await server.call("POST /ai/v1/prompts", { token: key, body: { promptName, input, stream: false } })).body;

test("the model behind the server chats, explains and translates, and nobody sees its key", async () => {
  expect((await chat("Hello")).body).toBe(
    `data: ${JSON.stringify(say("Good "))}\n\ndata: ${JSON.stringify(say("morning!"))}\n\ndata: [DONE]\n\n`,
  );
  expect(await ask("ai_paraphrase", { Text: "I'm well." })).toBe("Fine.");
  const translate = (sourceText: string) =>
    server.call("POST /api/translate-full", {
      body: { sourceText, sourceLanguageCode: "en", translatedToLanguageCode: "de" },
    });
  expect((await translate("How are you?")).body.text).toBe("Fine.");
  // `chat` asked for the model “any”, yet the settings decide: each request goes out with “small”
  // and the server's own key.
  for (const { path, headers, body } of service.asked) {
    expect([path, headers.authorization, body.model]).toEqual([
      "/v1/chat/completions",
      "Bearer secret",
      "small",
    ]);
  }
  expect(service.asked[0]?.body).toMatchObject({ max_tokens: 800, messages: [{ content: "Hello" }] });
  const { body: prompts } = await server.call("GET /cms/prompt-chats");
  expect(prompts).toContainEqual(expect.objectContaining({ prompt: "Help me correct a sentence." }));
});

test("of the phrases that the model finds, only those in the text count", async () => {
  // The numbering and the dash are dropped, and the closing remark is left out because the text
  // doesn't contain it.
  service.respond = (response) =>
    sendJson(response, answer("1. gave up\n- Take off\nThese are all phrases."));
  expect(await ask("ai_detect_phrase", { Text: "She gave up. Take off!" })).toBe("gave up\nTake off");
});

test("a refusal is no translation", async () => {
  service.respond = (response) => sendJson(response, answer("I'm sorry, but I can't help with that."));
  expect(await ask("ai_explain_translate", { Text: "Hello Zorblax", Language: "Vietnamese" })).toBe(
    "Hello Zorblax",
  );
});

const failures: [string, (response: ServerResponse) => unknown][] = [
  ["refuses the key", (response) => sendJson(response, { error: { message: "Wrong key: secret" } }, 401)],
  ["answers nonsense", (response) => response.end("<html>secret</html>")],
  ["can't be reached", (response) => response.destroy()],
];

test.each(failures)("when it %s, the dictionary answers what it can, and says why", async (_, fail) => {
  service.respond = fail;
  const { status, body } = await chat("What does “deadline” mean?");
  const text = [...body.matchAll(/"content":"(.*?)"}/g)].map(([, piece]) => piece).join("");
  expect([status, text]).toEqual([
    200,
    expect.stringMatching(/^\(noun\).+the AI can't be reached right now\.$/),
  ]);
  expect(await ask("ai_explain_short_term", { Word: "deadline", Context: "" })).toMatch(/^\(noun\)/);

  // Two questions were answered before this one, and they are all that count: this failure and the
  // translation after it leave the number at 2.
  const refused = await chat("My umbrella is green.");
  expect([refused.status, refused.headers.get("x-rate-limit")]).toEqual([502, "2 - 100"]);
  // Nobody could tell a missing translation from one that the text lacks.
  expect(await ask("ai_explain_translate", { Text: "Hello Zorblax", Language: "German" })).toMatch(/answer$/);
  // A question without an answer is given back.
  expect((await server.call("GET /ai/v1/status", { token: key })).body.curQuery).toBe(2);
  // The first two failures carry “secret” in what the service sends, so passing on its message, to
  // the caller or into the log, would show here.
  expect(JSON.stringify([body, refused.body, jest.mocked(console.warn).mock.calls])).not.toContain("secret");
});

test("a busy model is named so", async () => {
  // The dictionary could answer this question, as the test above shows, but being over the limit
  // is passed on instead.
  service.respond = (response) => sendJson(response, { error: { message: "Rate limit reached" } }, 429);
  expect(await chat("What does “deadline” mean?")).toMatchObject({ status: 429, body: "Too Many Requests" });
});

// Each row has a name, the events sent after “Good”, and the raw end of the stream.
test.each<[string, unknown[], string]>([
  ["reports a failure", [{ error: { message: "secret" } }], "data: [DONE]\n\n"],
  ["writes nonsense", [], "data: {secret\n\ndata: [DONE]\n\n"],
  ["stops", [], ""],
])("an answer in whose middle the model %s is not passed on as a whole one", async (_, events, end) => {
  service.respond = (response) => sendEvents(response, [say("Good"), ...events], end);
  const { body } = await chat("Hello");
  // The error takes the place of “[DONE]” at the end, even when the service has sent that mark
  // itself.
  expect(body).toMatch(/"Good".+\n\ndata: {"error":{"message":"The language model failed"}}\n\n$/);
  expect(console.warn).toHaveBeenCalledWith("The language model failed in the middle of an answer");
});
