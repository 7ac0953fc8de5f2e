import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { FormField } from "../forms/FormField";

export class ObservableChangeEmailScreen extends ObservableScreen {
  readonly email = new FormField();
  /** The current one. */
  readonly password = new FormField();
}
