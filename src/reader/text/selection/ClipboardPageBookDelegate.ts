/*
 * Turns touches, keys and menu commands into a marked range of the text and, where wanted, a card
 * that explains it. Offsets are first widened to whole words, `select` stores the range in the
 * model, and `lookUp` opens the card for whatever is stored there. The card, the menu and the
 * reading aloud depend on each other: a look-up by touch interrupts the reading, and `closePopup`
 * lets it go on.
 */
import { runInAction } from "mobx";
import { findSentence } from "@/core/text/findSentence";
import { readContext } from "@/core/text/getContext";
import type { TextRange } from "@/core/text/TextRange";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { isPassage, showLookupCard } from "../../shared/showLookupCard";
import type { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import type { ReaderPagesDelegate } from "../pages/ReaderPagesDelegate";
import type { ReadAloudDelegate } from "../speaking/ReadAloudDelegate";
import { copySelection } from "./copySelection";
import { findNextWord, findPreviousWord, findWordAt } from "./findWords";

interface Parts {
  pagesDelegate: ReaderPagesDelegate;
  popupDelegate: PopupLookupDelegate;
  readAloudDelegate: ReadAloudDelegate;
}

/** Marks words of the text, and looks them up. */
export class ClipboardPageBookDelegate {
  /** The word at which a finger began to select. */
  private anchor: TextRange | undefined;
  /** The keys go on from here after the card was closed. */
  private lastMark: TextRange | undefined;

  constructor(
    private readonly screen: OpenScreen<object, ObservableClipboardReaderScreen>,
    private readonly parts: Parts,
  ) {}

  get language(): string {
    return getLearnedLanguage(this.screen);
  }

  /** Looks up the touched word; a touch beside the words closes what is open. */
  readonly setPosition = (offset: number | undefined): void => {
    const { model, parts } = this;
    // While the text is read aloud without look-ups, a touch must not move the mark.
    if (model.isReadAudio && !model.popupAudio) return;
    const word = offset === undefined ? undefined : findWordAt(this.text, offset, this.language);
    if (!word) {
      this.closePopup();
      return;
    }
    parts.readAloudDelegate.interrupt();
    this.select(word);
    // `select` has just emptied `narrowSelection`, so this call widens to the sentence and never
    // goes back.
    if (model.translateParagraph) this.clickTranslateParagraph();
    else this.lookUp();
  };

  /** A long touch begins to select several words; false where there is no word. */
  readonly startSelecting = (offset: number | undefined): boolean => {
    const word = offset === undefined ? undefined : findWordAt(this.text, offset, this.language);
    if (!word || this.model.isReadAudio) return false;
    // This clears the selection, so it has to come before the new word is marked.
    this.closePopup();
    this.anchor = word;
    this.select(word);
    return true;
  };

  readonly extendSelecting = (offset: number | undefined): void => {
    const { anchor } = this;
    const word = offset === undefined ? undefined : findWordAt(this.text, offset, this.language);
    if (!anchor || !word) return;
    // The anchor stays inside whichever way the finger goes: from "sat" at 30 to 33 back to "old"
    // at 18 to 21 gives 18 to 33. A point between words keeps the last range.
    this.select({ start: Math.min(anchor.start, word.start), end: Math.max(anchor.end, word.end) });
  };

  readonly endSelecting = (): void => {
    this.anchor = undefined;
    this.setMenu(this.model.selection !== null);
  };

  /** Steps to the next word, or back, and looks it up. */
  readonly changeEachWord = (isForward: boolean): void => {
    if (this.markNextWord(isForward)) this.lookUp();
  };

  /** By the arrow keys: only marks the word. */
  readonly moveMark = (by: 1 | -1): void => {
    if (this.model.isReadAudio) return;
    this.hidePopup();
    this.markNextWord(by > 0);
  };

  readonly lookUpMark = (): void => {
    // With nothing marked, a word is marked first and the selection is read again below. If there
    // is still none, `setPosition` gets undefined and closes what is open.
    if (!this.model.selection) this.moveMark(1);
    this.setPosition(this.model.selection?.start);
  };

  /** Takes one more word into the selection, or leaves the last one out. From a single word it steps back. */
  readonly selectMultipleWord = (isForward: boolean): void => {
    const { selection } = this.model;
    const language = this.language;
    if (!selection) return;
    // To leave out the last word, the selection must end with the word before it. In "door! Why"
    // at 41 to 50 the last word is "Why" and the one before is "door", so the range becomes 41 to
    // 45.
    const last = findPreviousWord(this.text, selection.end, language);
    const word = isForward
      ? findNextWord(this.text, selection.end, language)
      : last && findPreviousWord(this.text, last.start, language);
    // The word before lies outside the selection, so only one word was marked.
    if (!isForward && (!word || word.end <= selection.start)) {
      this.changeEachWord(false);
      return;
    }
    if (!word) return;
    this.hidePopup();
    this.select({ start: selection.start, end: word.end });
    this.parts.pagesDelegate.showOffset(word.start);
    // `select` hides the menu, so it is shown only afterwards.
    this.setMenu(true);
  };

  /** Widens the selection to its sentence and translates it; the second time it goes back to the words. */
  readonly clickTranslateParagraph = (): void => {
    // `narrowSelection` is taken out here because `select` resets it. It holds the words while the
    // sentence is marked, and null otherwise.
    const { selection, narrowSelection } = this.model;
    if (!selection) return;
    const sentence = findSentence(this.text, selection.start);
    // A selection that runs past its first sentence keeps its own end: "door! Why there" at 41 to
    // 56 widens to 27 to 56, though the sentence ends at 46.
    this.select(narrowSelection ?? { ...sentence, end: Math.max(sentence.end, selection.end) });
    runInAction(() => {
      this.model.narrowSelection = narrowSelection ? null : selection;
    });
    this.lookUp(!narrowSelection);
  };

  readonly pressCopyContextMenu = (): void => {
    // The text must be copied before closing, which empties the selection.
    copySelection(this.selectedText);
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
    // The reading goes on last, when the old marks are gone and it can set its own.
    this.parts.readAloudDelegate.goOn();
  };

  private get model(): ObservableClipboardReaderScreen {
    return this.screen.observableScreen;
  }

  private get text(): string {
    return this.model.layout.text;
  }

  /**
   * Line breaks and runs of spaces become single spaces. Without a selection this is the empty
   * string.
   */
  private get selectedText(): string {
    const { start, end } = this.model.selection ?? { start: 0, end: 0 };
    return this.text.slice(start, end).replace(/\s+/g, " ");
  }

  private markNextWord(isForward: boolean): boolean {
    const { selection, layout } = this.model;
    const { start = 0, end = 0 } = layout.textPagination[layout.page] ?? {};
    const { lastMark } = this;
    const isOnPage = lastMark && lastMark.start >= start && lastMark.start < end;
    // The step starts from the selection, else from the last mark if it is on the shown page, else
    // from the start of that page. The empty range there makes a step forward find the first word
    // of the page, and a step back the word before it.
    const { start: from, end: to } = selection ?? (isOnPage ? lastMark : { start, end: start });
    const find = isForward ? findNextWord : findPreviousWord;
    const word = find(this.text, isForward ? to : from, this.language);
    if (!word) return false;
    this.select(word);
    this.parts.pagesDelegate.showOffset(word.start);
    return true;
  }

  /**
   * Every new mark passes through here, so an old sentence or menu never outlasts it. `lastMark`
   * is kept when the selection is cleared.
   */
  private select(range: TextRange): void {
    this.lastMark = range;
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

  /**
   * Closes the card alone: the selection stays, and the reading aloud does not go on.
   */
  private hidePopup(): void {
    if (this.model.popup.args) this.parts.popupDelegate.clearData();
  }

  /**
   * The default is worked out at each call from the current selection, so the range has to be
   * stored before. `clickTranslateParagraph` passes its own value, since it knows whether it
   * widened or went back.
   */
  private lookUp(asPassage = isPassage(this.selectedText, this.language)): void {
    const { model, parts } = this;
    const { selection } = model;
    if (!selection) return;
    this.setMenu(false);
    showLookupCard(model, parts.popupDelegate, {
      text: this.selectedText,
      ...readContext(this.text, selection),
      isPassage: asPassage,
      place: parts.pagesDelegate.getPlace(selection),
      area: model.layout.area,
    });
  }
}
