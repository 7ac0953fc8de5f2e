/*
 * Checks the AI routes through real calls to a test server. Before each test a new server starts,
 * a learner signs up, and their access token is exchanged for an AI key and the address of the AI
 * routes. The helpers ask and chat send that key, and each of their successful calls uses up one
 * question of the day, so tests that look at the count depend on how many calls came before.
 */
import { startTestServer, type TestServer } from "../testing/startTestServer";

let server: TestServer;
/**
 * The access token opens the account routes, such as get-key; the key below opens those under
 * apiHost. They are not interchangeable, as a test further down shows.
 */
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

/**
 * Texts take turns from the learner on: the first is sent as user, the second as assistant, the
 * third as user again.
 */
const chat = async (...texts: string[]) => {
  const messages = texts.map((content, index) => ({ role: index % 2 ? "assistant" : "user", content }));
  const body = { model: "any", stream: true, max_tokens: 800, messages };
  const answer = await server.call(`POST ${apiHost}/v1/chat/completions`, { token: key, body });
  // A blank line ends each event, so splitting leaves an empty string at the end, which the filter
  // drops.
  const events: string[] = answer.body.split("\n\n").filter(Boolean);
  // Taking the end mark off here also matters for the next step, since "[DONE]" is not JSON.
  expect(events.pop()).toBe("data: [DONE]");
  // The first six characters are "data: "; the rest is the JSON of one piece.
  const text = events.map((event) => JSON.parse(event.slice(6)).choices[0].delta.content).join("");
  return { text, pieces: events.length, headers: answer.headers };
};

test("an answer is streamed word by word, and the next question goes on with its word", async () => {
  const question = "What does “deadline” mean?";
  const first = await chat(question);
  expect(first.text).toMatch(/^\(noun\) .+\nExample:\n.+deadline/);
  // The server cuts after each whitespace character, so "(noun) a\nExample:" comes in three
  // pieces, as many as it has words.
  expect(first.pieces).toBe(first.text.split(/\s+/).length);
  // The header tells how many questions came before this one, hence 0 for the first.
  expect([first.headers.get("content-type"), first.headers.get("x-rate-limit")]).toEqual([
    "text/event-stream",
    "0 - 100",
  ]);
  // The app sends what was said before as a script.
  const script = `Learner: ${question}\nTeacher: ${first.text}\nLearner: Give me another example.`;
  // The last line of the script names no word, so the examples must be those of "deadline" from
  // the earlier Learner line.
  expect((await chat(script)).text).toMatch(/^Examples:\n.+deadline/);
});

test.each([
  ["what does get along mean", "(verb) to be friendly"],
  ["Từ “resilient” nghĩa là gì vậy?", "kiên cường"],
  ["resilient是什么意思？", "坚韧"],
  ["How do I say “con mèo” in English?", "cat\n(noun)"],
  ["từ cảm ơn tiếng Anh nói thế nào?", "thank\ncảm ơn"],
  ["谢谢用英语怎么说？", "thanks\n谢谢"],
  ["What does 'get up' mean? Give me examples.", "I get up at seven."],
  ["What's the past tense of go?", "go, goes, went, gone"],
  ["Which words are like “happy”?", "glad"],
  ["đặt câu với từ get along", "rất hòa thuận"],
  ["My umbrella is green.", "I answer from a dictionary."],
  ["Bạn tên là gì?", "Mình trả lời dựa trên từ điển."],
])("“%s” is answered from the dictionary, in its own language", async (question, answer) => {
  expect((await chat(question)).text).toContain(answer);
});

test("the dictionary can answer every question on offer, and learners of every level are offered some", async () => {
  const prompts: { prompt: string; prompt_prefix: string; level: string }[] = (
    await server.call("GET /cms/prompt-chats")
  ).body;
  const prefixes = (await server.call("GET /cms/prompt-prefixes?_limit=-1")).body;
  for (const { prompt, prompt_prefix: id } of prompts) {
    // This sentence belongs to the help text, which is sent when no word is found in the question.
    expect((await chat(prompt)).text).not.toContain("I answer from a dictionary");
    expect(prefixes).toContainEqual(expect.objectContaining({ id }));
  }
  const levels = new Set(prompts.map(({ level }) => level));
  // The set holds each level once, and the levels are strings, so the empty one sorts first.
  expect([...levels].sort()).toEqual(["", "1", "2", "3", "4", "5", "6", "7"]);
});

