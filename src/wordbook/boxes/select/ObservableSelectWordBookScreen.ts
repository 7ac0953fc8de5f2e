/*
 * Adds the state of one word book list to a screen model, fresh per instance.
 */
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableCategoryListState } from "../../library/ObservableCategoryListState";

export class ObservableSelectWordBookScreen extends ObservableScreen {
  readonly categoryListState = new ObservableCategoryListState();
}
