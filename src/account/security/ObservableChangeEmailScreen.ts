/*
 * Holds the two texts of the change-of-address form, both empty at first, each with its own
 * message for when it is missing.
 */
import { FormField } from "@/ui-framework/forms/FormField";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { accountStrings } from "../accountStrings";

export class ObservableChangeEmailScreen extends ObservableScreen {
  readonly email = new FormField("", () => accountStrings.emailMissing);
  /** The current one. */
  readonly password = new FormField("", () => accountStrings.passwordMissing);
}
