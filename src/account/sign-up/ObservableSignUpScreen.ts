import { computed } from "mobx";
import { isEmail } from "../forms/checkCredentials";
import { ObservableSignInScreen } from "../sign-in/ObservableSignInScreen";

export class ObservableSignUpScreen extends ObservableSignInScreen {
  /** Keyboards like to add a blank after a completed address. */
  @computed get address(): string {
    return this.email.get().trim();
  }

  @computed get isValid(): boolean {
    return isEmail(this.address);
  }
}
