import { observable } from "mobx";

/** What can be changed of a set. Its language can't: the id of the set names it. */
export class ObservableSetFormState {
  @observable accessor setName: string;
  @observable accessor translatedToLanguageCode: string;

  constructor(
    setName: string,
    readonly learningLanguageCode: string,
    translatedToLanguageCode: string,
  ) {
    this.setName = setName;
    this.translatedToLanguageCode = translatedToLanguageCode;
  }
}
