import { observable } from "mobx";
import { FormField } from "@/ui-framework/forms/FormField";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** Also the model of the sign-up screen, from which one can sign in too. */
export class ObservableSignInScreen extends ObservableScreen {
  readonly email = new FormField();
  readonly password = new FormField();
  /** The form has been sent, and waits for its answer. */
  @observable accessor isBusy = false;
}
