import { computed, observable } from "mobx";

/** What the AI says about a text under one of the tabs. */
export class ObservableAiAnswer {
  @observable accessor text = "";
  @observable accessor isLoading = false;
  @observable accessor isError = false;
  @observable accessor translation = "";
  @observable accessor isTransLoading = false;
}

export type IdiomTab = "Meaning" | "Adv_Grammar";

/** The tabs below a text: the same in other words, and its grammar. */
export class ObservableAiIdiomTransState {
  @observable accessor tab: IdiomTab = "Meaning";
  /** The tab shows its translation. */
  @observable accessor isTrans = false;
  readonly answers: Readonly<Record<IdiomTab, ObservableAiAnswer>> = {
    Meaning: new ObservableAiAnswer(),
    Adv_Grammar: new ObservableAiAnswer(),
  };

  @computed get answer(): ObservableAiAnswer {
    return this.answers[this.tab];
  }

  /** What is to be read, heard and saved. */
  @computed get shownText(): string {
    return this.isTrans ? this.answer.translation : this.answer.text;
  }
}
