import * as ExpoSpeech from "expo-speech";
import type { Speech, Voice } from "./types";

// A browser without voices never answers.
const VOICES_LIMIT = 1000;

// Android's voices know languages without their countries only.
const getLanguage = (languageCode: string) => languageCode.toLowerCase().split(/[-_]/)[0] ?? "";

async function getVoices(languageCode: string): Promise<Voice[]> {
  const voices = await Promise.race([
    ExpoSpeech.getAvailableVoicesAsync().catch(() => []),
    new Promise<[]>((resolve) => setTimeout(resolve, VOICES_LIMIT, [])),
  ]);
  const wanted = getLanguage(languageCode);
  return voices
    .filter(({ language }) => getLanguage(language) === wanted)
    .map(({ identifier, name, language }) => ({ id: identifier, name, languageCode: language }));
}

let endCurrent: (() => void) | undefined;

async function stop(): Promise<void> {
  const end = endCurrent;
  endCurrent = undefined;
  if (!end) return;
  await ExpoSpeech.stop();
  end();
}

export const speech = {
  getVoices,
  canSpeak: async (languageCode) => (await getVoices(languageCode)).length > 0,
  async speak(text, languageCode, { voice, rate, signal, onStart, onWord } = {}) {
    await stop();
    const chosen = voice ? (await getVoices(languageCode)).find(({ id }) => id === voice) : undefined;
    if (signal?.aborted) return;
    await new Promise<void>((resolve, reject) => {
      const settle = (finish: () => void) => () => {
        signal?.removeEventListener("abort", stop);
        if (endCurrent === end) endCurrent = undefined;
        finish();
      };
      const end = settle(resolve);
      endCurrent = end;
      signal?.addEventListener("abort", stop);
      ExpoSpeech.speak(text, {
        // Together with a voice, the language must be the voice's own.
        language: chosen?.languageCode ?? getLanguage(languageCode),
        voice: chosen?.id,
        rate,
        onStart,
        onDone: end,
        onStopped: end,
        // A voice that was stopped on purpose also reports an error in browsers.
        onError: (error) => (endCurrent === end ? settle(() => reject(error))() : end()),
        onBoundary: (event: { charIndex: number; charLength?: number }) =>
          onWord?.(event.charIndex, event.charLength ?? 0),
      });
    });
  },
  stop,
} satisfies Speech;