test.each([
  ["ai_explain_short_term", { Word: "journey", Context: "" }, /^\(noun\) .+\nExample: .+/],
  ["ai_explain_make_it_simple", { Text: "arduous" }, /^[a-z]+$/],
  ["ai_explain_make_it_simple", { Text: "It was an arduous journey." }, /^arduous: very hard/],
  ["ai_explain_make_it_simple", { Text: "The dog is big." }, /^The dog is big\.$/],
  ["ai_explain_translate", { Text: "How are you?", Language: "Chinese" }, /^你好吗？$/],
  ["ai_explain_translate", { Text: "How are you?", Language: "German" }, /^How are you\?$/],
  ["ai_detect_phrase", { Text: "We put up with the noise, and she gave up." }, /^put up with\ngave up$/],
  ["ai_paraphrase", { Text: "She gave up." }, /^give up: to stop trying/],
  ["ai_advanced_grammar", { Text: "If it rains, we will stay." }, /Condition.+\n.+Future/],
  [
    "ai_advanced_grammar",
    { Text: "It is boring, and she's tired of other things than that." },
    /^It is boring/,
  ],
])("%s %j is answered from the dictionary", async (promptName, input, answer) => {
  const { body, headers } = await ask(promptName, input);
  expect(body).toMatch(answer);
  // The id is random for each answer, so its presence is all that can be tested.
  expect(headers.get("traceid")).toBeTruthy();
});

test("the last allowed question is answered, the next one is not, and a new day begins anew", async () => {
  // These 99 calls use up all but one question. The next call reports 99 before it and is the
  // hundredth; even an empty text counts.
  for (let used = 0; used < 99; used++) await ask("ai_detect_phrase", { Text: "" });
  const last = await ask("ai_detect_phrase", { Text: "" });
  expect([last.status, last.headers.get("x-rate-limit")]).toEqual([200, "99 - 100"]);
  const refused = await ask("ai_detect_phrase", { Text: "" });
  expect([refused.status, refused.body]).toEqual([429, "Too Many Requests"]);
  // Asking for the status is no question, so it is answered at the limit, and the count of 100
  // shows that the refused call was not added.
  const status = await server.call(`GET ${apiHost}/v1/status`, { token: key });
  expect(status.body).toEqual({ curQuery: 100, maxQuery: 100 });

  // A day outlasts the key's hour, so the old key fails as expired before any limit is looked at.
  // It also changes the date that questions are counted under, so a new key starts at 0.
  server.wait(24 * 60 * 60);
  expect(await ask("ai_detect_phrase", { Text: "" })).toMatchObject({ status: 401, body: "API key expired" });
  expect((await server.call("POST /ai/get-key", { token, body: {} })).body.curQuery).toBe(0);
});

test("an access token is no AI key", async () => {
  // The status route lets anyone in, so this 401 comes from the check of the key itself.
  expect((await server.call(`GET ${apiHost}/v1/status`, { token })).status).toBe(401);
});

test("subtitles are made in steps, and only for what can be heard here", async () => {
  const make = async (videoId: string) =>
    (await server.call("POST /ai/gen-sub", { token, body: { videoId } })).body;
  // The order of these two calls matters: the first stores the video at 50 percent, the second
  // finds it there and raises it to 100.
  expect(await make("why-whales-sing")).toEqual({ percent: 50, dataGenSub: {} });
  // Arrays must agree in length, so this asks for exactly ten lines, the first with seq 1 and nine
  // of any content.
  expect(await make("why-whales-sing")).toMatchObject({
    percent: 100,
    dataGenSub: { "why-whales-sing": [{ seq: 1 }, ...Array.from({ length: 9 }, () => ({}))] },
  });
  // A video without lines is finished at its first call, with an error message instead of
  // subtitles.
  expect(await make("abcdefghijk")).toMatchObject({ percent: 100, errorMessage: "not_available" });
});
