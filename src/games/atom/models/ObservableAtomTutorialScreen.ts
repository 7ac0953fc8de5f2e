import { observable } from "mobx";
import { ObservableAtomPlayScreen } from "./ObservableAtomPlayScreen";

/** The play screen with one step after the other explained. */
export class ObservableAtomTutorialScreen<
  Shell extends object,
  Arc extends object,
> extends ObservableAtomPlayScreen<Shell, Arc> {
  /** From 0. */
  @observable accessor currentStep = 0;
}
