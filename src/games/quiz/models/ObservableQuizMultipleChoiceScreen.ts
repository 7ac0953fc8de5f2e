/*
 * Carries the form, the result and the switch between them. All three are made by the caller and
 * kept as the same objects, so changes made elsewhere show here.
 */
import type { IObservableValue } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableQuizMultipleChoiceScreen<
  FormState extends object,
  Result extends object,
> extends ObservableScreen {
  /** @param shouldShowResult in place of the questions */
  constructor(
    readonly multipleChoiceFormState: FormState,
    readonly multipleChoiceResult: Result,
    readonly shouldShowResult: IObservableValue<boolean>,
  ) {
    super();
  }
}
