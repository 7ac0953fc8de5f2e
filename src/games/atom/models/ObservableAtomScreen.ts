import { type IObservableArray, observableRef } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** Where the atom game starts. */
export class ObservableAtomScreen extends ObservableScreen {
  /** Undefined: the whole word book. */
  @observableRef accessor selectedCategoryNames: IObservableArray<string> | undefined;

  constructor(selectedCategoryNames: IObservableArray<string> | undefined) {
    super();
    this.selectedCategoryNames = selectedCategoryNames;
  }
}
