import { action, type IObservableArray, observable, observableRef } from "mobx";

export class ObservableAtomQuestion {
  /**
   * The text with the answer replaced by as many underscores as it has characters. Underscores of the text itself
   * are escaped with a backslash.
   */
  @observable accessor textWithUnderscores: string;
  @observable accessor answer: string;
  /** Shown under the gap. */
  @observable accessor hint: string;
  /** The characters handed out: those of the answer, and maybe more. */
  @observableRef accessor characterPool: IObservableArray<string>;

  constructor(
    textWithUnderscores: string,
    answer: string,
    hint: string,
    characterPool: IObservableArray<string>,
  ) {
    this.textWithUnderscores = textWithUnderscores;
    this.answer = answer;
    this.hint = hint;
    this.characterPool = characterPool;
  }

  /** All at once, so that a view never shows a new text with the old answer's length. */
  @action reset(
    textWithUnderscores: string,
    answer: string,
    hint: string,
    characterPool: IObservableArray<string>,
  ): void {
    this.textWithUnderscores = textWithUnderscores;
    this.answer = answer;
    this.hint = hint;
    this.characterPool = characterPool;
  }
}
