import { computed, observable, observableRef } from "mobx";
import { ClipboardReaderState } from "@/core/enums/ClipboardReaderState";
import { LearningType } from "@/core/enums/LearningType";
import type { ScreenName } from "@/core/enums/ScreenName";
import { MAX_SPEED_AUDIO } from "@/core/tables/constants";
import { ObservablePopupLookupScreen } from "@/dictionary/popup/ObservablePopupLookupScreen";
import { ObservableTranslateScreen } from "@/dictionary/translate/ObservableTranslateScreen";
import { ObservableLearningTimer } from "@/games/framework/timer/ObservableLearningTimer";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { EarlierText } from "../library/ClipboardHistoryDelegate";
import { ObservableTextPages } from "./pages/ObservableTextPages";
import type { SearchResult } from "./search/SearchResult";
import type { TextRange } from "./selection/TextRange";
import { createTextSource, type TextSource } from "./TextSource";

/** What all readers of texts share, whether the text was copied, scanned or taken from a document. */
export class ObservableClipboardReaderScreen extends ObservableScreen {
  readonly layout = new ObservableTextPages();
  readonly popup = new ObservablePopupLookupScreen();
  readonly translate: ObservableTranslateScreen;
  readonly observableLearningTimer = new ObservableLearningTimer(0, 0, LearningType.INPUT);

  /** The text that is shown. */
  @observableRef accessor source: TextSource = createTextSource();
  /** What the learner came with, while an earlier text is shown. */
  @observableRef accessor originalSource: TextSource | null = null;
  @observableRef accessor clipBoardTextHistory: readonly EarlierText[] = [];

  /** The marked words, as offsets in the text. */
  @observableRef accessor selection: TextRange | null = null;
  /** The selection from which a sentence was widened. */
  @observableRef accessor narrowSelection: TextRange | null = null;
  @observable accessor showContextMenu = false;

  /** The page in the edit box, or null while the text is only read. */
  @observable accessor editText: string | null = null;

  @observable accessor isReadAudio = false;
  @observable accessor settingSpeedAudio = MAX_SPEED_AUDIO;
  /** Words can be looked up while the text is read aloud. */
  @observable accessor popupAudio = true;

  @observable accessor isSearch = false;
  @observable accessor showSearchScreen = false;
  @observable accessor textSearch = "";
  @observableRef accessor searchResult: readonly SearchResult[] = [];
  @observable accessor indexSearch = 0;

  @observable accessor openSetting = false;
  @observable accessor popupColor: string | undefined;
  @observable accessor autoPronunciation = false;
  @observable accessor nativeDef = false;

  constructor(componentId: string, screenName: ScreenName) {
    super(componentId, screenName);
    this.translate = new ObservableTranslateScreen(componentId);
  }

  get text(): string {
    return this.source.text;
  }

  @computed get hasText(): boolean {
    return this.text.trim() !== "";
  }

  /** The library has the text as it is shown. */
  get isSaved(): boolean {
    return this.source.saved?.text === this.text;
  }

  @computed get readerState(): ClipboardReaderState {
    if (this.editText !== null) return ClipboardReaderState.EDIT_STATE;
    if (this.isSearch) return ClipboardReaderState.SEARCH_STATE;
    if (this.selection && !this.isReadAudio) return ClipboardReaderState.SELECT_STATE;
    return ClipboardReaderState.NORMAL_STATE;
  }
}
