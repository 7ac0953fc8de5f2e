/*
 * Checks two rules of the reader's delegate: how much reading time is counted as learning, and
 * when the explanation is shown. Both tests use a real delegate and timer over a test reader, with
 * fakes for the parts that do not matter here.
 */
import { KeyStorage } from "@/core/names/KeyStorage";
import { Observer } from "@/core/observer/Observer";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { ClipboardReaderScreenDelegate } from "./ClipboardReaderScreenDelegate";
import { createTestParts } from "./testing/createTestParts";
import { openTextReader } from "./testing/openTextReader";

type Parts = ClipboardReaderScreenDelegate["parts"];

/**
 * Builds a fresh reader for each call. The text is put into the model by openTextReader, since the
 * faked show does nothing.
 */
function open(text: string) {
  const reader = openTextReader(text);
  const { model } = reader;
  const observer = new Observer();
  // Stands for the day's record; temInput adds up over several readings.
  const day = { temInput: 0, temSpeak: 0, temWriting: 0, updateDailyInfo: jest.fn(async () => {}) };
  const navigator = createFakeNavigator();
  const ignore = () => {};
  const screen = { ...reader.screen, navigatorDelegate: navigator };
  // The test parts are spread first, so that the fakes after them win.
  const delegate = new ClipboardReaderScreenDelegate(screen, {
    ...createTestParts(reader),
    popupDelegate: { prepareAndSearch: ignore, setUp: ignore } as unknown as Parts["popupDelegate"],
    settingsDelegate: { load: ignore } as unknown as Parts["settingsDelegate"],
    textDelegate: {
      loadHistory: ignore,
      show: ignore,
      saveHistoryReader: ignore,
      keepPlace: ignore,
    } as unknown as Parts["textDelegate"],
    learningTimerDelegate: new LearningTimerDelegate(observer, model.observableLearningTimer, day),
  });
  return { ...reader, delegate, observer, day, navigator };
}

// The text has 450 letters, which at 10 a second allows 45 seconds for a reading.
test("the time up to the last look-up counts, as far as the text takes to read", () => {
  jest.useFakeTimers();
  const { delegate, selectionDelegate, observer, day } = open("One two. ".repeat(50));
  // A look-up comes after the given seconds, followed by a minute that must not count.
  const read = (seconds: number, isLookedUp: boolean) => {
    delegate.startTime();
    jest.advanceTimersByTime(seconds * 1000);
    if (isLookedUp) selectionDelegate.setPosition(1);
    jest.advanceTimersByTime(60_000);
    delegate.stopTime();
    return day.temInput;
  };
  // The first reading counts 20. The second has no look-up and adds nothing. The third is cut from
  // 300 to 45, which makes 65.
  expect([read(20, true), read(100, false), read(300, true)]).toEqual([20, 20, 65]);
  observer.unsubscribeAll();
  expect(day.temInput).toBe(65);
  jest.useRealTimers();
});

test("the reader explains itself once, over the first text", async () => {
  // The mark outlives a reader, so one left by another test would hide the explanation.
  await KeyValueStorage.delete(KeyStorage.SHOW_EXPLAIN_CLIPBOARD_READER_POPUP);
  // Each call has its own navigator, so the number is that of this reader alone.
  const explains = async (text: string, notClipBoard?: boolean) => {
    const { delegate, navigator } = open(text);
    await delegate.init({ text, notClipBoard });
    return navigator.showLightBox.mock.calls.length;
  };
  // The order matters: the blank text and the one with notClipBoard must not use up the single
  // explanation, which the third call then shows.
  expect(await explains(" \n")).toBe(0);
  expect(await explains("A text", true)).toBe(0);
  expect(await explains("A text")).toBe(1);
  expect(await explains("Another")).toBe(0);
});
