/*
 * Keeps the typed text and the words, and derives from them whether the text may be added.
 */
import { computed, observable, observableRef } from "mobx";
import { ObservableScreen } from "../../models/ObservableScreen";

export class ObservableExampleScreen extends ObservableScreen {
  @observable accessor input = "";
  /**
   * Tracked by reference, so a change shows when the array is replaced.
   */
  @observableRef accessor words: readonly string[] = ["dawn", "harbour"];

  @computed get hasInput(): boolean {
    return this.words.includes(this.input.trim());
  }

  /**
   * Spaces around the text do not count: " dawn " is refused while "dawn" is listed, and so is a
   * blank input.
   */
  @computed get canAdd(): boolean {
    return this.input.trim() !== "" && !this.hasInput;
  }
}
