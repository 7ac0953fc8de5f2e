import type { ObservableSetStore } from "../set/ObservableSetStore";

const ONLINE_VOICE = "Google voice";

/** The voices that read the words of the current set aloud. */
export class VoiceDelegate {
  constructor(private readonly setStore: ObservableSetStore) {}

  getCurrentSettings(): string {
    return this.setStore.currentSet?.voiceReader ?? ONLINE_VOICE;
  }

  getCurrentVoiceHighSettings(): string {
    return this.setStore.currentSet?.voiceHigh ?? ONLINE_VOICE;
  }

  getCurrentVoiceMediumSettings(): string {
    return this.setStore.currentSet?.voiceMedium ?? ONLINE_VOICE;
  }
}
