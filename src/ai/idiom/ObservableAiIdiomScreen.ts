import { computed, observable, observableRef } from "mobx";
import { ObservableActiveBookState } from "@/dictionary/translate/ActiveBookDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** What the AI says about a text under one of the tabs. */
class ObservableAiAnswer {
  @observable accessor text = "";
  @observable accessor isLoading = false;
  @observable accessor isError = false;
  @observable accessor translation = "";
  @observable accessor isTransLoading = false;
}

export type IdiomTab = "Meaning" | "Adv_Grammar";

/** The tabs below a text: the same in other words, and its grammar. */
class ObservableAiIdiomTransState {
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

/** The idioms and set phrases that the AI finds in a text. */
class ObservableAiIdiomState {
  @observableRef accessor idiom: readonly string[] = [];
  @observable accessor isIdiomLoading = false;
  @observable accessor isIdiomError = false;
}

export class ObservableAiIdiomScreen extends ObservableScreen {
  readonly aiIdiomState = new ObservableAiIdiomState();
  readonly aiAiIdiomTransState = new ObservableAiIdiomTransState();
  readonly activeBook = new ObservableActiveBookState();

  constructor(
    readonly originText: string,
    /** Languages that the opener chose; empty for those of the learner. */
    readonly from: string,
    readonly to: string,
  ) {
    super();
  }
}
