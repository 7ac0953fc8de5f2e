import { observable, observableRef } from "mobx";

/** The idioms and set phrases that the AI finds in a text. */
export class ObservableAiIdiomState {
  @observableRef accessor idiom: readonly string[] = [];
  @observable accessor isIdiomLoading = false;
  @observable accessor isIdiomError = false;
}
