import { observable, observableRef } from "mobx";
import { ObservableClipboardReaderScreen } from "../text/ObservableClipboardReaderScreen";
import type { WordPlace } from "../text/pages/ReaderPagesDelegate";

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

  constructor(componentId: string) {
    super(componentId);
  }

  override get text(): string {
    return this.documentText;
  }
}
