/*
 * Checks how long the consent to skip lasts, with a plain object as the storage and a dialog that
 * confirms at once.
 */
import type { GlobalData } from "@/core/store/ObservableGlobalVarStore";
import { speakMinusTime } from "@/exercises/speaking/skip/isSpeechSkipped";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { skipSpeech } from "./skipSpeech";

test("who can't speak now is asked once, until the time is over", () => {
  const dataStorage: GlobalData = {};
  const dialogDelegate = createFakeDialogs({ confirm: ({ onConfirm }) => onConfirm() });
  // Writes the payload straight into the storage, so the second call already finds the
  // skipSpeakTime that the first one saved.
  const eventBus = { publish: ({ payload }: { payload: object }) => Object.assign(dataStorage, payload) };
  const tools = { dialogDelegate, eventBus, rootStore: { globalVarStore: { dataStorage } } } as never;
  const skip = jest.fn();
  skipSpeech(tools, skip);
  skipSpeech(tools, skip);
  // Both calls skipped, but only the first one asked.
  expect([skip.mock.calls.length, dialogDelegate.confirm.mock.calls.length]).toEqual([2, 1]);
  // Moves the consent back by the full span, in minutes of 60,000 ms: at that limit it no longer
  // holds.
  dataStorage.skipSpeakTime = Date.now() - speakMinusTime * 60_000;
  skipSpeech(tools, skip);
  expect(dialogDelegate.confirm).toHaveBeenCalledTimes(2);
});
