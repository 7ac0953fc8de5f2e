import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableSetFormState } from "./ObservableSetFormState";

export class ObservableAddEditSetScreen extends ObservableScreen {
  constructor(
    componentId: string,
    readonly setFormState: ObservableSetFormState,
  ) {
    super(componentId, ScreenName.EDIT_SET_SCREEN);
  }
}
