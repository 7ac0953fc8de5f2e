import { runInAction } from "mobx";
import { findSentence } from "@/core/text/findSentence";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import { type ReadWord, speakingController } from "@/state/read-aloud/SpeakingController";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { BaseReadAloudDelegate } from "../../shared/BaseReadAloudDelegate";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import type { ReaderPagesDelegate } from "../pages/ReaderPagesDelegate";
import { createReading } from "./createReading";

/** Reads the text aloud and marks the spoken word; the pages follow. */
export class ReadAloudDelegate extends BaseReadAloudDelegate<ObservableClipboardReaderScreen> {
  /** Where the part that is being read ends. */
  private end = 0;

  constructor(
    screen: OpenScreen<object, ObservableClipboardReaderScreen>,
    private readonly pagesDelegate: ReaderPagesDelegate,
    private readonly popupDelegate: Pick<PopupLookupDelegate, "clearData">,
  ) {
    super(screen);
  }

  /** Starts at the marked word, or at the top of the page when that is out of sight; while it reads, it stops. */
  readonly readPage = (): void => {
    const { layout, selection, isReadAudio, popup } = this.model;
    if (isReadAudio) {
      this.stopAudio();
      return;
    }
    if (popup.args) this.popupDelegate.clearData();
    const isNear = selection && Math.abs(layout.findPage(selection.start) - layout.page) <= 1;
    this.read(isNear ? selection.start : (layout.textPagination[layout.page]?.start ?? 0));
  };

  /** The last spoken word stays marked: reading goes on from there. */
  readonly stopAudio = (): void => {
    if (this.model.isReadAudio) speakingController.stop();
  };

  protected onWord({ index, word }: ReadWord): void {
    runInAction(() => {
      this.model.selection = { start: index, end: index + word.length };
    });
    this.pagesDelegate.showOffset(index);
  }

  protected onFinished(): void {
    if (this.end < this.model.layout.text.length) this.read(this.end);
    else
      runInAction(() => {
        this.model.selection = null;
      });
  }

  private read(from: number): void {
    const { model, screen } = this;
    const { layout } = model;
    const page = layout.textPagination[layout.findPage(from)];
    // The last sentence of a page is read to its end, wherever the page is cut.
    this.end = Math.max(page?.end ?? 0, findSentence(layout.text, (page?.end ?? 1) - 1).end);
    const reading = createReading(layout.text, from, this.end, getLearnedLanguage(screen));
    if (reading.words.length === 0 && this.end >= layout.text.length) {
      this.setReading(false);
      return;
    }
    runInAction(() => {
      model.showContextMenu = false;
    });
    this.initVoice();
    this.speak(reading);
  }
}
