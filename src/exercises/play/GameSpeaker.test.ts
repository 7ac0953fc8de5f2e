import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SpeakDelegate, SynthesisCallbacks } from "@/state/speech/SpeakDelegate";
import { GameSpeaker } from "./GameSpeaker";

test("a sound that was stopped before it was ready is not heard, and the play goes on", () => {
  const ready: (() => void)[] = [];
  const speak = jest.fn();
  const delegate = {
    synthesize: (text: string, _language: string, { onSynthesizeSucceeded }: SynthesisCallbacks) =>
      ready.push(() => onSynthesizeSucceeded(text)),
    speak,
    stop() {},
  } as unknown as SpeakDelegate;
  const set = { learningLanguageCode: "en" } as ObservableSetStore["existingCurrentSet"];
  const speaker = new GameSpeaker(delegate, { existingCurrentSet: set });
  const done = jest.fn();
  speaker.speakText("stopped", done);
  speaker.stop();
  speaker.speakText("late", done);
  speaker.speakText("heard", done);
  for (const finish of ready) finish();
  expect(speak.mock.calls.map(([audio]) => audio)).toEqual(["heard"]);
  expect(done).toHaveBeenCalledTimes(2);
  expect(speaker.speakState.get()).toBe(ActivityState.ACTIVE);
});
