import * as ExpoSpeech from "expo-speech";
import type { Speech } from "./types";

// A browser without voices never answers.
const VOICES_LIMIT = 1000;

// Android's voices know languages without their countries only.
const getLanguage = (languageCode: string) => languageCode.toLowerCase().split(/[-_]/)[0] ?? "";

const getVoices = () =>
  Promise.race([
    ExpoSpeech.getAvailableVoicesAsync().catch(() => []),
    new Promise<[]>((resolve) => setTimeout(resolve, VOICES_LIMIT, [])),
  ]);

let endCurrent: (() => void) | undefined;

async function stop(): Promise<void> {
  const end = endCurrent;
  endCurrent = undefined;
  if (!end) return;
  await ExpoSpeech.stop();
  end();
}

export const speech = {
  async canSpeak(languageCode) {
    const language = getLanguage(languageCode);
    return (await getVoices()).some((voice) => getLanguage(voice.language) === language);
  },
  async speak(text, languageCode, { rate, signal, onStart, onWord } = {}) {
    await stop();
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
        language: getLanguage(languageCode),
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
