/*
 * Wraps a `SpeakDelegate` in one function that first obtains the audio and then plays it.
 * Whichever step fails, `done` is called before the reason is shown.
 */
import type { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { showCannotPlay, showNoVoice } from "@/ui-framework/sounds/speechFailures";

/** Reads a text aloud; `isRecording`: the text is the address of a recording. `done` is always called. */
export type SpeakText = (
  text: string,
  languageCode: string,
  done?: () => void,
  isRecording?: boolean,
) => void;

export const createSpeakText =
  (speakDelegate: SpeakDelegate): SpeakText =>
  (text, languageCode, done, isRecording = false) => {
    // Nothing to read counts as finished, so a waiting caller is released.
    if (!text) {
      done?.();
      return;
    }
    const fail = (showReason: () => void) => () => {
      done?.();
      showReason();
    };
    const callbacks = {
      // Audio that was obtained can still fail to play, which is not a missing voice.
      onSynthesizeSucceeded: (audio: string) =>
        speakDelegate.speak(audio, { onSpeakSucceeded: done, onSpeakFailed: fail(showCannotPlay) }),
      onSynthesizeFailed: fail(isRecording ? showCannotPlay : showNoVoice),
    };
    if (isRecording) speakDelegate.speakCacheFile(text, languageCode, callbacks);
    else speakDelegate.synthesize(text, languageCode, callbacks);
  };
