/*
 * Drives the speaker with a hand-made delegate and checks which sounds reach `speak` and when
 * `done` follows. Synthesis finishes only when a test calls an entry of `ready`, so sounds can be
 * overtaken or stopped while pending.
 */
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SpeakDelegate, SynthesisCallbacks } from "@/state/speech/SpeakDelegate";
import { GameSpeaker } from "./GameSpeaker";

const set = { learningLanguageCode: "en" } as ObservableSetStore["existingCurrentSet"];

/** Its sounds are ready when the test says so, and never end. */
function createSpeaker() {
  const ready: (() => void)[] = [];
  // Never calls its callbacks, so a sound that has begun keeps the speaker ACTIVE.
  const speak = jest.fn();
  const delegate = {
    synthesize: (text: string, _language: string, { onSynthesizeSucceeded }: SynthesisCallbacks) =>
      ready.push(() => onSynthesizeSucceeded(text)),
    speak,
    stop() {},
  } as unknown as SpeakDelegate;
  return { speaker: new GameSpeaker(delegate, { existingCurrentSet: set }), speak, ready };
}

test("a sound that was stopped before it was ready is not heard, and the play goes on", () => {
  const { speaker, speak, ready } = createSpeaker();
  const done = jest.fn();
  speaker.speakText("stopped", done);
  speaker.stop();
  speaker.speakText("late", done);
  speaker.speakText("heard", done);
  for (const finish of ready) finish();
  expect(speak.mock.calls.map(([audio]) => audio)).toEqual(["heard"]);
  // The two silent sounds report done; "heard" is still playing, so its call is outstanding.
  expect(done).toHaveBeenCalledTimes(2);
  expect(speaker.speakState.get()).toBe(ActivityState.ACTIVE);
});

test("an answer waits for its sound to end, but not long for it to begin", async () => {
  jest.useFakeTimers();
  const { speaker, speak, ready } = createSpeaker();
  const done = jest.fn();
  const answer = (term: string) => speaker.speakAnswer({ vocabularyTerm: term }, 900, done);
  answer("slow");
  // The async variant also lets promises settle, which `done` hangs on. The sound is given up at
  // 1000 ms, past the 900 asked for.
  await jest.advanceTimersByTimeAsync(1100);
  expect(done).toHaveBeenCalledTimes(1);
  ready[0]?.();
  expect(speak).not.toHaveBeenCalled();
  answer("long");
  ready[1]?.();
  await jest.advanceTimersByTimeAsync(5000);
  expect([speak.mock.calls.length, done.mock.calls.length]).toEqual([1, 1]);
  // 6100 ms in all, just past the 6000 after which a sound's end is no longer awaited.
  await jest.advanceTimersByTimeAsync(1100);
  expect(done).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
