import { action, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import type { ObservableSuggestItem } from "@/state/content/ObservableSuggestItem";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { SlangMeaning } from "../translation/fetchSlangDefinitions";
import { ObservableActiveBookState } from "./ActiveBookDelegate";
import type { ObservableTranslateFull } from "./ObservableTranslateFull";

/** The pictures found for a term, and the one that is saved with it. */
export class ObservablePictureChoice {
  @observableRef accessor photosFromStore: readonly string[] = [];
  /** The address of the chosen picture, or an empty text. */
  @observable accessor term = "";
}

/** The translation that a screen shows, and how far it is. */
class ObservableTranslateFullListState {
  @observableRef accessor translates: ObservableTranslateFull | null = null;
  @observable accessor translateState = ActivityState.INACTIVE;
  @observable accessor translateError: string | undefined;
  @observableRef accessor slang: { original: string; translations: readonly SlangMeaning[] } | null = null;
  @observable accessor isSlangLoading = false;
  @observableRef accessor selectImage = new ObservablePictureChoice();

  @action reset(): void {
    this.translates = null;
    this.translateState = ActivityState.INACTIVE;
    this.translateError = undefined;
    this.slang = null;
    this.isSlangLoading = false;
    this.selectImage = new ObservablePictureChoice();
  }
}

/** The lines under a search box. */
class ObservableSuggestState {
  @observableRef accessor suggestList: readonly ObservableSuggestItem[] = [];
  @observable accessor showSuggest = false;
}

/** A text, its translation and the word book to save it in. Look-ups in readers keep one of their own. */
export class ObservableTranslateScreen extends ObservableScreen {
  @observable accessor from: string;
  @observable accessor to: string;
  @observable accessor searchInput = "";
  @observable accessor txtPhonetic = "";
  readonly translateFullListState = new ObservableTranslateFullListState();
  readonly suggestListState = new ObservableSuggestState();
  readonly activeBook = new ObservableActiveBookState();

  /** Without languages of its own it translates from the one that is learned to the learner's own. */
  constructor(from = "", to = "") {
    super();
    this.from = from;
    this.to = to;
  }
}
