import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { reportFailure } from "@/core/utils/reportFailure";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ReaderParts } from "./createReaderParts";
import type { ObservableClipboardReaderScreen } from "./ObservableClipboardReaderScreen";
import type { TextReaderParams } from "./TextReaderParams";

/** At this pace a learner reads, in letters a second. */
const PACE = 10;

/** A reader of texts. What it can do lies in its parts, which readers of other sources share. */
export class ClipboardReaderScreenDelegate<
  Model extends ObservableClipboardReaderScreen = ObservableClipboardReaderScreen,
  Passed extends object = object,
> {
  constructor(
    protected readonly screen: OpenScreen<Passed, Model>,
    readonly parts: ReaderParts,
  ) {}

  protected get model(): Model {
    return this.screen.observableScreen;
  }

  /** Gets the look-up ready, with the learner's settings. */
  readonly setUp = (): void => {
    const { popupDelegate, settingsDelegate } = this.parts;
    popupDelegate.prepareAndSearch();
    popupDelegate.setUp();
    settingsDelegate.load();
  };

  /** Shows the given text, else the one that was copied last. */
  readonly init = async (params: TextReaderParams): Promise<void> => {
    const { textDelegate } = this.parts;
    this.setUp();
    textDelegate.loadHistory();
    const {
      text,
      savedId,
      earlier,
      fromWeb = false,
      title = "",
      imgSrc = "",
      url = "",
      place,
      onPlace,
    } = params;
    if (savedId !== undefined) await this.open(() => textDelegate.openSaved(savedId));
    else if (earlier) await this.open(() => textDelegate.openEarlier(earlier));
    else if (text !== undefined)
      textDelegate.show({ text, fromWeb, webTitle: title, imgSrc, url }, { place, onPlace });
    // A document has its own shelf, and is too long to be kept a second time.
    if (params.source !== "pdf") await textDelegate.saveHistoryReader();
    const isGiven = savedId !== undefined || earlier !== undefined || text !== undefined;
    if (!isGiven) await textDelegate.paste(false);
    if (!params.notClipBoard) await this.explainOnce();
  };

  readonly startTime = (): void => this.parts.learningTimerDelegate.startTimer();

  /** Only reading with look-ups is learning: the time up to the last one counts. */
  readonly stopTime = (): void => {
    const { observableLearningTimer, text } = this.model;
    this.parts.textDelegate.keepPlace();
    this.parts.readAloudDelegate.stopAudio();
    observableLearningTimer.maxTime = Math.ceil(text.length / PACE);
    this.parts.learningTimerDelegate.stopTimer(false, true);
    // What is left on the clock is not counted when the screen closes.
    observableLearningTimer.reset();
  };

  /** Closes what is open over the text, then the reader. */
  readonly back = (): void => {
    const { model, parts } = this;
    const { popup } = model;
    if (popup.showEditSubFull) parts.popupDelegate.hideEditSubFull();
    else if (popup.showDictionaryFull) parts.popupDelegate.hideDictionaryFull();
    else if (model.openChangeSpeedAudio) parts.readAloudDelegate.togglePopupSpeedAudio();
    else if (model.openSetting) parts.settingsDelegate.closeSetting();
    else if (model.editText !== null) parts.textDelegate.saveEdit();
    else if (popup.args || model.showContextMenu) parts.selectionDelegate.closePopup();
    else if (model.isSearch) parts.searchDelegate.cancelSearchFromHeader();
    else parts.textDelegate.leave();
  };

  readonly stop = (): void => {
    this.parts.readAloudDelegate.stopAudio();
    this.parts.popupDelegate.stopSound();
  };

  /** Until the text is there, nothing else stands in its place. */
  private async open(read: () => Promise<void>): Promise<void> {
    const setOpening = (isOpening: boolean) =>
      runInAction(() => {
        this.model.isOpening = isOpening;
      });
    setOpening(true);
    await read();
    setOpening(false);
  }

  private async explainOnce(): Promise<void> {
    if (!this.model.hasText) return;
    const key = KeyStorage.SHOW_EXPLAIN_CLIPBOARD_READER_POPUP;
    try {
      if (await KeyValueStorage.getString(key)) return;
    } catch (failure) {
      // Better no explanation than the same one every time.
      reportFailure(failure, key);
      return;
    }
    this.screen.navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_READER_EXPLANATION_SCREEN, {});
    await KeyValueStorage.saveString(key, "true");
  }
}
