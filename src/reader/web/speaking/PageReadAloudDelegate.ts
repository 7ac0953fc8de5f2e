import { runInAction } from "mobx";
import type { AdapterConstants } from "@/core/enums/AdapterConstants";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { ObservableNetworkStore } from "@/core/stores/ObservableNetworkStore";
import { MAX_SPEED_AUDIO } from "@/core/tables/constants";
import { reportFailure } from "@/core/utils/reportFailure";
import { keepAwake } from "@/platform/keepAwake";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { VoiceDelegate } from "@/state/settings/VoiceDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { createReading } from "../../text/speaking/createReading";
import { speakingController } from "../../text/speaking/SpeakingController";
import { textReaderStrings } from "../../text/textReaderStrings";
import type { PageMessage } from "../bridge/dispatchWebViewMessage";
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import type { PageConnection } from "../PageConnection";

interface Parts {
  eventBus: Pick<EventBus, "request">;
  page: PageConnection;
  voiceDelegate: Pick<VoiceDelegate, "getCurrentSettings">;
  networkStore: Pick<ObservableNetworkStore, "isConnected">;
  getLanguage(): string;
}

/** Speaks the paragraphs that the page hands over one by one, and tells it which word is heard. */
export class PageReadAloudDelegate {
  private isInterrupted = false;

  constructor(
    private readonly model: ObservableReaderSearchScreen,
    private readonly parts: Parts,
  ) {}

  /** Starts at the looked-up word, else at the top of what can be seen; while it reads, it stops. */
  readonly playAudio = (): void => {
    if (this.model.isReadAudio) {
      this.stopAudio();
      return;
    }
    this.setReading(true);
    speakingController.init(this.parts.voiceDelegate.getCurrentSettings(), this.parts.getLanguage());
    this.parts.page.send({ playAudio: true });
  };

  readonly playWord = ({ text }: PageMessage<AdapterConstants.PLAY_WORD>): void => {
    // Only what the learner asked to hear.
    if (!this.model.isReadAudio) return;
    const { words, chunks } = createReading(text, 0, text.length, this.parts.getLanguage());
    if (words.length === 0) {
      this.parts.page.send({ PlAY_NEXT_SENCTENCE: true });
      return;
    }
    const options = {
      rate: this.model.speedAudio / MAX_SPEED_AUDIO,
      isConnected: this.parts.networkStore.isConnected,
      onWordIndex: (wordIndex: number) => {
        const word = words[wordIndex];
        if (!word || this.isInterrupted) return;
        const { index: start } = word;
        this.parts.page.send({ GET_WORD: true, wordIndex, start, end: start + word.word.length });
      },
      onEnd: this.onEndAudio,
      onError: (failure: unknown) => {
        reportFailure(failure, "read aloud");
        showSnackBar({ text: textReaderStrings.cantRead });
      },
    };
    speakingController.speak(words, words[0]?.index ?? 0, options, chunks);
  };

  /** The page has no more to read. */
  readonly finish = (): void => {
    if (this.model.isReadAudio) this.setReading(false);
  };

  readonly stopAudio = (): void => {
    if (!this.model.isReadAudio) return;
    speakingController.stop(true);
    this.setReading(false);
    this.parts.page.send({ clearHighLight: true });
  };

  /** Falls silent while a word is looked up. */
  readonly interrupt = (): void => {
    if (!this.model.isReadAudio) return;
    this.isInterrupted = true;
    speakingController.pause();
  };

  readonly goOn = (): void => {
    if (!this.isInterrupted) return;
    this.isInterrupted = false;
    speakingController.resume();
  };

  readonly changeAudioSpeed = (speed: number): void => {
    runInAction(() => {
      this.model.speedAudio = speed;
    });
    speakingController.setOptions({ rate: speed / MAX_SPEED_AUDIO });
    void saveUserSettings(this.parts.eventBus, { [UserExtraDataName.READER_SPEED]: speed });
  };

  readonly togglePopupAudio = (): void => {
    runInAction(() => {
      this.model.popupAudio = !this.model.popupAudio;
    });
    void saveUserSettings(this.parts.eventBus, {
      [UserExtraDataName.SHOW_POPUP_READING]: this.model.popupAudio,
    });
  };

  private readonly onEndAudio = (isFinished: boolean): void => {
    this.setReading(isFinished);
    if (isFinished) this.parts.page.send({ PlAY_NEXT_SENCTENCE: true });
  };

  private setReading(isReading: boolean): void {
    this.isInterrupted = false;
    if (isReading) keepAwake.activate();
    else keepAwake.deactivate();
    runInAction(() => {
      this.model.isReadAudio = isReading;
    });
  }
}
