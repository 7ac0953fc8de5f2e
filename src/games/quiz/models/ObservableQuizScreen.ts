import { type IObservableArray, observable, observableRef } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** Where the quizzes start. */
export class ObservableQuizScreen extends ObservableScreen {
  /** A copy of what was given. Undefined: the whole word book. */
  @observableRef accessor selectedCategoryNames: IObservableArray<string> | undefined;

  constructor(selectedCategoryNames: readonly string[] | undefined) {
    super();
    this.selectedCategoryNames = selectedCategoryNames && observable.array([...selectedCategoryNames]);
  }
}
