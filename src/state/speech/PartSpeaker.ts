import { action, observable } from "mobx";
import { files } from "@/platform/files";
import { showCannotPlay, showNoVoice } from "@/ui-framework/sounds/speechFailures";
import type { SpeakDelegate, SynthesisCallbacks } from "./SpeakDelegate";

export interface LineToSpeak {
  /** Read aloud where there is no recording. */
  text?: string;
  /** Of a recording on a server. */
  address?: string;
  /** A recording on this device. It may be gone. */
  audioPath?: string;
  /** Where it is not that of the others. */
  languageCode?: string;
}

/** Reads one part of a screen aloud at a time. A second press on the same part stops it. */
export class PartSpeaker {
  /** Empty while nothing is heard. */
  @observable accessor part = "";
  /** Of the part's line that is heard. */
  @observable accessor lineIndex = 0;
  private turn = 0;

  constructor(private readonly speakDelegate: SpeakDelegate) {}

  readonly speakText = (part: string, text: string, languageCode = ""): void =>
    this.speakLines(part, [{ text }], languageCode);

  /** One after the other, until one fails or any other sound of the app is asked for. */
  readonly speakLines = (part: string, lines: readonly LineToSpeak[], languageCode = ""): void => {
    const isStopping = this.part === part;
    this.stop();
    if (isStopping) return;
    const speakFrom = (index: number) => {
      const line = lines[index];
      this.show(line ? part : "", index);
      if (line)
        void this.synthesizeAndSpeak(line, line.languageCode || languageCode || "en", () =>
          speakFrom(index + 1),
        );
    };
    speakFrom(0);
  };

  readonly stop = (): void => {
    if (this.part) this.speakDelegate.stop();
    this.end();
  };

  private async synthesizeAndSpeak(
    line: LineToSpeak,
    languageCode: string,
    onEnd: () => void,
  ): Promise<void> {
    const { speakDelegate, turn } = this;
    // What is still on its way must not silence or outshout what was asked for since.
    const inTurn = (step: () => void) => () => {
      if (turn === this.turn) step();
    };
    const fail = (showReason: () => void) =>
      inTurn(() => {
        showReason();
        this.end();
      });
    const recording = line.audioPath ? await findRecording(line.audioPath) : line.address;
    const playback = {
      onInterrupted: inTurn(this.end),
      onSpeakSucceeded: inTurn(onEnd),
      onSpeakFailed: fail(showCannotPlay),
    };
    const callbacks: SynthesisCallbacks = {
      onSynthesizeSucceeded: (audio) => inTurn(() => speakDelegate.speak(audio, playback))(),
      onSynthesizeFailed: fail(recording ? showCannotPlay : showNoVoice),
    };
    if (recording) speakDelegate.speakCacheFile(recording, languageCode, callbacks);
    else if (line.text?.trim()) speakDelegate.synthesize(line.text, languageCode, callbacks);
    else playback.onSpeakSucceeded();
  }

  private readonly end = (): void => {
    this.turn++;
    this.show("", 0);
  };

  private readonly show = action((part: string, lineIndex: number): void => {
    this.part = part;
    this.lineIndex = lineIndex;
  });
}

async function findRecording(path: string): Promise<string | undefined> {
  try {
    return (await files.exists(path)) ? await files.getUri(path) : undefined;
  } catch {
    // Its text can still be read aloud.
    return undefined;
  }
}
