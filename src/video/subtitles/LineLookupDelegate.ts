import { runInAction } from "mobx";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";

/** Where the look-up card goes, in points of the window. */
export interface LookupPlace {
  /** The lower edge of the line. */
  bottom: number;
  /** The middle of the word. */
  center: number;
}

/** Looks up what the learner taps in a line. The video waits meanwhile. */
export class LineLookupDelegate {
  constructor(
    private readonly model: ObservableVideoDetailScreen,
    private readonly popupDelegate: PopupLookupDelegate,
  ) {}

  /** `index` is where the word begins in its line. */
  readonly lookUp = (word: string, line: number, index: number, { bottom, center }: LookupPlace): void => {
    const { player, popup, lines } = this.model;
    player.pauseAll();
    runInAction(() => {
      this.model.lookedUp = { line, index };
    });
    const context = lines[line]?.transcript;
    const request = { top: bottom, left: center, charHeight: 0, text: word, context, lookUp: true };
    this.popupDelegate.showPopup(request, word);
    // Readers let the card jump above the text. Here it would hide the picture, and the line stands high enough.
    runInAction(() => {
      popup.args = request;
    });
  };

  readonly close = (): void => {
    if (!this.model.popup.args) return;
    this.popupDelegate.clearData();
    runInAction(() => {
      this.model.lookedUp = undefined;
    });
    this.model.player.resume();
  };

  /** The sheets over the card close before it; true when something was open. */
  readonly goBack = (): boolean => {
    const { showEditSubFull, showDictionaryFull, args } = this.model.popup;
    if (showEditSubFull) this.popupDelegate.hideEditSubFull();
    else if (showDictionaryFull) this.popupDelegate.hideDictionaryFull();
    else this.close();
    return args !== null;
  };
}
