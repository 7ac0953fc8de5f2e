import { observable, observableRef, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { prepareWords } from "@/core/text/cutWords";
import { readContext } from "@/core/text/getContext";
import type { TextRange } from "@/core/text/TextRange";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DocumentTouch, MarkPlace } from "@/platform/document-view/types";
import { documents } from "@/platform/documents";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { isPassage, showLookupCard } from "../shared/showLookupCard";
import { ClipboardReaderScreenDelegate } from "../text/ClipboardReaderScreenDelegate";
import { ObservableClipboardReaderScreen } from "../text/ObservableClipboardReaderScreen";
import type { WordPlace } from "../text/pages/ReaderPagesDelegate";
import { copySelection } from "../text/selection/copySelection";
import { findWordAt } from "../text/selection/findWords";
import { getDocumentFolder } from "./documentFolder";
import { joinLines } from "./joinLines";
import { pdfStrings } from "./pdfStrings";

export class ObservablePdfReaderScreen extends ObservableClipboardReaderScreen {
  @observable accessor isError = false;
  /** 0 until the document is open. */
  @observable accessor totalPage = 0;
  /** The document's own page, from 1. */
  @observable accessor page = 1;
  /** The page that was sought last, and how often one was. */
  @observableRef accessor jump = { page: 1, count: 0 };
  /** The page that `selection` lies in, with its text. */
  @observableRef accessor selectedPage = { page: 1, text: "" };
  /** Where the selection stands on the screen, once it is drawn. */
  @observableRef accessor place: WordPlace | null = null;
  /** Of all pages. It comes a while after the document is shown. */
  @observable accessor documentText = "";

  override get text(): string {
    return this.documentText;
  }
}

/** A longer piece is not looked up. */
const MOST_CHARACTERS = 1000;

/** Reads a document on its own pages. */
export class PdfReaderScreenDelegate extends ClipboardReaderScreenDelegate<
  ObservablePdfReaderScreen,
  { name: string }
