import { observable, observableRef } from "mobx";
import { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableAiIdiomTransState } from "./ObservableAiIdiomTransState";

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
