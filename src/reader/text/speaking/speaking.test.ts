/*
 * Tests how a text is split into pieces short enough for a voice, and how those pieces are then
 * read out. `createReading` supplies the words and chunks, a real `SpeakingController` walks
 * through them, and `speech.speak` is replaced, so no sound is made and the order of calls can be
 * checked. `whenIdle` lets the pending promises run before the results are read.
 */
import { whenIdle } from "@/core/testing/whenIdle";
import { speech } from "@/platform/speech/index.node";
import { SpeakingController } from "@/state/read-aloud/SpeakingController";
import { ONLINE_VOICE } from "@/state/settings/VoiceDelegate";
import { createReading, textSplitter } from "./createReading";

const split = (text: string) => textSplitter(text).map(({ start, end }) => text.slice(start, end));

test("a text is cut into pieces that a voice takes at once, at places where people breathe", () => {
  expect(split("Mr. Hill asked J. K. Brown. “Why?” she said.\n\nNobody knew…")).toEqual([
    "Mr. Hill asked J. K. Brown.",
    "“Why?” she said.",
    "Nobody knew…",
  ]);
  // Each clause is 151 characters with its comma and space. Two of them and "end." exceed 170, so
  // the cut falls at 151, behind the first comma, and the remaining 155 characters fit into one
  // piece.
  const clause = `${"word ".repeat(30).trim()}, `;
  expect(split(`${clause}${clause}end.`)).toEqual([clause.trim(), `${clause}end.`]);
  // 200 letters without a space form one word, which is kept whole although it is over the limit.
  const long = "x".repeat(200);
  expect(split(`${long} y`)).toEqual([long, "y"]);
  expect(split("我们".repeat(100)).join("")).toBe("我们".repeat(100));
});

test("a reading starts at its word, goes on to the end, and then asks for the next page", async () => {
  const text = "One. Two words. ... Three.";
  const { words, chunks } = createReading(text, 0, text.length, "en");
  // The "..." holds no word, so its chunk is dropped and three of the four remain.
  expect(chunks).toHaveLength(3);
  const log: unknown[] = [];
  const speak = jest.spyOn(speech, "speak").mockImplementation(async (sentence, _, options) => {
    log.push(sentence);
    options?.onWord?.(sentence.indexOf("words"), 5);
  });
  const controller = new SpeakingController();
  controller.init(ONLINE_VOICE, "en");
  const onWordIndex = (number: number) => log.push(words[number]?.word);
  // The start is offset 9, in the middle of the second chunk. That chunk is still spoken whole,
  // and "One." is skipped.
  controller.speak(
    words,
    text.indexOf("words"),
    { onWordIndex, onEnd: (isDone) => log.push(isDone) },
    chunks,
  );
  await whenIdle();
  expect(log.slice(0, 3)).toEqual(["Two words.", "words", "Three."]);
  expect(log.slice(-2)).toEqual([false, true]);
  speak.mockRestore();
});

test("a voice that fails, or is stopped, ends the reading and speaks no further chunk", async () => {
  const { words, chunks } = createReading("One. Two.", 0, 9, "en");
  const onEnd = jest.fn();
  const onError = jest.fn();
  const controller = new SpeakingController();
  controller.init("en.Ann", "en");
  const speak = jest.spyOn(speech, "speak").mockRejectedValue(new Error("no voice"));
  controller.speak(words, 0, { onEnd, onError }, chunks);
  await whenIdle();
  expect(onError).toHaveBeenCalledTimes(1);
  expect(onEnd.mock.calls).toEqual([[false]]);

  speak.mockResolvedValue();
  // Forgets the failed call but keeps the resolved value, so the count below belongs to the second
  // reading alone.
  speak.mockClear();
  controller.speak(words, 0, { onEnd }, chunks);
  controller.stop(true);
  await whenIdle();
  expect(speak).toHaveBeenCalledTimes(1);
  // The one call comes from the failed reading; `stop(true)` adds none.
  expect(onEnd).toHaveBeenCalledTimes(1);
  speak.mockRestore();
});
