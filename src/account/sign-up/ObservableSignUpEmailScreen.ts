import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** Seconds after which a missing e-mail may be sent again. */
export const RESEND_PAUSE = 5;

export class ObservableSignUpEmailScreen extends ObservableScreen {
  @observable accessor seconds = RESEND_PAUSE;

  constructor(
    readonly email: string,
    componentId: string,
  ) {
    super(componentId, ScreenName.SIGN_UP_EMAIL_SCREEN);
  }
}
