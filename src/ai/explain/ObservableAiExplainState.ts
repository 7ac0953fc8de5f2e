import { computed, observable } from "mobx";

/** The AI's explanation of a text and its simpler version, of which one is shown. */
export class ObservableAiExplainState {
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
