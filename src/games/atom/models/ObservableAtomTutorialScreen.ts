import { observable } from "mobx";
import { ObservableAtomPlayScreen } from "./ObservableAtomPlayScreen";

type PlayScreenValues<Shell extends object, Arc extends object> = ConstructorParameters<
  typeof ObservableAtomPlayScreen<Shell, Arc>
>;
type WithoutTimer<Values extends unknown[]> = Values extends [...infer Rest, unknown?] ? Rest : never;

/** The play screen with one step after the other explained. Its time does not count as learning. */
export class ObservableAtomTutorialScreen<
  Shell extends object,
  Arc extends object,
> extends ObservableAtomPlayScreen<Shell, Arc> {
  /** From 0. */
  @observable accessor currentStep: number;

  /** Takes the play screen's values after the step. */
  constructor(currentStep: number, ...values: WithoutTimer<PlayScreenValues<Shell, Arc>>) {
    super(...values);
    this.currentStep = currentStep;
  }
}
