import { observable, observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWelcomeScreen extends ObservableScreen {
  /** A guest account is being made. */
  @observable accessor isStarting = false;
  /** Why that did not work. */
  @observableRef accessor failure: Failure | undefined;

  constructor(componentId: string) {
    super(componentId, ScreenName.WELCOME_SCREEN);
  }
}
