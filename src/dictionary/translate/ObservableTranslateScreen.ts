import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableActiveBookState } from "./ObservableActiveBookState";
import { ObservableSuggestState } from "./ObservableSuggestState";
import { ObservableTranslateFullListState } from "./ObservableTranslateFullListState";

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
