import { setAudioModeAsync } from "expo-audio";

/**
 * The audio mode of the app. Whoever opens the microphone has to come back to it: a phone that may record plays
 * everything quietly. Learners ask for a sound by touching it, also on a phone whose ringer is off.
 */
export const playThroughSpeaker = (): Promise<void> =>
  setAudioModeAsync({ allowsRecording: false, playsInSilentMode: true, interruptionMode: "duckOthers" });
