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
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { rejectField } from "@/ui-framework/forms/rejectField";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { pickSquarePhoto } from "@/ui-framework/utils/pickSquarePhoto";
import { accountStrings } from "../accountStrings";
import { getGuestPassword } from "../guestPasswords";
import type { ObservableSetUpAccountScreen } from "./ObservableSetUpAccountScreen";

const GOING_ON = { outlivesScreen: true };

export class SetUpAccountScreenDelegate {
  private readonly userId: string;
  private isSaving = false;
  private hasLeft = false;

  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableSetUpAccountScreen,
    private readonly dialogs: RequestDialogs,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly userStore: ObservableUserStore,
  ) {
    this.userId = userStore.existingCurrentUser.userId;
  }

  /** Going back saves. Going back while that takes its time leaves the screen, and the save goes on. */
  saveInfo = async (): Promise<void> => {
    if (this.isSaving) {
      if (!this.hasLeft) this.dialogs.dismiss();
      this.hasLeft = true;
    } else if (this.observableScreen.hasChanges) {
      await this.saveAndLeave();
      return;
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

  private async saveAndLeave(): Promise<void> {
    this.isSaving = true;
    this.dialogs.showWaiting(accountStrings.savingAccount);
    try {
      await this.saveChanges();
      // The learner may have closed the dialog and typed on.
      if (this.hasLeft) return await this.saveChanges();
      this.dialogs.dismiss();
      if (!this.observableScreen.hasChanges) this.navigatorDelegate.dismissScreen();
    } catch (caught) {
      if (this.isSignedIn) this.showFailure(toFailure(caught));
    } finally {
      this.isSaving = false;
    }
  }

  private async saveChanges(): Promise<void> {
    if (this.observableScreen.requiredFields.some((field) => !field.get().trim()))
      throw new CodedError(ErrorCode.GENERAL__INVALID_DATA);
    await this.saveCredentials();
    await this.savePhoto();
    await this.saveProfile();
  }

  private get isSignedIn(): boolean {
    return this.userStore.currentUser?.userId === this.userId;
  }

  /** Makes an ordinary account of a guest's. */
  private async saveCredentials(): Promise<void> {
    const { hasCredentials, email, password, confirmPassword } = this.observableScreen;
    if (!hasCredentials) return;
    const newEmail = email.get().trim();
    const change = {
      newEmail,
      newPassword: password.get(),
      confirmPassword: confirmPassword.get(),
      currentPassword: await getGuestPassword(this.userStore.existingCurrentUser.email),
    };
    await this.eventBus.request(ActionType.USER__CHANGE_EMAIL_AND_PASSWORD, change, GOING_ON);
    await this.keep({ email: newEmail });
  }

  private async savePhoto(): Promise<void> {
    const { photoUpload } = this.observableScreen;
    if (!photoUpload) return;
    const { name: fileName, ...file } = photoUpload;
    const { photoURL } = await this.eventBus.request(
      ActionType.IMAGE__UPLOAD_AVATAR,
      { fileName, ...file },
      GOING_ON,
    );
    await this.keep({ photoURL });
    runInAction(() => {
      this.observableScreen.photoURL = photoURL;
      this.observableScreen.photoUpload = undefined;
    });
  }

  private async saveProfile(): Promise<void> {
    const user = this.observableScreen.changedProfile;
    if (Object.keys(user).length === 0) return;
    await this.eventBus.request(ActionType.USER__UPDATE_INFO, { user }, GOING_ON);
    await this.keep(user);
  }

  /** The server has it already. */
  private async keep(user: Partial<UserChange>): Promise<void> {
    // A late answer must not be written into the account of the next learner.
    if (!this.isSignedIn) throw new CodedError(ErrorCode.GENERAL__CANCELLED);
    await this.eventBus.request(ActionType.USER__EDIT, { user, doNotMarkDirty: true }, GOING_ON);
  }

  /** Whoever can't save now must still be able to leave. */
  private showFailure(failure: Failure): void {
    if (this.hasLeft) {
      showSnackBar({ text: `${accountStrings.accountNotSaved} ${getFailureMessage(failure)}` });
      return;
    }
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
