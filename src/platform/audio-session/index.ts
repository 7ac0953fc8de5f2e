import { createAudioPlayer, setAudioModeAsync } from "expo-audio";
import { Platform } from "react-native";
import type { AudioSession } from "./types";

let mode: Promise<void> | undefined;

/** What was played or said is not lost over a mode that the system refuses, as it does during a call. */
function playThroughSpeaker(): Promise<void> {
  mode = setAudioModeAsync({
    allowsRecording: false,
    playsInSilentMode: true,
    interruptionMode: "duckOthers",
  }).catch(() => {
    mode = undefined;
  });
  return mode;
}

export const audioSession = {
  prepare: () => mode ?? playThroughSpeaker(),
  async allowRecording() {
    // Or the first sound of the app would set its mode in the middle of the recording, which ends it.
    await (mode ?? playThroughSpeaker());
    await setAudioModeAsync({ allowsRecording: true, playsInSilentMode: true });
  },
  playThroughSpeaker,
  hold() {
    if (Platform.OS !== "ios") return () => {};
    // When its last sound has ended or was paused, expo-audio switches the session off, and with it videos, voices
    // and recognisers, of which it knows nothing. It refrains while a player like this one has played and lives.
    const keeper = createAudioPlayer(null, { keepAudioSessionActive: true });
    keeper.play();
    keeper.pause();
    return () => keeper.release();
  },
} satisfies AudioSession;
