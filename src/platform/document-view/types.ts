import type { ComponentType } from "react";

/** A piece of the text of a page. Pages count from 1; `end` is the offset behind the last character. */
export interface DocumentMark {
  page: number;
  start: number;
  end: number;
}

export interface DocumentTouch {
  /** A finger that is held goes on with "drag", and ends with "release". */
  kind: "tap" | "hold" | "drag" | "release";
  page: number;
  /** Of the whole page, in paragraphs; empty when the page is only a picture. */
  text: string;
  /** Of the touched character; null beside the text. */
  offset: number | null;
}

/** Where a mark stands, in points of the view: from above its first line to below its last. */
export interface MarkPlace {
  top: number;
  bottom: number;
  center: number;
}

/** On phones these cross into a web view, so they carry nothing but plain data. */
export interface DocumentEvents {
  onLoad(totalPage: number): void;
  /** Before `onLoad`: the document can't be shown. After it: one page stays empty. */
  onError(message: string): void;
  onPage(page: number): void;
  onTouch(touch: DocumentTouch): void;
  /** The mark has been drawn. */
  onMarked(place: MarkPlace): void;
  /** The mark has left its place, as the pages were moved or zoomed. */
  onMarkMoved(): void;
}

export interface DocumentState {
  mark: DocumentMark | null;
  /** The view moves to the page whenever `count` changes. */
  jump: { page: number; count: number };
}

export interface DocumentViewProps extends DocumentEvents, DocumentState {
  /** Of a PDF, as a path of `files`. Another document needs another view. */
  path: string;
}

/** Shows the pages of a PDF as they were set. It needs no network. */
export type DocumentViewType = ComponentType<DocumentViewProps>;
