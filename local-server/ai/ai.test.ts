import { startTestServer, type TestServer } from "../testing/startTestServer";

let server: TestServer;
let token: string;
let apiHost: string;
let key: string;

beforeEach(async () => {
  server = await startTestServer();
  ({ token } = await server.signUp("talker@example.com"));
  ({ apiHost, token: key } = (
    await server.call("POST /ai/get-key", { token, body: { refresh: false } })
  ).body);
});
afterEach(() => server.close());

const ask = (promptName: string, input: object) =>
  server.call(`POST ${apiHost}/v1/prompts`, { token: key, body: { promptName, input, stream: false } });

const chat = async (...texts: string[]) => {
  const messages = texts.map((content, index) => ({ role: index % 2 ? "assistant" : "user", content }));
  const body = { model: "any", stream: true, max_tokens: 800, messages };
  const answer = await server.call(`POST ${apiHost}/v1/chat/completions`, { token: key, body });
  const events: string[] = answer.body.split("\n\n").filter(Boolean);
  expect(events.pop()).toBe("data: [DONE]");
  const text = events.map((event) => JSON.parse(event.slice(6)).choices[0].delta.content).join("");
  return { text, pieces: events.length, headers: answer.headers };
};

test("an answer is streamed word by word, and a conversation goes on", async () => {
  const order = "You work in a café and I order breakfast.";
  const first = await chat(order);
  expect(first.text).toBe("Good morning! Here is the menu. What would you like to drink?");
  expect(first.pieces).toBe(12);
  expect([first.headers.get("content-type"), first.headers.get("x-rate-limit")]).toEqual([
    "text/event-stream",
    "0 - 100",
  ]);
  expect((await chat(order, first.text, "Tea, please.")).text).toContain("something to eat");
  // The app may send what was said before as one text.
  expect((await chat(`${order}\n${first.text}\nTea, please.`)).text).toContain("something to eat");
  expect((await chat("What does “deadline” mean?")).text).toContain("“deadline”");
  expect((await chat("My umbrella is green.")).text).toContain("“umbrella”");
});

test("every prompt on offer opens a conversation, and learners of every level are offered some", async () => {
  const prompts: { prompt: string; prompt_prefix: string; level: string }[] = (
    await server.call("GET /cms/prompt-chats")
  ).body;
  const prefixes = (await server.call("GET /cms/prompt-prefixes?_limit=-1")).body;
  const answers = await Promise.all(prompts.map(({ prompt }) => chat(prompt)));
  for (const { text } of answers) expect(text).not.toContain("Let us look at");
  for (const { prompt_prefix: id } of prompts) {
    expect(prefixes).toContainEqual(expect.objectContaining({ id }));
  }
  const levels = new Set(prompts.map(({ level }) => level));
  expect([...levels].sort()).toEqual(["", "1", "2", "3", "4", "5", "6", "7"]);
});

test("the prompts of the reading screens answer from the dictionary", async () => {
  const explained = await ask("ai_explain_short_term", { Word: "journey", Context: "" });
  expect(explained.body).toMatch(/^“journey” \(noun\): .+\nExample: .+/);
  expect(explained.headers.get("traceid")).toBeTruthy();
  const Text = "We had to put up with the noise, and she gave up.";
  expect((await ask("ai_detect_phrase", { Text })).body).toBe("put up\ngave up");
  const simple = await ask("ai_explain_make_it_simple", { Text: "It was an arduous journey." });
  expect(simple.body).toBe("It was a hard journey.");
  // A word is explained, and what is simple says so: the text itself would be no answer.
  for (const [Text, answer] of [
    ["arduous", /^hard: \w+/],
    ["Resilient", /^recovering /],
    ["I see.", /^This is already/],
  ] as const) {
    expect((await ask("ai_explain_make_it_simple", { Text })).body).toMatch(answer);
  }
  expect((await ask("ai_advanced_grammar", { Text: "If it rains, we will stay." })).body).toContain(
    "Condition",
  );
});

test("the last allowed question is answered, the next one is not, and a new day begins anew", async () => {
  for (let used = 0; used < 99; used++) await ask("ai_detect_phrase", { Text: "" });
  const last = await ask("ai_detect_phrase", { Text: "" });
  expect([last.status, last.headers.get("x-rate-limit")]).toEqual([200, "99 - 100"]);
  const refused = await ask("ai_detect_phrase", { Text: "" });
  expect([refused.status, refused.body]).toEqual([429, "Too Many Requests"]);
  const status = await server.call(`GET ${apiHost}/v1/status`, { token: key });
  expect(status.body).toEqual({ curQuery: 100, maxQuery: 100 });

  server.wait(24 * 60 * 60);
  expect(await ask("ai_detect_phrase", { Text: "" })).toMatchObject({ status: 401, body: "API key expired" });
  expect((await server.call("POST /ai/get-key", { token, body: {} })).body.curQuery).toBe(0);
});

test("an access token is no AI key", async () => {
  expect((await server.call(`GET ${apiHost}/v1/status`, { token })).status).toBe(401);
});

test("subtitles are made in steps, and only for what can be heard here", async () => {
  const make = async (videoId: string) =>
    (await server.call("POST /ai/gen-sub", { token, body: { videoId } })).body;
  expect(await make("why-whales-sing")).toEqual({ percent: 50, dataGenSub: {} });
  expect(await make("why-whales-sing")).toMatchObject({
    percent: 100,
    dataGenSub: { "why-whales-sing": [{ seq: 1 }, ...Array.from({ length: 9 }, () => ({}))] },
  });
  expect(await make("abcdefghijk")).toMatchObject({ percent: 100, errorMessage: "not_available" });
});
