import { computed, observable, observableRef } from "mobx";
import type { TextRange } from "@/core/text/TextRange";
import type { EarlierText } from "../library/ClipboardHistoryDelegate";
import { ObservableReaderScreen } from "../shared/ObservableReaderScreen";
import { ObservableTextPages } from "./pages/ObservableTextPages";
import type { SearchResult } from "./search/searchText";
import { createTextSource, type TextSource } from "./TextSource";

export enum ClipboardReaderState {
  EDIT_STATE = "EDIT_STATE",
  SELECT_STATE = "SELECT_STATE",
  NORMAL_STATE = "NORMAL_STATE",
  SEARCH_STATE = "SEARCH_STATE",
}

/** What all readers of texts share, whether the text was copied, scanned or taken from a document. */
export class ObservableClipboardReaderScreen extends ObservableReaderScreen {
  readonly layout = new ObservableTextPages();

  /** The text that is shown. */
  @observableRef accessor source: TextSource = createTextSource();
  /** It is still being read from its file. */
  @observable accessor isOpening = false;
  /** What the learner came with, while an earlier text is shown. */
  @observableRef accessor originalSource: TextSource | null = null;
  @observableRef accessor clipBoardTextHistory: readonly EarlierText[] = [];

  /** The marked words, as offsets in the text. */
  @observableRef accessor selection: TextRange | null = null;
  /** The selection from which a sentence was widened. */
  @observableRef accessor narrowSelection: TextRange | null = null;
  @observable accessor showContextMenu = false;
  /** A tap translates the whole sentence, not the word. */
  @observable accessor translateParagraph = false;

  /** The page in the edit box, or null while the text is only read. */
  @observable accessor editText: string | null = null;

  @observable accessor isSearch = false;
  @observable accessor showSearchScreen = false;
  @observable accessor textSearch = "";
  @observableRef accessor searchResult: readonly SearchResult[] = [];
  @observable accessor indexSearch = 0;

  @observable accessor openSetting = false;
  @observable accessor popupColor: string | undefined;
  @observable accessor nativeDef = false;

  get text(): string {
    return this.source.text;
  }

  @computed get hasText(): boolean {
    return this.text.trim() !== "";
  }

  /** The library has the text as it is shown. */
  get isSaved(): boolean {
    return this.source.savedClipBoardObj?.text === this.text;
  }

  @computed get readerState(): ClipboardReaderState {
    if (this.editText !== null) return ClipboardReaderState.EDIT_STATE;
    if (this.isSearch) return ClipboardReaderState.SEARCH_STATE;
    if (this.selection && !this.isReadAudio) return ClipboardReaderState.SELECT_STATE;
    return ClipboardReaderState.NORMAL_STATE;
  }
}
