/*
 * Checks how prompts are tidied, and at which token counts they need the larger model or are cut.
 */
import { getCheckPromptToCut } from "./getCheckPromptToCut";

// Two line breaks end as one space, since even a single \r\n is two blank characters.
test.each([
  ["it&#39;s", "it's"],
  ["one\r\n\r\ntwo", "one two"],
  ["one\ntwo  three ", "one\ntwo three"],
  [" ", ""],
])("%j is sent as %j", async (prompt, text) => {
  expect(await getCheckPromptToCut(prompt)).toEqual({ text, isLarge: false, percent: 1 });
});

// The last row keeps 16,000 of 20,000 tokens, hence 0.8.
test.each([
  [4000, false, 1],
  [4001, true, 1],
  [16_000, true, 1],
  [20_000, true, 0.8],
])("a prompt of %d tokens", async (count, isLarge, percent) => {
  // " yes" is one token, and so is "yes" at the start.
  const prompt = `yes${" yes".repeat(count - 1)}`;
  const cut = await getCheckPromptToCut(prompt);
  expect(cut).toMatchObject({ isLarge, percent });
  expect(cut.text).toHaveLength(Math.floor(prompt.length * percent));
});
