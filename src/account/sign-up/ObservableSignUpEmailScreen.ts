import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** Seconds after which a missing e-mail may be sent again. */
export const RESEND_PAUSE = 5;

export class ObservableSignUpEmailScreen extends ObservableScreen {
  @observable accessor seconds = RESEND_PAUSE;

  constructor(
    readonly email: string
  ) {
    super();
  }
}
