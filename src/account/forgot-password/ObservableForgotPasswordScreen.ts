import { ScreenName } from "@/core/enums/ScreenName";
import { FormField } from "@/ui-framework/forms/FormField";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableForgotPasswordScreen extends ObservableScreen {
  readonly email: FormField;

  constructor(email: string, componentId: string) {
    super(componentId, ScreenName.FORGOT_PASSWORD_SCREEN);
    this.email = new FormField(email);
  }
}
