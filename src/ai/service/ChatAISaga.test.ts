/*
 * Runs the AI requests of the whole app against one local test server that all tests share. Each
 * test opens its own learner, sends actions over the bus and looks at the answer, or at the
 * failure turned into a value. Where the server can't play the part, a single reply is replaced:
 * chats go out through fetch, while keys and named questions go through httpClient.request. So a
 * first plain question often comes before a replaced reply, to have the key in place.
 */
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { set } from "@/core/config/remoteSettings";
import { on } from "@/core/events/on";
import { HttpError } from "@/core/request/HttpError";
import { httpClient } from "@/core/request/httpClient";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { secureStorage } from "@/platform/secure-storage";
import { storage } from "@/platform/storage";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { createAiApp } from "../testing/createAiApp";
import { getOrCreateSessionId } from "./getOrCreateSessionId";

const { AI__CHECK_STATUS_SUCCEEDED, CHAT_AI__SEND_CHAT_AI, AI__GET_AI, AI__GEN_SUB } = ActionType;

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * Signs a learner in and hands back the app with shortcuts for asking. Each test passes its own
 * address, so stored keys, daily counts and sittings don't mix. Both shortcuts catch with
 * toFailure, so a refusal arrives as a value to compare and the tests need no try blocks.
 */
async function open(email: string) {
  const app = await createAiApp(server, email);
  const counts: unknown[] = [];
  // Subscribed before the first question, so that no count is missed.
  app.bus.subscribe(on(AI__CHECK_STATUS_SUCCEEDED, (count) => counts.push(count)));
  const chat = (message: string, forceRefresh?: boolean) =>
    app.bus
      .request(CHAT_AI__SEND_CHAT_AI, {
        message,
        promptPrefix: "Play a waiter.",
        conversationId: "c",
        respid: "r",
        forceRefresh,
      })
      .catch(toFailure);
  // The const assertion keeps stream as the literal false, which the AiPrompt type demands.
  const prompt = {
    promptName: "ai_explain_make_it_simple",
    input: { Text: "Hello" },
    stream: false,
  } as const;
  return {
    ...app,
    counts,
    chat,
    simplify: () => app.bus.request(AI__GET_AI, { params: prompt }).catch(toFailure),
  };
}

// The two models differ in address, in the shape of the request and in the field that holds each
// piece, yet the answer must look the same.
test.each(["gpt-3.5-turbo", "text-davinci-003"])("%s answers whole, and tells the count", async (model) => {
  set("modelToviDefault", model);
  const { chat, counts, userId } = await open(`${model}@example.com`);
  const answer = await chat("What does “deadline” mean?");
  expect(answer).toEqual({
    data: {
      message: expect.stringMatching(/^\(noun\) .+\nExample:\n.+\.$/),
      conversationId: "c",
      respid: "r",
    },
  });
  expect(counts).toEqual([{ curQuery: 0, maxQuery: 100 }]);
  // The key belongs in the secure storage alone; the plain storage must have nothing under the
  // same name.
  expect(await secureStorage.get(`KEY_AI_${userId}`)).toBeTruthy();
  expect(await storage.getItem(`KEY_AI_${userId}`)).toBeNull();
  // The setting outlives this test, and the later ones send chat pieces in the shape of the
  // message model.
  set("modelToviDefault", "gpt-3.5-turbo");
});

test("an expired key is named to the chat, and replaced for all other questions", async () => {
  const { chat, simplify } = await open("expired@example.com");
  await chat("Hello");
  // Moves the server's clock on until the key it gave out no longer holds.
  server.wait(3601);
  // A chat takes its key once and doesn't try again, so the caller sees the failure. The named
  // question below goes through withKey, which gets a new key and asks again.
  expect(await chat("Hello")).toMatchObject({ error: { message: expect.stringContaining("expired") } });
  expect(await simplify()).toMatchObject({ message: expect.any(String), traceId: expect.any(String) });
  server.wait(3601);
  // The key has expired a second time, and here the caller itself demands a new one.
  expect(await chat("Hello", true)).toMatchObject({ data: { message: expect.any(String) } });
});

test("nobody can ask more than the day allows, whichever way", async () => {
  const { chat, simplify, counts } = await open("curious@example.com");
  // The count told with an answer leaves out that question: the first tells 0, the hundredth 99.
  // The next one is refused, as 100 - 100 leaves nothing, and the chat draws on the same
  // allowance.
  for (let count = 0; count < 100; count++) await simplify();
  expect(await simplify()).toMatchObject({ errorCode: "LIMIT_CHAT_HIT" });
  expect(await chat("Hello")).toMatchObject({ errorCode: "LIMIT_CHAT_HIT" });
  // Each refusal tells the number that its dialog names.
  expect(counts.slice(100)).toEqual(Array(2).fill({ curQuery: 100, maxQuery: 100 }));
});

