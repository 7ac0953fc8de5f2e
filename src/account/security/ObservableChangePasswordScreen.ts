import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { FormField } from "../forms/FormField";

export class ObservableChangePasswordScreen extends ObservableScreen {
  readonly currentPassword: FormField;
  readonly newPassword = new FormField();
  readonly confirmNewPassword = new FormField();

  constructor(currentPassword: string, componentId: string) {
    super(componentId, ScreenName.CHANGE_PASSWORD_SCREEN);
    this.currentPassword = new FormField(currentPassword);
  }
}
