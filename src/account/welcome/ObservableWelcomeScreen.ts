import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWelcomeScreen extends ObservableScreen {
  /** The pages in their order. */
  readonly screenArray: readonly number[] = [0, 1];
  @observable accessor currentScreenIndex = 0;

  constructor(componentId: string) {
    super(componentId, ScreenName.WELCOME_SCREEN);
  }
}
