/*
 * Plays whole conversations against `ChatConversation` without rendering anything. `open` starts a
 * chat and returns helpers that answer the current question as a tap would, while fake timers skip
 * the typing delays. The tests then look at the collected answers, the slides and the exits.
 */
import { getLanguage, setLanguage } from "@/core/strings/currentLanguage";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";
import { onboardingStrings } from "../onboardingStrings";
import { ChatConversation } from "./ChatConversation";
import { toSentReplies } from "./ChatQuickReplies";
import type { Exit } from "./chatScript";

beforeEach(() => jest.useFakeTimers());
// Choosing an own language also switches the display language, which is shared by the whole
// module. Without the reset, "vi" from the first test would carry over into the next.
afterEach(() => {
  jest.useRealTimers();
  setLanguage("en" as never);
});

async function open() {
  const exits: [Exit, OnboardingSetting][] = [];
  const chat = new ChatConversation((...exit) => exits.push(exit));
  // The promise is already running when it comes in. The timers have to be run before it is
  // awaited, or it would wait for a delay that never ends.
  const settle = async (saying: Promise<void>) => {
    await jest.runAllTimersAsync();
    await saying;
  };
  await settle(chat.start());
  const getQuestion = () => {
    const last = chat.lines.at(-1);
    return last && "says" in last
      ? last.says({ answers: chat.answers, nativeLang: "fr" }).quickReplies
      : undefined;
  };
  // Picks only from what the last line offers, and throws otherwise, so a test cannot give an
  // answer that the learner would not see. `toSentReplies` adds the question's `keyValue`, by
  // which the conversation files the answer.
  const pick = async (value: string) => {
    const question = getQuestion();
    const chosen = question?.values.filter((reply) => reply.value === value);
    if (!question || !chosen?.length) throw new Error(`"${value}" is not among the answers.`);
    await settle(chat.reply(toSentReplies("", question, chosen)));
  };
  return { chat, exits, getQuestion, pick, settle };
}

test("the answers lead through all questions, and out with everything that was said", async () => {
  const { chat, exits, getQuestion, pick, settle } = await open();
  // The language of the country comes first.
  expect(getQuestion()?.values[0]).toMatchObject({ value: "fr", active: true });
  await pick("vi");
  expect(getLanguage()).toBe("vi");
  // The language just chosen as their own is not offered as one to learn.
  expect(getQuestion()?.values.map(({ value }) => value)).not.toContain("vi");
  await pick("en");
  await pick("highIntermediate");
  await pick("type2");
  expect(chat.slides).toBe("reader");
  // A time is sent as "type1" with the time beside it, and the time is what ends up in `reminded`.
  await settle(chat.closeSlides("7:30 AM"));
  expect(chat.slides).toBeUndefined();
  await pick("lesson");
  const answers = {
    translationCode: "vi",
    languageCode: "en",
    level: "highIntermediate",
    typeLearning: "type2",
    reminded: "7:30 AM",
  };
  // An exit adds no line, so its question is still the last one and can be answered again below.
  expect(exits).toEqual([["lesson", answers]]);
  // Whoever comes back chooses another way.
  await pick("suggest");
  expect(exits[1]).toEqual(["suggest", answers]);
});

test("a rarer language is found behind the common ones, and no reminder leaves no time", async () => {
  const { chat, getQuestion, pick, settle } = await open();
  await pick("other");
  await pick("sv");
  // "other" only opens the longer list and leaves no trace in the answers.
  expect(chat.answers).toEqual({ translationCode: "sv" });
  await pick("ko");
  await pick("beginner");
  await pick("type3");
  // An empty time is a refusal, unlike no argument at all: it sets `refusesReminder` and leaves
  // `reminded` out.
  await settle(chat.closeSlides(""));
  expect(chat.answers).not.toHaveProperty("reminded");
  expect(chat.answers.refusesReminder).toBe(true);
  expect(getQuestion()?.keyValue).toBe("exit");
});

test.each([
  ["en", false],
  ["fr", true],
])(
  "who speaks English can learn %s, and hears if the material is in another language",
  async (code, isTold) => {
    const { chat, getQuestion, pick } = await open();
    await pick("en");
    await pick(code);
    // Answers become empty lists, which `flatMap` drops, so only what the chat itself said is
    // searched.
    const said = chat.lines.flatMap((line) =>
      "says" in line ? line.says({ answers: chat.answers, nativeLang: "en" }).text : [],
    );
    expect(said.includes(onboardingStrings.materialIsEnglish)).toBe(isTold);
    expect(getQuestion()?.keyValue).toBe("level");
  },
);
