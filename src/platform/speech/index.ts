import * as ExpoSpeech from "expo-speech";
import { Platform } from "react-native";
import { audioSession } from "../audio-session";
import type { Speech, Voice } from "./types";

// A browser without voices never answers.
const VOICES_LIMIT = 1000;
// A voice that can't get ready reports nothing, not even its failure.
const START_LIMIT = 6000;

const split = (languageCode: string) => languageCode.toLowerCase().split(/[-_]/);
const getLanguage = (languageCode: string) => split(languageCode)[0] ?? "";
const getCountry = (languageCode: string) =>
  split(languageCode).findLast((part, index) => index > 0 && part.length === 2);

async function getVoices(languageCode: string): Promise<Voice[]> {
  let limit: ReturnType<typeof setTimeout> | undefined;
  const voices = await Promise.race([
    ExpoSpeech.getAvailableVoicesAsync().catch(() => []),
    new Promise<[]>((resolve) => {
      limit = setTimeout(resolve, VOICES_LIMIT, []);
    }),
  ]);
  clearTimeout(limit);
  const wanted = getLanguage(languageCode);
  return voices
    .filter(({ language }) => getLanguage(language) === wanted)
    .map(({ identifier, name, language }) => ({ id: identifier, name, languageCode: language }));
}

/** Android names the voice that the learner has set for a country "…-language", and those that need the network so. */
const rank = ({ id }: Voice) => (id.endsWith("-language") ? 0 : id.includes("network") ? 2 : 1);

async function chooseVoice(languageCode: string, id?: string): Promise<{ language: string; voice?: string }> {
  const language = getLanguage(languageCode);
  const country = getCountry(languageCode);
  const voices = id || country ? await getVoices(languageCode) : [];
  const chosen = voices.find((voice) => voice.id === id);
  const [ofCountry] = voices
    .filter((voice) => country && getCountry(voice.languageCode) === country)
    .sort((first, second) => rank(first) - rank(second));
  // Android takes a code with a country for the phone's own language, so only a voice can bring the country.
  if (Platform.OS === "android") return { language, voice: (chosen ?? ofCountry)?.id };
  // So does iOS with a country that it has no voice of. Together with a voice, the language must be the voice's own.
  return { language: (chosen ?? ofCountry)?.languageCode ?? language, voice: chosen?.id };
}

let endCurrent: (() => void) | undefined;
/** Rises with every stop, so that a text that is still being prepared knows when it is no longer wanted. */
let turn = 0;

async function stop(): Promise<void> {
  turn += 1;
  const end = endCurrent;
  endCurrent = undefined;
  if (!end) return;
  await ExpoSpeech.stop();
  end();
}

export const speech = {
  getVoices,
  canSpeak: async (languageCode) => (await getVoices(languageCode)).length > 0,
  async speak(text, languageCode, { voice, rate = 1, signal, onStart, onWord } = {}) {
    const stopped = stop();
    const ownTurn = turn;
    const [chosen] = await Promise.all([chooseVoice(languageCode, voice), audioSession.prepare(), stopped]);
    if (signal?.aborted || turn !== ownTurn) return;
    const letGo = audioSession.hold();
    await new Promise<void>((resolve, reject) => {
      const settle = (finish: () => void) => () => {
        clearTimeout(waiting);
        signal?.removeEventListener("abort", stop);
        if (endCurrent === end) endCurrent = undefined;
        finish();
      };
      const end = settle(resolve);
      const waiting = setTimeout(() => {
        // It must not begin to speak when nobody listens any more.
        const isQueued = endCurrent === end;
        settle(() => reject(new Error("The voice did not start.")))();
        if (isQueued) ExpoSpeech.stop().catch(() => {});
      }, START_LIMIT);
      endCurrent = end;
      signal?.addEventListener("abort", stop);
      ExpoSpeech.speak(text, {
        ...chosen,
        // Always given: Android keeps the last one.
        rate,
        onStart: () => {
          clearTimeout(waiting);
          onStart?.();
        },
        onDone: end,
        onStopped: end,
        // A voice that was stopped on purpose also reports an error in browsers.
        onError: (error) => (endCurrent === end ? settle(() => reject(error))() : end()),
        onBoundary: (event: { charIndex: number; charLength?: number }) =>
          onWord?.(event.charIndex, event.charLength ?? 0),
      });
    }).finally(letGo);
  },
  stop,
} satisfies Speech;
