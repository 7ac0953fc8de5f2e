import { runInAction } from "mobx";
import type { ObservableNetworkStore } from "@/core/stores/ObservableNetworkStore";
import { MAX_SPEED_AUDIO } from "@/core/tables/constants";
import { reportFailure } from "@/core/utils/reportFailure";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import { keepAwake } from "@/platform/keepAwake";
import type { VoiceDelegate } from "@/state/settings/VoiceDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import type { ReaderPagesDelegate } from "../pages/ReaderPagesDelegate";
import { findSentence } from "../selection/findSentence";
import { textReaderStrings } from "../textReaderStrings";
import { createReading } from "./createReading";
import type { ReadWord } from "./SpeakingController";
import { speakingController } from "./SpeakingController";

interface Parts {
  pagesDelegate: ReaderPagesDelegate;
  popupDelegate: Pick<PopupLookupDelegate, "clearData">;
  voiceDelegate: Pick<VoiceDelegate, "getCurrentSettings">;
  networkStore: Pick<ObservableNetworkStore, "isConnected">;
  getLanguage(): string;
}

/** Reads the text aloud and marks the spoken word; the pages follow. */
export class ReadAloudDelegate {
  private words: readonly ReadWord[] = [];
  /** Where the part that is being read ends. */
  private end = 0;
  private isInterrupted = false;

  constructor(
    private readonly model: ObservableClipboardReaderScreen,
    private readonly parts: Parts,
  ) {}

  /** Starts at the marked word, or at the top of the page when that is out of sight; while it reads, it stops. */
  readonly readPage = (): void => {
    const { layout, selection, isReadAudio, popup } = this.model;
    if (isReadAudio) {
      this.stopAudio();
      return;
    }
    if (popup.args) this.parts.popupDelegate.clearData();
    const isNear = selection && Math.abs(layout.findPage(selection.start) - layout.page) <= 1;
    this.read(isNear ? selection.start : (layout.pages[layout.page]?.start ?? 0));
  };

  /** The last spoken word stays marked: reading goes on from there. */
  readonly stopAudio = (): void => {
    if (this.model.isReadAudio) speakingController.stop();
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
      this.model.settingSpeedAudio = speed;
    });
    if (this.model.isReadAudio) speakingController.setOptions({ rate: speed / MAX_SPEED_AUDIO });
  };

  private read(from: number): void {
    const { model, parts } = this;
    const { layout } = model;
    const page = layout.pages[layout.findPage(from)];
    // The last sentence of a page is read to its end, wherever the page is cut.
    this.end = Math.max(page?.end ?? 0, findSentence(layout.text, (page?.end ?? 1) - 1).end);
    const language = parts.getLanguage();
    const { words, chunks } = createReading(layout.text, from, this.end, language);
    if (words.length === 0 && this.end >= layout.text.length) {
      this.fallSilent();
      return;
    }
    this.words = words;
    this.isInterrupted = false;
    runInAction(() => {
      model.isReadAudio = true;
      model.showContextMenu = false;
    });
    keepAwake.activate();
    speakingController.init(parts.voiceDelegate.getCurrentSettings(), language);
    const options = {
      rate: model.settingSpeedAudio / MAX_SPEED_AUDIO,
      isConnected: parts.networkStore.isConnected,
      onWordIndex: this.onWordIndex,
      onEnd: this.onEndAudio,
      onError: (failure: unknown) => {
        reportFailure(failure, "read aloud");
        showSnackBar({ text: textReaderStrings.cantRead });
      },
    };
    speakingController.speak(words, words[0]?.index ?? from, options, chunks);
  }

  private readonly onWordIndex = (number: number): void => {
    const spoken = this.words[number];
    if (!spoken || this.isInterrupted) return;
    runInAction(() => {
      this.model.selection = { start: spoken.index, end: spoken.index + spoken.word.length };
    });
    this.parts.pagesDelegate.showOffset(spoken.index);
  };

  private readonly onEndAudio = (isFinished: boolean): void => {
    if (!isFinished) this.fallSilent();
    else if (this.end < this.model.layout.text.length) this.read(this.end);
    else
      runInAction(() => {
        this.model.selection = null;
      });
  };

  private fallSilent(): void {
    this.isInterrupted = false;
    keepAwake.deactivate();
    runInAction(() => {
      this.model.isReadAudio = false;
    });
  }
}
