import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import { CodedError } from "@/core/utils/CodedError";
import type { UserChange } from "@/database/models/UserModel";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { pickSquarePhoto } from "@/ui-framework/utils/pickSquarePhoto";
import { accountStrings } from "../accountStrings";
import type { RequestDialogs } from "../forms/RequestDialogs";
import { rejectField } from "../forms/rejectField";
import { getGuestPassword } from "../guestPasswords";
import type { ObservableSetUpAccountScreen } from "./ObservableSetUpAccountScreen";

export class SetUpAccountScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableSetUpAccountScreen,
    private readonly dialogs: RequestDialogs,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly userStore: ObservableUserStore,
  ) {}

  /** Going back saves. */
  saveInfo = async (): Promise<void> => {
    if (this.observableScreen.hasChanges) {
      this.dialogs.showWaiting(accountStrings.savingAccount);
      try {
        if (this.observableScreen.requiredFields.some((field) => !field.get().trim()))
          throw new CodedError(ErrorCode.GENERAL__INVALID_DATA);
        await this.saveCredentials();
        await this.savePhoto();
        await this.saveProfile();
      } catch (caught) {
        this.showFailure(toFailure(caught));
        return;
      }
      this.dialogs.dismiss();
    }
    this.navigatorDelegate.dismissScreen();
  };

  choosePhoto = async (): Promise<void> => {
    const photo = await pickSquarePhoto();
    if (photo) runInAction(() => (this.observableScreen.photoUpload = photo));
  };

  removePhoto = (): void =>
    runInAction(() => {
      this.observableScreen.photoUpload = undefined;
      this.observableScreen.photoURL = "";
    });

  /** Makes an ordinary account of a guest's. */
  private async saveCredentials(): Promise<void> {
    const { hasCredentials, email, password, confirmPassword } = this.observableScreen;
    if (!hasCredentials) return;
    const newEmail = email.get().trim();
    await this.eventBus.request(ActionType.USER__CHANGE_EMAIL_AND_PASSWORD, {
      newEmail,
      newPassword: password.get(),
      confirmPassword: confirmPassword.get(),
      currentPassword: await getGuestPassword(this.userStore.existingCurrentUser.email),
    });
    await this.keep({ email: newEmail });
  }

  private async savePhoto(): Promise<void> {
    const { photoUpload } = this.observableScreen;
    if (!photoUpload) return;
    const { name: fileName, ...file } = photoUpload;
    const { photoURL } = await this.eventBus.request(ActionType.IMAGE__UPLOAD_AVATAR, {
      fileName,
      ...file,
    });
    await this.keep({ photoURL });
    runInAction(() => {
      this.observableScreen.photoURL = photoURL;
      this.observableScreen.photoUpload = undefined;
    });
  }

  private async saveProfile(): Promise<void> {
    const user = this.observableScreen.changedProfile;
    if (Object.keys(user).length === 0) return;
    await this.eventBus.request(ActionType.USER__UPDATE_INFO, { user });
    await this.keep(user);
  }

  /** The server has it already. */
  private async keep(user: Partial<UserChange>): Promise<void> {
    await this.eventBus.request(ActionType.USER__EDIT, { user, doNotMarkDirty: true });
  }

  /** Whoever can't save now must still be able to leave. */
  private showFailure(failure: Failure): void {
    const { email, password, confirmPassword } = this.observableScreen;
    const fields = {
      [ErrorCode.USER__INVALID_EMAIL]: email,
      [ErrorCode.USER__EMAIL_ALREADY_REGISTERED]: email,
      [ErrorCode.USER__WEAK_PASSWORD]: password,
      [ErrorCode.USER__CONFIRM_PASSWORD_MISMATCHED]: confirmPassword,
    };
    const shown = rejectField(failure, fields, this.observableScreen.requiredFields);
    this.dialogs.showNotSaved(shown ?? failure, () => this.navigatorDelegate.dismissScreen());
  }
}
