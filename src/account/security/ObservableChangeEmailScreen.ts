import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { accountStrings } from "../accountStrings";
import { FormField } from "../forms/FormField";

export class ObservableChangeEmailScreen extends ObservableScreen {
  readonly email = new FormField("", () => accountStrings.emailMissing);
  /** The current one. */
  readonly password = new FormField("", () => accountStrings.passwordMissing);
}
