import { observable, observableRef } from "mobx";

/** The word book that takes what the learner saves, and what it holds already. */
export class ObservableActiveBookState {
  @observable accessor selectedCategory = "";
  @observable accessor selectedCategoryImage = "";
  /** All word books by name. */
  @observableRef accessor categories: readonly string[] = [];
  /** Those of the texts on the screen that it holds, in the form in which texts are compared, with their meanings. */
  @observableRef accessor wordCheckAdded: ReadonlyMap<string, readonly string[]> = new Map();
}
