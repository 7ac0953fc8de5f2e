import { action, computed, observable } from "mobx";
import type { baseConstants } from "@/core/config/baseConstants";

export type AiTab = keyof typeof baseConstants.AI_TABS;

/** Translations of an explanation and of its simpler version, by the translator and by the AI. */
export class ObservableAiTransState {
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
