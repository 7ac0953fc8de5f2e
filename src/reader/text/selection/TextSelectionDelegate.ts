/*
 * Turns touches and button presses into a marked range of the text, and that range into a request
 * for the look-up card. The model holds the selection, the menu flag and the narrow selection,
 * while only the anchor of a running drag is kept here. Most paths find a word, pass it to select
 * and then call lookUp, which places the card by the marked words. Selecting by a long touch runs
 * through startSelecting, extendSelecting and endSelecting, and ends with the menu instead of the
 * card.
 */
import { runInAction } from "mobx";
import { strings } from "@/core/strings/strings";
import { cutWords } from "@/core/text/cutWords";
import { reportFailure } from "@/core/utils/reportFailure";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import { clipboard } from "@/platform/clipboard";
import { showToast } from "@/ui-framework/messages/messages";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import type { ReaderPagesDelegate } from "../pages/ReaderPagesDelegate";
import type { ReadAloudDelegate } from "../speaking/ReadAloudDelegate";
import { findSentence } from "./findSentence";
import { findNextWord, findPreviousWord, findWordAt } from "./findWords";
import { getContext } from "./getContext";
import type { TextRange } from "./TextRange";

const CARD_HEIGHT = 216;
const GAP = 8;
/** More words are translated as a passage. */
const MOST_LOOKED_UP = 3;

interface Parts {
  pagesDelegate: ReaderPagesDelegate;
  popupDelegate: PopupLookupDelegate;
  readAloudDelegate: ReadAloudDelegate;
  /**
   * A function, so that each search for words uses the language of that moment.
   */
  getLanguage(): string;
}

/** Marks words of the text, and looks them up. */
export class TextSelectionDelegate {
  /** The word at which a finger began to select. */
  private anchor: TextRange | undefined;

  constructor(
    private readonly model: ObservableClipboardReaderScreen,
    private readonly parts: Parts,
  ) {}

  /** Looks up the touched word; a touch beside the words closes what is open. */
  readonly tap = (offset: number | undefined): void => {
    const { model, parts } = this;
    // While the text is read aloud, touches count only if the learner has popupAudio on.
    if (model.isReadAudio && !model.popupAudio) return;
    const word = offset === undefined ? undefined : findWordAt(this.text, offset, parts.getLanguage());
    if (!word) {
      this.closePopup();
      return;
    }
    // Reading pauses before the mark moves to the touched word; closePopup lets it go on.
    parts.readAloudDelegate.interrupt();
    this.select(word);
    this.lookUp();
  };

  /** A long touch begins to select several words; false where there is no word. */
  readonly startSelecting = (offset: number | undefined): boolean => {
    const word = offset === undefined ? undefined : findWordAt(this.text, offset, this.parts.getLanguage());
    if (!word || this.model.isReadAudio) return false;
    // This has to come before select, because closing also clears the selection.
    this.closePopup();
    this.anchor = word;
    this.select(word);
    return true;
  };

  readonly extendSelecting = (offset: number | undefined): void => {
    const { anchor } = this;
    const word = offset === undefined ? undefined : findWordAt(this.text, offset, this.parts.getLanguage());
    // A finger between words leaves the last range as it was.
    if (!anchor || !word) return;
    // The anchor word stays whole in both directions: with an anchor of 10 to 15, dragging back to
    // a word at 2 to 6 marks 2 to 15.
    this.select({ start: Math.min(anchor.start, word.start), end: Math.max(anchor.end, word.end) });
  };

  readonly endSelecting = (): void => {
    this.anchor = undefined;
    this.setMenu(this.model.selection !== null);
  };

  /** Steps to the next word, or back, and looks it up. */
  readonly changeEachWord = (isForward: boolean): void => {
    const { selection, layout } = this.model;
    const start = layout.pages[layout.page]?.start ?? 0;
    // Without a selection, an empty range at the top of the page stands in: forward finds the
    // first word from there, back finds the last word before it.
    const { start: from, end: to } = selection ?? { start, end: start };
    const find = isForward ? findNextWord : findPreviousWord;
    const word = find(this.text, isForward ? to : from, this.parts.getLanguage());
    if (!word) return;
    this.select(word);
    this.parts.pagesDelegate.showOffset(word.start);
    this.lookUp();
  };

