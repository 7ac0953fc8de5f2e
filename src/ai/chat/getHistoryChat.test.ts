/*
 * Checks how earlier messages are put before a question, by running getHistoryChat and
 * getCheckPromptToCut together.
 */
import { getCheckPromptToCut } from "../service/getCheckPromptToCut";
import { getHistoryChat } from "./getHistoryChat";

/**
 * 90,000 characters, more than fits.
 */
const LONG = "word ".repeat(18_000);

// The newest messages go first: when the last one is too long, even a short "Hi" before it is left
// out.
test.each([
  ["all of a short chat", ["Hi", "Hello! "], 4, "Learner: Hi\nTeacher: Hello!\nLearner: Why?"],
  ["no more than it may", ["Hi", "Hello!"], 1, "Teacher: Hello!\nLearner: Why?"],
  ["nothing when it may not", ["Hi", "Hello!"], 0, "Why?"],
  ["what fits of a long chat", [LONG, "Long!"], 4, "Teacher: Long!\nLearner: Why?"],
  ["nothing when nothing fits", ["Hi", LONG], 4, "Why?"],
])("the service gets the question on a line of its own, after %s", async (_, texts, count, expected) => {
  const earlier = texts.map((text, index) => ({ text, isAnswer: index % 2 === 1 }));
  const { text } = await getCheckPromptToCut(await getHistoryChat(earlier, count, "Why?"));
  expect(text).toBe(expected);
});
