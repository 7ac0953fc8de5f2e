/*
 * Stands in for the native half of the speech library and notes in `said` what would be heard.
 * `speak` puts an id in the queue and tells that it has started; a test then calls `finish`, or
 * the app `stop`, to empty the queue with the matching event. Whether iOS says anything depends on
 * the mode in `phoneAudio`.
 */
import { Platform } from "react-native";
import { phoneAudio } from "./nativeAudio";
import { Emitter, replaceNativeModule } from "./replaceNativeModule";

const isIos = Platform.OS === "ios";

const VOICES = [
  ["de-DE-language", "de-DE"],
  ["en-US-language", "en-US"],
  ["en-gb-x-rjs-network", "en-GB"],
  ["en-GB-language", "en-GB"],
  ["zh-CN-language", "zh-CN"],
  ["zh-TW-language", "zh-TW"],
].map(([identifier = "", language = ""]) => ({ identifier, name: identifier, language }));

/** The phone itself is set to German. */
const [OWN_VOICE] = VOICES;

interface Options {
  language: string;
  voice?: string;
  rate?: number;
}

/**
 * A voice asked for by its identifier wins, then on iOS the last one of the exact locale, then the
 * first of the language. So `en-GB` gives `en-GB-language` on iOS, and `en` gives
 * `en-US-language`.
 */
function findVoice({ language, voice }: Options) {
  const chosen = VOICES.find(({ identifier }) => identifier === voice);
  const ofLanguage = VOICES.find((one) => one.language.startsWith(`${language}-`));
  // Android builds its locale from a language alone, and fails at a country.
  const ofCountry = isIos ? VOICES.findLast((one) => one.language === language) : undefined;
  return chosen ?? ofCountry ?? ofLanguage ?? OWN_VOICE;
}

class NativeSpeech extends Emitter {
  /** What was begun aloud. */
  said: { text: string; voice?: string; rate: number }[] = [];
  /**
   * While set, a text stays in the queue and no start is told.
   */
  isStuck = false;
  private queue: string[] = [];
  private rate = 1;

  getVoices = async () => VOICES;

  async speak(id: string, text: string, options: Options) {
    this.queue.push(id);
    if (this.isStuck) return;
    // Android goes on at the rate of the text before when none is given; iOS returns to 1.
    this.rate = options.rate ?? (isIos ? 1 : this.rate);
    // The ringer is off.
    if (!isIos || phoneAudio.mode.playsInSilentMode)
      this.said.push({ text, voice: findVoice(options)?.identifier, rate: this.rate });
    this.emit("Exponent.speakingStarted", { id });
  }

  async stop() {
    // `splice(0)` empties the queue before the first event, so a listener already finds `isSilent`
    // true.
    for (const id of this.queue.splice(0)) this.emit("Exponent.speakingStopped", { id });
  }

  finish() {
    for (const id of this.queue.splice(0)) this.emit("Exponent.speakingDone", { id });
  }

  get isSilent() {
    return this.queue.length === 0;
  }
}

export const nativeSpeech = replaceNativeModule("ExpoSpeech", new NativeSpeech());

beforeEach(() => Object.assign(nativeSpeech, { said: [], isStuck: false }));
