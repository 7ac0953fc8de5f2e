import { computed, observable } from "mobx";
import { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableAiTransState } from "./ObservableAiTransState";

/** The AI's explanation of a text and its simpler version, of which one is shown. */
class ObservableAiExplainState {
  @observable accessor explain = "";
  /** The example that came with the explanation. */
  @observable accessor exam = "";
  @observable accessor makeItSimple = "";
  @observable accessor isMakeItSimple = false;
  @observable accessor isExplainLoading = false;
  @observable accessor isExplainError = false;
  @observable accessor isMakeItSimpleLoading = false;
  @observable accessor isMakeItSimpleError = false;

  @computed get text(): string {
    return this.isMakeItSimple ? this.makeItSimple : this.explain;
  }

  @computed get isLoading(): boolean {
    return this.isMakeItSimple ? this.isMakeItSimpleLoading : this.isExplainLoading;
  }

  @computed get isError(): boolean {
    return this.isMakeItSimple ? this.isMakeItSimpleError : this.isExplainError;
  }
}

export class ObservableAiExplainScreen extends ObservableScreen {
  readonly aiExplainState = new ObservableAiExplainState();
  readonly aiTransState = new ObservableAiTransState();
  readonly activeBook = new ObservableActiveBookState();
  @observable accessor txtPhonetic = "";
  /** The languages that the learner has chosen here; empty for the usual ones. */
  @observable accessor from = "";
  @observable accessor to = "";

  constructor(
    readonly originText: string,
    /** The sentence in which the text stood. */
    readonly context: string,
  ) {
    super();
  }

  /** The translation of what is shown. */
  @computed get translation(): string {
    const { text, textMakeItSimple } = this.aiTransState;
    return this.aiExplainState.isMakeItSimple ? textMakeItSimple : text;
  }
}
