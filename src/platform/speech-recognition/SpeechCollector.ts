import type { HeardSpeech, ListeningOptions } from "./types";

/** Puts together what a recogniser reports in pieces, the last of which may still change. */
export class SpeechCollector {
  private final = "";
  private interim = "";
  private alternatives: readonly string[] = [];

  constructor(private readonly onText: ListeningOptions["onText"]) {}

  take([text = "", ...alternatives]: readonly string[], isFinal: boolean): void {
    if (isFinal) {
      this.final = join(this.final, text);
      this.interim = "";
      this.alternatives = alternatives;
    } else this.interim = text;
    this.onText?.(this.text);
  }

  /** The recogniser begins anew: what it had not made final stays as it is. */
  endPiece(): void {
    this.final = this.text;
    this.interim = "";
  }

  /** A recogniser that was stopped early may never have made its last piece final. */
  get heard(): HeardSpeech {
    return { text: this.text, alternatives: this.alternatives };
  }

  private get text(): string {
    return join(this.final, this.interim);
  }
}

const join = (first: string, second: string) => `${first} ${second}`.trim();
