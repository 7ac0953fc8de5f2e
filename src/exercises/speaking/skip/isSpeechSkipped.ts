import type { GlobalData } from "@/core/store/ObservableGlobalVarStore";

/** For how many minutes a learner who can't speak now is not asked to. */
export const speakMinusTime = 15;

declare module "@/core/store/ObservableGlobalVarStore" {
  interface GlobalData {
    /** When the learner last said that they can't speak now. */
    skipSpeakTime?: number;
  }
}

/** Whether the learner has said a short time ago that they can't speak now. */
export function isSpeechSkipped({ skipSpeakTime = 0 }: GlobalData): boolean {
  const passed = Date.now() - skipSpeakTime;
  // A clock that was set back must not silence the lessons for days.
  return passed >= 0 && passed < speakMinusTime * 60_000;
}