> {
  private readonly closing = new AbortController();
  /** The selection comes from a tap, and is looked up as soon as its place is known. */
  private isSingleTap = false;
  /** The word at which a held finger began to select. */
  private anchor: TextRange | undefined;
  /** Where each page begins in the text of the document. */
  private pageStarts: readonly number[] = [];
  /** The page that was reached in the text, while that lies over the document. */
  private reachedPage: number | undefined;
  /** Where the document lies. */
  readonly path =
    `${getDocumentFolder(this.screen.rootStore.userStore.currentUser?.userId)}/${this.screen.passedProps.name}`;

  get title(): string {
    return this.screen.passedProps.name.replace(/\.pdf$/i, "");
  }

  readonly onLoad = (totalPage: number): void => {
    this.change({ totalPage });
    void this.findPlace();
    if (!this.model.documentText) void this.extractText();
  };

  /** A single page that can't be drawn leaves the others to be read. */
  readonly onError = (message: string): void => {
    reportFailure(new Error(message), "document");
    if (this.model.totalPage === 0) this.change({ isError: true });
  };

  readonly retry = (): void => this.change({ isError: false });

  readonly onPage = (page: number): void => {
    this.change({ page });
    this.parts.places.set(this.path, page);
  };

  readonly goToPage = (wanted: number): void => {
    const { totalPage, jump } = this.model;
    const page = Math.min(Math.max(wanted, 1), totalPage);
    this.onPage(page);
    this.change({ jump: { page, count: jump.count + 1 } });
  };

  /** Who read on in the text goes on there in the document. */
  readonly returnFromText = (): void => {
    const { reachedPage, model } = this;
    this.reachedPage = undefined;
    if (reachedPage !== undefined && reachedPage !== model.page) this.goToPage(reachedPage);
  };

  /** A tap looks its word up; a held finger selects words, for which the menu opens. */
  readonly setPosition = (touch: DocumentTouch): void => {
    const preparing = prepareWords(touch.text);
    if (preparing) void preparing.then(() => this.followTouch(touch));
    else this.followTouch(touch);
  };

  readonly onMarked = ({ top, bottom, center }: MarkPlace): void => {
    const { area } = this.model.layout;
    this.change({ place: { top: area.top + top, bottom: area.top + bottom, center } });
    if (this.isSingleTap) this.pressLookupContextMenu();
  };

  readonly pressLookupContextMenu = (): void => {
    const { model, parts, selectedText: text } = this;
    const { selection, selectedPage, place, layout } = model;
    if (!selection || !place) return;
    if (text.length > MOST_CHARACTERS) {
      showSnackBar({ text: pdfStrings.tooLong });
      return;
    }
    this.change({ showContextMenu: false });
    showLookupCard(model, parts.popupDelegate, {
      text,
      ...readContext(selectedPage.text, selection),
      isPassage: isPassage(text, getLearnedLanguage(this.screen)),
      place,
      area: layout.area,
    });
  };

  readonly pressCopyContextMenu = (): void => {
    copySelection(this.selectedText);
    this.closePopup();
  };

  readonly closePopup = (): void => this.parts.selectionDelegate.closePopup();

  readonly readAsText = (): void => {
    this.closePopup();
    this.screen.navigatorDelegate.push(ScreenName.CLIP_BOARD_READER_SCREEN, {
      text: this.model.documentText,
      title: this.title,
      place: this.pageStarts[this.model.page - 1] ?? 0,
      onPlace: (place) => {
        this.reachedPage = this.pageStarts.findLastIndex((start) => start <= place) + 1;
      },
      source: "pdf",
      notClipBoard: true,
    });
  };

  readonly close = (): void => {
    this.closing.abort();
    this.stop();
  };

  private get selectedText(): string {
    const { selection, selectedPage } = this.model;
    return selection ? selectedPage.text.slice(selection.start, selection.end).replace(/\s+/g, " ") : "";
  }

  private followTouch({ kind, page, text, offset }: DocumentTouch): void {
    const { model, anchor } = this;
    const word = offset === null ? undefined : findWordAt(text, offset, getLearnedLanguage(this.screen));
    if (kind === "release") {
      this.anchor = undefined;
      this.change({ showContextMenu: model.selection !== null });
    } else if (kind === "drag") {
      if (anchor && word && page === model.selectedPage.page)
        this.change({
          selection: { start: Math.min(anchor.start, word.start), end: Math.max(anchor.end, word.end) },
        });
    } else if (word) this.select(kind, { page, text }, word);
    else if (model.selection) this.closePopup();
    else if (kind === "tap" && offset === null) this.showPopupUpload(text);
  }

  private select(kind: "tap" | "hold", selectedPage: { page: number; text: string }, word: TextRange): void {
    const { model } = this;
    const isMarked =
      model.selectedPage.page === selectedPage.page &&
      model.selection?.start === word.start &&
      model.selection.end === word.end;
    this.isSingleTap = kind === "tap";
    this.anchor = kind === "hold" ? word : undefined;
    runInAction(() => {
      if (kind === "hold") this.closePopup();
      this.change({ selectedPage, selection: word, showContextMenu: false });
    });
    // A mark that stays is not drawn again, so its place is not told again.
    if (isMarked && this.isSingleTap) this.pressLookupContextMenu();
  }

  /** Tells why a tap has looked nothing up. */
  private showPopupUpload(pageText: string): void {
    showSnackBar({ text: pageText.trim() ? pdfStrings.noTextHere : pdfStrings.onlyPicture });
  }

  /** Opens the page at which the learner stopped the last time. */
  private async findPlace(): Promise<void> {
    const page = await this.parts.places.get(this.path);
    if (page > 1 && this.model.page === 1) this.goToPage(page);
  }

  private async extractText(): Promise<void> {
    const { signal } = this.closing;
    try {
      const { text, pages } = joinLines(await documents.getText(this.path, { signal }));
      this.pageStarts = pages;
      this.change({ documentText: text });
    } catch (failure) {
      // The pages can be read without it.
      if (!signal.aborted) reportFailure(failure, "document");
    }
  }

  private change(fields: Partial<ObservablePdfReaderScreen>): void {
    runInAction(() => Object.assign(this.model, fields));
  }
}
