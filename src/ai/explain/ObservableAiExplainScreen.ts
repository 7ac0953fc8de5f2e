import { action, computed, observable } from "mobx";
import type { baseConstants } from "@/core/config/baseConstants";
import { ObservableActiveBookState } from "@/dictionary/translate/ActiveBookDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

type AiTab = keyof typeof baseConstants.AI_TABS;

/** Translations of an explanation and of its simpler version, by the translator and by the AI. */
class ObservableAiTransState {
  @observable accessor tab: AiTab = "google";
  @observable accessor transGG = "";
  @observable accessor transAI = "";
  @observable accessor transMakeItSimpleGG = "";
  @observable accessor transMakeItSimpleAI = "";
  @observable accessor isTransGGLoading = false;
  @observable accessor isTransAILoading = false;
  @observable accessor isTransGGError = false;
  @observable accessor isTransAiError = false;

  /** They are in another language than is wanted now. */
  @action clear(): void {
    this.transGG = this.transAI = this.transMakeItSimpleGG = this.transMakeItSimpleAI = "";
    this.isTransGGLoading = this.isTransAILoading = this.isTransGGError = this.isTransAiError = false;
  }

  /** Of the explanation. */
  @computed get text(): string {
    return this.tab === "AI" ? this.transAI : this.transGG;
  }

  @computed get textMakeItSimple(): string {
    return this.tab === "AI" ? this.transMakeItSimpleAI : this.transMakeItSimpleGG;
  }

  @computed get isLoading(): boolean {
    return this.tab === "AI" ? this.isTransAILoading : this.isTransGGLoading;
  }

  @computed get isError(): boolean {
    return this.tab === "AI" ? this.isTransAiError : this.isTransGGError;
  }
}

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
