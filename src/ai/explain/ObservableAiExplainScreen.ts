import { computed, observable } from "mobx";
import { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableAiExplainState } from "./ObservableAiExplainState";
import { ObservableAiTransState } from "./ObservableAiTransState";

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