test("subtitles are asked for until they are done", async () => {
  const { ask } = await open("subtitles@example.com");
  const percents: number[] = [];
  const onProgress = ({ percent }: { percent: number }) => percents.push(percent);
  // For an unknown video the first reply already has 100 percent and an error text, so there is
  // one report of progress and no second round.
  const unknown = await ask(AI__GEN_SUB, { videoId: "nothing", onProgress });
  expect(unknown).toMatchObject({ data: { dataGenSub: {}, errorMessage: "not_available" } });
  expect(percents).toEqual([100]);
});

/** The next request, whichever it is, gets this answer. */
const answerNext = (data: unknown) =>
  jest.mocked(httpClient.request).mockResolvedValueOnce({ status: 200, headers: {}, data });

test("an answer that is empty or can't be read is a failure, but a list of phrases may be empty", async () => {
  const { bus, chat, simplify } = await open("unlucky@example.com");
  const unreadable = { errorCode: "GENERAL__INVALID_DATA" };
  const params = { promptName: "ai_detect_phrase", input: { Text: "Hello" }, stream: false } as const;
  const findPhrases = () => bus.request(AI__GET_AI, { params }).catch(toFailure);
  // An empty list is a valid answer to this prompt. The question also brings in the key, so the
  // bodies below reach the question itself.
  expect(await findPhrases()).toMatchObject({ message: "" });
  // The first two are not JSON; the other two are, but hold null and an object where a string is
  // expected.
  for (const body of ["<html>", "", "null", '{"error":"busy"}']) {
    answerNext(body);
    expect(await findPhrases()).toMatchObject(unreadable);
  }
  // Valid JSON with a blank string: fine for the list of phrases, a failure for any other prompt.
  answerNext('" "');
  expect(await simplify()).toMatchObject(unreadable);
  // The stream ends properly but brought no text.
  jest.spyOn(globalThis, "fetch").mockResolvedValueOnce(new Response("data: [DONE]\n\n"));
  expect(await chat("Hello")).toMatchObject(unreadable);
});

test("half an answer is a failure, and one that was cut says so", async () => {
  const { chat } = await open("cut@example.com");
  await chat("Hello");
  // One piece without an end mark, so that each case below can add its own ending.
  const stream = 'data: {"choices":[{"delta":{"content":"Half"}}]}\n\n';
  const fetching = jest.spyOn(globalThis, "fetch");
  fetching.mockResolvedValueOnce(new Response(`${stream}data: [DONE]\n\n`));
  expect(await chat("Hello")).toMatchObject({ data: { message: "Half" } });
  const networkFailure = { errorCode: "GENERAL__NETWORK_ERROR" };
  // The stream closes without [DONE], so the text so far must not count as an answer.
  fetching.mockResolvedValueOnce(new Response(stream));
  expect(await chat("Hello")).toMatchObject(networkFailure);
  // Some services tell of a failure within the stream, and close it as usual.
  fetching.mockResolvedValueOnce(new Response(`${stream}data: {"error":{"code":500}}\n\ndata: [DONE]\n\n`));
  expect(await chat("Hello")).toMatchObject(networkFailure);
  // The queue is full after the first piece, so pull runs only once that piece was read. The
  // connection thus breaks in the middle of the answer and not before it.
  const lost = new ReadableStream({
    start: (controller) => controller.enqueue(new TextEncoder().encode(stream)),
    pull: (controller) => controller.error(new TypeError("network error")),
  });
  fetching.mockResolvedValueOnce(new Response(lost));
  expect(await chat("Hello")).toMatchObject(networkFailure);
  // The service stopped at its length limit. The text is kept and gets an ellipsis.
  const end = 'data: {"choices":[{"delta":{},"finish_reason":"length"}]}\n\ndata: [DONE]\n\n';
  fetching.mockResolvedValueOnce(new Response(stream + end));
  expect(await chat("Hello")).toMatchObject({ data: { message: "Half…" } });
});

test("a busy service is known by its status, whatever it says", async () => {
  const { chat, simplify } = await open("busy@example.com");
  await chat("Hello");
  // Matched at the end only, because a named question puts the status before the text and a chat
  // does not.
  const busy = { error: { message: expect.stringMatching(/Too Many Requests$/) } };
  const body = '{"error":{"message":"Rate limit reached"}}';
  jest.spyOn(globalThis, "fetch").mockResolvedValueOnce(new Response(body, { status: 429 }));
  expect(await chat("Hello")).toMatchObject(busy);
  const response = { status: 429, headers: {}, data: body };
  // The client reports a refused status by throwing. The text comes from the response inside, so
  // the error's own message must not show up.
  jest.mocked(httpClient.request).mockRejectedValueOnce(new HttpError("status", "Refused", "", response));
  expect(await simplify()).toMatchObject(busy);
});

