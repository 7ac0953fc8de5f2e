
import { ObservableActiveBookState } from "@/dictionary/translate/ObservableActiveBookState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableAiIdiomState } from "./ObservableAiIdiomState";
import { ObservableAiIdiomTransState } from "./ObservableAiIdiomTransState";

export class ObservableAiIdiomScreen extends ObservableScreen {
  readonly aiIdiomState = new ObservableAiIdiomState();
  readonly aiAiIdiomTransState = new ObservableAiIdiomTransState();
  readonly activeBook = new ObservableActiveBookState();

  constructor(
    readonly originText: string,
    /** Languages that the opener chose; empty for those of the learner. */
    readonly from: string,
    readonly to: string,
  ) {
    super();
  }
}
