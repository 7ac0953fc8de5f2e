import { observable } from "mobx";

/** The meaning shown is right when it equals the term's own. */
export class ObservableReflexQuestion {
  @observable accessor vocabularyTerm: string;
  @observable accessor randomMeaning: string;
  @observable accessor correctMeaning: string;

  constructor(vocabularyTerm: string, randomMeaning: string, correctMeaning: string) {
    this.vocabularyTerm = vocabularyTerm;
    this.randomMeaning = randomMeaning;
    this.correctMeaning = correctMeaning;
  }
}
