import { createFake } from "@/core/testing/createFake";
import { SpeakDelegate } from "../SpeakDelegate";

/** For tests: has said everything at once, and notes the texts in `said`. */
export const createSilentSpeaker = (said: string[] = []): SpeakDelegate =>
  createFake(SpeakDelegate, {
    synthesize(text, _language, { onSynthesizeSucceeded }) {
      said.push(text);
      onSynthesizeSucceeded(text);
    },
    speakCacheFile: (address, _language, { onSynthesizeSucceeded }) => onSynthesizeSucceeded(address),
    speak: (_audio, { onSpeakSucceeded }) => onSpeakSucceeded?.(),
  });
