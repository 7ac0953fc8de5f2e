import { type IObservableArray, observable, observableRef } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableTopBar } from "@/ui-framework/models/ObservableTopBar";

/** Where the quizzes start. */
export class ObservableQuizScreen extends ObservableScreen {
  /** A copy of what was given. Undefined: the whole word book. */
  @observableRef accessor selectedCategoryNames: IObservableArray<string> | undefined;

  constructor(
    selectedCategoryNames: readonly string[] | undefined,
    componentId: string,
    screenName: ScreenName,
    topBar: ObservableTopBar | null,
  ) {
    super(componentId, screenName, topBar);
    this.selectedCategoryNames = selectedCategoryNames && observable.array([...selectedCategoryNames]);
  }
}
