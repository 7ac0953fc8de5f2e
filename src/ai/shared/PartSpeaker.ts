import { observable, runInAction } from "mobx";
import type { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { showCannotPlay, showNoVoice } from "@/ui-framework/sounds/speechFailures";

/** Reads one part of a screen aloud at a time. A second press on the same part stops it. */
export class PartSpeaker {
  /** Empty while nothing is heard. */
  @observable accessor part = "";
  private turn = 0;

  constructor(private readonly speakDelegate: SpeakDelegate) {}

  readonly speakText = (part: string, text: string, languageCode = ""): void => {
    const isStopping = this.part === part;
    this.stop();
    if (isStopping || !text) return;
    const { turn } = this;
    this.setPart(part);
    // What is still on its way must not silence or outshout what was asked for since.
    const end = () => {
      if (turn === this.turn) this.setPart("");
    };
    const fail = (showReason: () => void) => () => {
      if (turn === this.turn) showReason();
      end();
    };
    this.speakDelegate.synthesize(text, languageCode || "en", {
      onSynthesizeSucceeded: (audio) => {
        if (turn === this.turn)
          this.speakDelegate.speak(audio, { onSpeakSucceeded: end, onSpeakFailed: fail(showCannotPlay) });
      },
      onSynthesizeFailed: fail(showNoVoice),
    });
  };

  readonly stop = (): void => {
    this.turn++;
    if (!this.part) return;
    this.setPart("");
    this.speakDelegate.stop();
  };

  private setPart(part: string): void {
    runInAction(() => {
      this.part = part;
    });
  }
}