test("a question takes its instruction along, and its answer may take long as long as it goes on", async () => {
  const { chat } = await open("slow@example.com");
  // Fetches the key while the timers are still real.
  await chat("Hello");
  const { readable, writable } = new TextEncoderStream();
  const stream = writable.getWriter();
  const send = (event: string) => void stream.write(`data: ${event}\n\n`);
  const fetching = jest.spyOn(globalThis, "fetch").mockResolvedValueOnce(new Response(readable));
  // These three stay real because promises and streams need them to move on while the clock is
  // faked.
  jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  const answer = chat("Tell me more.");
  for (const content of ["It", " **takes**", " time."]) {
    // Three waits of 45 seconds make 135 in all, far over the limit of 60. The chat survives
    // because the limit counts only the silence since the last piece.
    await jest.advanceTimersByTimeAsync(45_000);
    send(JSON.stringify({ choices: [{ delta: { content } }] }));
  }
  send("[DONE]");
  // The asterisks are gone: marks are removed from the gathered text.
  expect(await answer).toMatchObject({ data: { message: "It takes time." } });
  jest.useRealTimers();
  const { messages } = JSON.parse(String(fetching.mock.lastCall?.[1]?.body));
  expect(messages[0].content).toContain("Play a waiter.");
});

test("questions carry the id of their sitting, which a pause of half an hour ends", async () => {
  const { simplify, userId } = await open("returning@example.com");
  const start = Date.now();
  const askAfter = async (minutes: number) => {
    // Only the clock is moved; no real time passes.
    jest.spyOn(Date, "now").mockReturnValue(start + minutes * 60_000);
    await simplify();
    return jest.mocked(httpClient.request).mock.lastCall?.[0].headers?.Sessionid;
  };
  const first = await askAfter(0);
  // The date keeps its hyphens and loses T, Z, colons and the dot, so day, hour, minute, second
  // and milliseconds form the last 11 digits.
  expect(first).toMatch(new RegExp(`^${userId}--\\d{4}-\\d\\d-\\d{11}$`));
  // Each question prolongs the sitting. Minute 58 is too late counted from 0, but only 29 minutes
  // after the one before.
  expect([await askAfter(29), await askAfter(58)]).toEqual([first, first]);
  // 31 minutes after the last question, one more than a sitting allows.
  expect(await askAfter(89)).not.toBe(first);
});

test("the key goes to no address in the clear but that of the server that gave it out", async () => {
  const { chat, userId } = await open("careful@example.com");
  // Every fetch fails, so what counts is only which addresses were tried.
  const fetching = jest.spyOn(globalThis, "fetch").mockRejectedValue(new TypeError("Failed to fetch"));
  // An unencrypted address that was stored earlier must be turned down as well.
  await KeyValueStorage.saveString(`AI_URL_${userId}`, "http://stored.example");
  await KeyValueStorage.saveString(`KEY_AI_${userId}`, "key");
  // In the second one the server's own address is merely the user part before the @, so a
  // comparison of beginnings would take it for the right host. The third has no host at all.
  for (const apiHost of [
    "http://plain.example",
    `${server.url}@plain.example`,
    "/ai",
    "https://ai.example",
  ]) {
    answerNext({ apiHost, token: "key", curQuery: 0, maxQuery: 100 });
    await chat("Hello");
  }
  // One call in all: neither the stored address nor the first three were tried.
  expect(fetching.mock.calls.map(([url]) => url)).toEqual(["https://ai.example/v1/chat/completions"]);
});

test("a sitting with the AI belongs to one learner, and ends with their sign-out", async () => {
  const { signOut } = await open("leaving@example.com");
  const first = await getOrCreateSessionId("ann");
  expect(first).toMatch(/^ann--/);
  expect(await getOrCreateSessionId("ann")).toBe(first);
  // One id begins with the other, so the check must include the hyphens behind the id.
  expect(await getOrCreateSessionId("an")).toMatch(/^an--/);
  await signOut();
  expect(await storage.getItem("sessionAiData")).toBeNull();
  // Only a new sitting is stored.
  const next = await getOrCreateSessionId("an");
  // Compared with the stored copy, which shows that the sitting was begun anew and not just kept
  // in memory.
  expect(await KeyValueStorage.getObject("sessionAiData")).toMatchObject({ session_id: next });
});
