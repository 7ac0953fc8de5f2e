import type { Page } from "@playwright/test";

interface Recogniser {
  onresult(event: object): void;
  onend(): void;
}

declare global {
  var listening: Recogniser | undefined;
}

/** Stands in for the learner's voice, which the browser's own recogniser would send to a service. */
export class Microphone {
  constructor(private readonly page: Page) {}

  /** Before the app is opened. */
  async plugIn() {
    await this.page.addInitScript(() => {
      class FakeRecogniser {
        onend() {}
        start() {
          globalThis.listening = this as unknown as Recogniser;
        }
        stop() {
          this.onend();
        }
        abort() {
          this.onend();
        }
      }
      Object.assign(globalThis, { SpeechRecognition: FakeRecogniser });
      navigator.mediaDevices.getUserMedia = async () =>
        new AudioContext().createMediaStreamDestination().stream;
    });
  }

  async say(text: string) {
    await this.page.getByTestId("MICROPHONE_BTN").click();
    await this.speak(text);
  }

  /** Into a microphone that has opened by itself. */
  async speak(text: string) {
    await this.page.waitForFunction(() => globalThis.listening);
    await this.page.evaluate((transcript) => {
      const { listening } = globalThis;
      globalThis.listening = undefined;
      listening?.onresult({ resultIndex: 0, results: [Object.assign([{ transcript }], { isFinal: true })] });
      listening?.onend();
    }, text);
  }
}
