
/*
 * Holds the email field of the form, filled at the start with the text passed in.
 */
import { FormField } from "@/ui-framework/forms/FormField";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableForgotPasswordScreen extends ObservableScreen {
  readonly email: FormField;

  constructor(email: string) {
    super();
    this.email = new FormField(email);
  }
}
