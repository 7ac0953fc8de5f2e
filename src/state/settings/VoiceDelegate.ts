import { observable, runInAction } from "mobx";
import { strings } from "@/core/strings/strings";
import { reportFailure } from "@/core/utils/reportFailure";
import { speech } from "@/platform/speech";
import type { Voice } from "@/platform/speech/types";
import type { ObservableSetStore } from "../set/ObservableSetStore";

/** Stored for "Automatic": the device's own choice, or the speech service where the device has no voice. */
export const ONLINE_VOICE = "Google voice";

/** Longer texts are heard as sentences. */
const MOST_WORDS = 3;

const isSentence = (text: string) =>
  /[.?!。？！]\s*$/.test(text) || text.trim().split(/\s+/).length > MOST_WORDS;

/** What the device calls its voices: for each language, their names by their ids. */
const voiceNames = observable.map<string, ReadonlyMap<string, string>>([], { deep: false });

const askedLanguages = new Set<string>();

/** The device's own voices for a language. */
export async function loadVoices(languageCode: string): Promise<readonly Voice[]> {
  askedLanguages.add(languageCode);
  const voices = await speech.getVoices(languageCode);
  runInAction(() => voiceNames.set(languageCode, new Map(voices.map(({ id, name }) => [id, name]))));
  return voices;
}

/** The voices that read the words of the current set aloud. */
export class VoiceDelegate {
  constructor(private readonly setStore: Pick<ObservableSetStore, "currentSet">) {}

  getCurrentSettings(): string {
    return this.setStore.currentSet?.voiceReader ?? ONLINE_VOICE;
  }

  /**
   * A voice as people know it; the reading voice, unless another is given. The device reads by itself in the place of
   * one that it doesn't have: it was removed, or chosen on another device.
   */
  getVoiceDisplay(voice = this.getCurrentSettings()): string {
    if (voice === ONLINE_VOICE) return strings.Automatic;
    const languageCode = this.setStore.currentSet?.learningLanguageCode ?? "en";
    const names = voiceNames.get(languageCode);
    if (!askedLanguages.has(languageCode))
      loadVoices(languageCode).catch((failure) => {
        reportFailure(failure, "Voices");
        runInAction(() => voiceNames.set(languageCode, new Map()));
      });
    return names ? (names.get(voice) ?? strings.Automatic) : "";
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
