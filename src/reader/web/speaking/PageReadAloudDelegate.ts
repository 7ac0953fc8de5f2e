import type { AdapterConstants } from "@/core/enums/AdapterConstants";
import { type ReadWord, speakingController } from "@/state/read-aloud/SpeakingController";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { BaseReadAloudDelegate } from "../../shared/BaseReadAloudDelegate";
import { createReading } from "../../text/speaking/createReading";
import type { PageMessage } from "../bridge/dispatchWebViewMessage";
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import type { PageConnection } from "../PageConnection";

/** Speaks the paragraphs that the page hands over one by one, and tells it which word is heard. */
export class PageReadAloudDelegate extends BaseReadAloudDelegate<ObservableReaderSearchScreen> {
  constructor(
    screen: OpenScreen<object, ObservableReaderSearchScreen>,
    private readonly page: PageConnection,
  ) {
    super(screen);
  }

  /** Starts at the looked-up word, else at the top of what can be seen; while it reads, it stops. */
  readonly playAudio = (): void => {
    if (this.model.isReadAudio) {
      this.stopAudio();
      return;
    }
    this.setReading(true);
    this.initVoice();
    this.page.send({ playAudio: true });
  };

  readonly playWord = ({ text }: PageMessage<AdapterConstants.PLAY_WORD>): void => {
    // Only what the learner asked to hear.
    if (!this.model.isReadAudio) return;
    const reading = createReading(text, 0, text.length, getLearnedLanguage(this.screen));
    if (reading.words.length > 0) this.speak(reading);
    else this.onFinished();
  };

  /** The page has no more to read. */
  readonly finish = (): void => {
    if (this.model.isReadAudio) this.setReading(false);
  };

  readonly stopAudio = (): void => {
    if (!this.model.isReadAudio) return;
    speakingController.stop(true);
    this.setReading(false);
    this.page.send({ clearHighLight: true });
  };

  protected onWord({ index, word }: ReadWord, wordIndex: number): void {
    this.page.send({ GET_WORD: true, wordIndex, start: index, end: index + word.length });
  }

  protected onFinished(): void {
    this.setReading(true);
    this.page.send({ PlAY_NEXT_SENCTENCE: true });
  }
}
