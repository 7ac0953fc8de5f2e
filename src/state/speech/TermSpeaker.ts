import { type IObservableValue, observable, runInAction } from "mobx";
import type { Failure } from "@/core/actions/Failure";
import { link } from "@/core/media/link";
import { urlSpeak } from "@/core/text/urlSpeak";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { ObservableVocabulary } from "../terms/ObservableVocabulary";
import type { SpeakDelegate } from "./SpeakDelegate";

/** Reads a term and its definitions aloud, with a recorded voice where there is one. */
export class TermSpeaker {
  /** Names what is being said; empty in silence. */
  readonly keySpeak: IObservableValue<string> = observable.box("");

  constructor(
    private readonly speakDelegate: SpeakDelegate,
    private readonly dialogDelegate: Pick<DialogDelegate, "showFailedDialog">,
  ) {}

  speakTerm(
    { vocabularyId, vocabularyTerm, vocabularyExtraFields }: ObservableVocabulary,
    language: string,
  ): void {
    const { audio_f, audio_m } = vocabularyExtraFields;
    const recording = urlSpeak(audio_f[0]?.[0], audio_m[0]?.[0]);
    // Not every phone plays these.
    if (recording && !recording.endsWith("ogg")) this.playRecording(recording, vocabularyId);
    else this.speakText(vocabularyTerm, language, vocabularyId);
  }

  /** Stays silent when the recording cannot be had. */
  playRecording(address: string, key: string): void {
    this.speakDelegate.speakCacheFile(
      link(address),
      "",
      this.follow(key, () => {}),
    );
  }

  speakText(text: string, language: string, key: string): void {
    if (!text) return;
    const showFailure = (failure: Failure) => this.dialogDelegate.showFailedDialog(failure);
    this.speakDelegate.synthesize(text, language, this.follow(key, showFailure));
  }

  private follow(key: string, onFailed: (failure: Failure) => void) {
    const start = () => this.setKey(key);
    // Another text may have been started meanwhile.
    const end = () => {
      if (this.keySpeak.get() === key) this.setKey("");
    };
    start();
    return {
      onSynthesizing: start,
      onSynthesizeSucceeded: (audio: string) =>
        this.speakDelegate.speak(audio, { onSpeaking: start, onSpeakSucceeded: end, onSpeakFailed: end }),
      onSynthesizeFailed: (failure: Failure) => {
        end();
        onFailed(failure);
      },
    };
  }

  private setKey(key: string): void {
    runInAction(() => this.keySpeak.set(key));
  }
}
