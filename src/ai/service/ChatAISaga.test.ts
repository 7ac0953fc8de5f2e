import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { set } from "@/core/config/remoteSettings";
import { on } from "@/core/events/on";
import { secureStorage } from "@/platform/secureStorage";
import { storage } from "@/platform/storage";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { createAiApp } from "../testing/createAiApp";

const { AI__CHECK_STATUS_SUCCEEDED, CHAT_AI__SEND_CHAT_AI, AI__GET_AI, AI__GEN_SUB } = ActionType;

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

async function open(email: string) {
  const app = await createAiApp(server, email);
  const counts: unknown[] = [];
  app.bus.subscribe(on(AI__CHECK_STATUS_SUCCEEDED, (count) => counts.push(count)));
  const chat = (message: string, forceRefresh?: boolean) =>
    app.bus
      .request(CHAT_AI__SEND_CHAT_AI, { message, conversationId: "c", respid: "r", forceRefresh })
      .catch(toFailure);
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

test.each(["gpt-3.5-turbo", "text-davinci-003"])("%s answers whole, and tells the count", async (model) => {
  set("modelToviDefault", model);
  const { chat, counts, userId } = await open(`${model}@example.com`);
  const answer = await chat("Tell me a short story and ask me about it.");
  expect(answer).toEqual({
    data: {
      message: expect.stringMatching(/^A man bought a clock .* Why did he say nothing\?$/),
      conversationId: "c",
      respid: "r",
    },
  });
  expect(counts).toEqual([{ curQuery: 0, maxQuery: 100 }]);
  expect(await secureStorage.get(`KEY_AI_${userId}`)).toBeTruthy();
  expect(await storage.getItem(`KEY_AI_${userId}`)).toBeNull();
  set("modelToviDefault", "gpt-3.5-turbo");
});

test("an expired key is named to the chat, and replaced for all other questions", async () => {
  const { chat, simplify } = await open("expired@example.com");
  await chat("Hello");
  server.wait(3601);
  expect(await chat("Hello")).toMatchObject({ error: { message: expect.stringContaining("expired") } });
  expect(await simplify()).toMatchObject({ message: "Hello", traceId: expect.any(String) });
  server.wait(3601);
  expect(await chat("Hello", true)).toMatchObject({ data: { message: expect.any(String) } });
});

test("nobody can ask more than the day allows, whichever way", async () => {
  const { chat, simplify, counts } = await open("curious@example.com");
  for (let count = 0; count < 100; count++) await simplify();
  expect(await simplify()).toMatchObject({ errorCode: "LIMIT_CHAT_HIT" });
  expect(await chat("Hello")).toMatchObject({ errorCode: "LIMIT_CHAT_HIT" });
  expect(counts.at(-1)).toEqual({ curQuery: 100, maxQuery: 100 });
});

test("subtitles are asked for until they are done", async () => {
  const { ask } = await open("subtitles@example.com");
  const percents: number[] = [];
  const onProgress = ({ percent }: { percent: number }) => percents.push(percent);
  const unknown = await ask(AI__GEN_SUB, { videoId: "nothing", onProgress });
  expect(unknown).toMatchObject({ data: { dataGenSub: {}, errorMessage: "not_available" } });
  expect(percents).toEqual([100]);
});
