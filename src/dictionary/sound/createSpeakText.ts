import type { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import type { SpeakText } from "./SpeakText";

export const createSpeakText =
  (speakDelegate: SpeakDelegate): SpeakText =>
  (text, languageCode, done, isRecording = false) => {
    if (!text) {
      done?.();
      return;
    }
    const callbacks = {
      onSynthesizeSucceeded: (audio: string) =>
        speakDelegate.speak(audio, { onSpeakSucceeded: done, onSpeakFailed: done }),
      onSynthesizeFailed: () => done?.(),
    };
    if (isRecording) speakDelegate.speakCacheFile(text, languageCode, callbacks);
    else speakDelegate.synthesize(text, languageCode, callbacks);
  };
