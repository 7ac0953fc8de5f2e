import { observable, observableRef } from "mobx";
import type { WordAdded } from "@/state/terms/convertVocabularyToWordAdded";

/** The word book that takes what the learner saves, and what it holds already. */
export class ObservableActiveBookState {
  @observable accessor wbSelected = "";
  @observable accessor wbImage = "";
  /** All word books by name. */
  @observableRef accessor wbs: readonly string[] = [];
  @observableRef accessor wordCheckAdded: readonly WordAdded[] = [];
}