  /** Takes one more word into the selection, or leaves the last one out. */
  readonly selectMultipleWord = (isForward: boolean): void => {
    const { selection } = this.model;
    const language = this.parts.getLanguage();
    if (!selection) return;
    // The search takes the last word that begins before the end, which is the last selected word
    // itself. The word before that one gives the new end.
    const last = findPreviousWord(this.text, selection.end, language);
    const word = isForward
      ? findNextWord(this.text, selection.end, language)
      : last && findPreviousWord(this.text, last.start, language);
    // At least one word stays selected. In “one two”, leaving out “two” moves the end from 7 to 3;
    // another step back finds no word and changes nothing.
    if (!word || word.end <= selection.start) return;
    this.hidePopup();
    this.select({ start: selection.start, end: word.end });
    this.parts.pagesDelegate.showOffset(word.start);
    this.setMenu(true);
  };

  /** Widens the selection to its sentence and translates it; the second time it goes back to the words. */
  readonly clickTranslateParagraph = (): void => {
    const { selection, narrowSelection } = this.model;
    if (!selection) return;
    const sentence = findSentence(this.text, selection.start);
    // A selection that runs past its sentence keeps its own end, so widening never cuts it.
    this.select(narrowSelection ?? { ...sentence, end: Math.max(sentence.end, selection.end) });
    // This must follow select, which sets narrowSelection to null. The test below still uses the
    // value read at the start.
    runInAction(() => {
      this.model.narrowSelection = narrowSelection ? null : selection;
    });
    // The kind of look-up is passed on explicitly: a short sentence is still translated as a
    // passage, and the way back looks up words whatever their number.
    this.lookUp(!narrowSelection);
  };

  readonly pressCopyContextMenu = (): void => {
    // The text is read before closePopup clears the selection, so closing needn't wait for the
    // clipboard.
    clipboard.setText(this.selectedText).then(
      () => showToast(strings.copied),
      (failure) => reportFailure(failure, "clipboard"),
    );
    this.closePopup();
  };

  readonly pressLookupContextMenu = (): void => this.lookUp();

  /** Takes the marks away, and lets the reading aloud go on. */
  readonly closePopup = (): void => {
    this.hidePopup();
    runInAction(() => {
      this.model.selection = null;
      this.model.narrowSelection = null;
      this.model.showContextMenu = false;
    });
    this.parts.readAloudDelegate.goOn();
  };

  private get text(): string {
    return this.model.layout.text;
  }

  private get selectedText(): string {
    const { start, end } = this.model.selection ?? { start: 0, end: 0 };
    // Line breaks and runs of spaces become one space, so the result can be shorter than the
    // range; its positions don't fit the text.
    return this.text.slice(start, end).replace(/\s+/g, " ");
  }

  /**
   * Every new range drops the narrow selection and the menu. Callers that want either must set it
   * afterwards.
   */
  private select(range: TextRange): void {
    runInAction(() => {
      this.model.selection = range;
      this.model.narrowSelection = null;
      this.model.showContextMenu = false;
    });
  }

  private setMenu(isShown: boolean): void {
    runInAction(() => {
      this.model.showContextMenu = isShown;
    });
  }

  private hidePopup(): void {
    // The args are set while a card is open, so they tell whether there is anything to clear.
    if (this.model.popup.args) this.parts.popupDelegate.clearData();
  }

  private get isPassage(): boolean {
    return cutWords(this.selectedText, this.parts.getLanguage()).length > MOST_LOOKED_UP;
  }

  /**
   * Unless the caller decides, the number of words does: three are looked up, four are translated
   * as a passage.
   */
  private lookUp(isPassage = this.isPassage): void {
    const { model, selectedText } = this;
    const { selection, popup, layout, autoPronunciation } = model;
    if (!selection) return;
    this.setMenu(false);
    model.observableLearningTimer.totalInputSeconds = model.observableLearningTimer.seconds;
    const { top, bottom, center } = this.parts.pagesDelegate.getPlace(selection);
    // In an area from 50 to 650, words ending at 400 need 400 + 8 + 216 = 624, so the card goes
    // below at 408. Words from 480 to 500 would need 724, so it goes above at 480 - 8 - 216 = 256.
    const isBelow = bottom + GAP + CARD_HEIGHT <= layout.area.top + layout.area.height;
    const request = {
      top: isBelow ? bottom + GAP : Math.max(top - GAP - CARD_HEIGHT, 0),
      left: center,
      charHeight: layout.lineHeight,
      text: selectedText,
      context: isPassage ? selectedText : getContext(this.text, selection),
      lookUp: !isPassage,
      translateParagraph: isPassage,
      // The next word can be touched at once.
      noOverlay: true,
      autoPronunciation: autoPronunciation && !model.isReadAudio,
    };
    this.parts.popupDelegate.showPopup(request, selectedText);
    // It knows where the lines stand, and needs no guess about them.
    runInAction(() => {
      popup.args = request;
    });
  }
}
