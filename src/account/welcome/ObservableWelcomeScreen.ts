/*
 * Keeps the order of the welcome pages and, as observable state, the current index, starting at 0.
 */
import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWelcomeScreen extends ObservableScreen {
  /** The pages in their order. */
  readonly screenArray: readonly number[] = [0, 1];
  @observable accessor currentScreenIndex = 0;
}
