/*
 * Carries what a writing quiz shows: the form, the result, the switch between them and the state
 * of speaking. Only the count of appearances can be reassigned; the other fields are fixed, and
 * what changes does so inside the objects they point to.
 */
import { type IObservableValue, observable } from "mobx";
import type { ActivityState } from "@/core/enums/ActivityState";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableQuizWritingScreen<
  FormState extends object,
  Result extends object,
> extends ObservableScreen {
  /** How often the screen came to the front. */
  @observable accessor screenAppearedTimes: number;

  /** @param shouldShowResult in place of the questions */
  constructor(
    screenAppearedTimes: number,
    readonly writingFormState: FormState,
    readonly writingResult: Result,
    readonly shouldHighlightOnError: boolean,
    readonly shouldShowResult: IObservableValue<boolean>,
    readonly speakState: IObservableValue<ActivityState>,
  ) {
    super();
    this.screenAppearedTimes = screenAppearedTimes;
  }
}
