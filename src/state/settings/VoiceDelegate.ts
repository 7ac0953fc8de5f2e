import { observable, runInAction } from "mobx";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { speech } from "@/platform/speech";
import type { ObservableSetStore } from "../set/ObservableSetStore";

/** Stored for "Automatic": the device's own choice, or the speech service where the device has no voice. */
export const ONLINE_VOICE = "Google voice";

/** Longer texts are heard as sentences. */
const MOST_WORDS = 3;

const isSentence = (text: string) =>
  /[.?!。？！]\s*$/.test(text) || text.trim().split(/\s+/).length > MOST_WORDS;

/** What the device calls its voices, by their ids. */
const voiceNames = observable.map<string, string>();

const askedLanguages = new Set<string>();

/** Asks the device once for each language: a voice that was removed has no name any more. */
async function loadVoiceNames(languageCode: string): Promise<void> {
  if (askedLanguages.has(languageCode)) return;
  askedLanguages.add(languageCode);
  const voices = await speech.getVoices(languageCode);
  runInAction(() => voiceNames.merge(voices.map(({ id, name }) => [id, name])));
}

/** The voices that read the words of the current set aloud. */
export class VoiceDelegate {
  constructor(private readonly setStore: Pick<ObservableSetStore, "currentSet">) {}

  getCurrentSettings(): string {
    return this.setStore.currentSet?.voiceReader ?? ONLINE_VOICE;
  }

  /** A voice as people know it; the reading voice, unless another is given. */
  getVoiceDisplay(voice = this.getCurrentSettings()): string {
    if (voice === ONLINE_VOICE) return strings.Automatic;
    const name = voiceNames.get(voice);
    if (name === undefined)
      loadVoiceNames(this.setStore.currentSet?.learningLanguageCode ?? "en").catch((failure) =>
        reportFailure(failure, "Voices"),
      );
    // Until the device has told its name. iOS: "com.apple.voice.compact.en-US.Samantha".
    return name ?? (voice.startsWith("com.") ? (voice.split(".").at(-1) ?? voice) : voice);
  }

  /** Of single words. */
  getCurrentVoiceHighSettings(): string {
    return this.setStore.currentSet?.voiceHigh ?? ONLINE_VOICE;
  }

  /** Of sentences. */
  getCurrentVoiceMediumSettings(): string {
    return this.setStore.currentSet?.voiceMedium ?? ONLINE_VOICE;
  }

  /** The id of the voice for a text. Words and sentences without one of their own have the reading voice. */
  getVoiceFor(text: string): string | undefined {
    const own = isSentence(text) ? this.getCurrentVoiceMediumSettings() : this.getCurrentVoiceHighSettings();
    return [own, this.getCurrentSettings()].find((voice) => voice !== ONLINE_VOICE);
  }
}
