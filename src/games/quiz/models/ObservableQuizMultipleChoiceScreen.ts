import type { IObservableValue } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableTopBar } from "@/ui-framework/models/ObservableTopBar";

export class ObservableQuizMultipleChoiceScreen<
  FormState extends object,
  Result extends object,
> extends ObservableScreen {
  /** @param shouldShowResult in place of the questions */
  constructor(
    readonly multipleChoiceFormState: FormState,
    readonly multipleChoiceResult: Result,
    readonly shouldShowResult: IObservableValue<boolean>,
    componentId: string,
    screenName: ScreenName,
    topBar: ObservableTopBar | null,
  ) {
    super(componentId, screenName, topBar);
  }
}
