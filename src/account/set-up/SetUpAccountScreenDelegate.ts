/*
 * Keeps the learner's edits apart from the saved user and sends only the difference. The model
 * lays form fields and a picked photo over the user and derives from them what is required and
 * what has changed. The delegate's saveInfo serves both saving and going back; a run sends
 * credentials, photo and profile in that order and writes each into the local user before the
 * next. After a failure halfway, another run therefore sends only what is left.
 */
import { computed, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { joinSentences } from "@/core/strings/joinSentences";
import { CodedError } from "@/core/utils/CodedError";
import type { UserChange } from "@/database/models/UserModel";
import type { PickedPhoto } from "@/platform/photos";
import type { ObservableUser } from "@/state/user/ObservableUser";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import { FormField } from "@/ui-framework/forms/FormField";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { rejectField } from "@/ui-framework/forms/rejectField";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { pickSquarePhoto } from "@/ui-framework/utils/pickSquarePhoto";
import { accountStrings } from "../accountStrings";
import { getGuestPassword, isGuestEmail } from "../guestPasswords";

/** The learner's account as they edit it. */
export class ObservableSetUpAccountScreen extends ObservableScreen {
  /** A guest types one; everybody else changes theirs under "Security". */
  readonly email = new FormField("", () => accountStrings.emailMissing);
  readonly password = new FormField("", () => accountStrings.newPasswordMissing);
  readonly confirmPassword = new FormField("", () => accountStrings.repeatMissing);
  /**
   * Has to stand below the three fields, since class fields are initialised from top to bottom.
   */
  private readonly credentials = [this.email, this.password, this.confirmPassword];
  /**
   * Has no message for being empty, and requiredFields never lists it: a display name may be
   * cleared.
   */
  readonly displayName: FormField;
  readonly userName: FormField;
  /** Empty without a photo, or when it is to be removed. */
  @observable accessor photoURL: string;
  /**
   * Tracked by reference, as a photo is replaced whole. While it is set, an upload is still due.
   */
  @observableRef accessor photoUpload: PickedPhoto | undefined;

  /**
   * The user is kept, not just its values: once a save has updated it, the same comparisons find
   * no difference.
   */
  constructor(private readonly user: ObservableUser) {
    super();
    this.displayName = new FormField(user.displayName);
    this.userName = new FormField(user.username, () => accountStrings.userNameMissing);
    this.photoURL = user.photoURL;
  }

  @computed get isGuest(): boolean {
    return isGuestEmail(this.user.email);
  }

  get accountEmail(): string {
    return this.user.email;
  }

  /** What identifies the account has been filled in, at least in part. */
  @computed get hasCredentials(): boolean {
    // One filled field is enough, and requiredFields then asks for all three. As soon as the saved
    // address is no longer a guest's, what was typed here stops counting as a change.
    return this.isGuest && this.credentials.some((field) => field.get());
  }

  get requiredFields(): readonly FormField[] {
    // A user name can be changed, but not given up. Guests have none yet.
    return [...(this.user.username ? [this.userName] : []), ...(this.hasCredentials ? this.credentials : [])];
  }

  /** The fields of the profile that differ from what is saved. */
  @computed get changedProfile() {
    const { user, photoURL } = this;
    // Trimmed before comparing: with "Mai" saved, "Mai " is no change and adds no key to the
    // result.
    const [displayName, username] = [this.displayName.get().trim(), this.userName.get().trim()];
    return {
      ...(displayName !== user.displayName && { displayName }),
      ...(username !== user.username && { username }),
      ...(photoURL !== user.photoURL && { photoURL }),
    };
  }

  get hasChanges(): boolean {
    const { hasCredentials, photoUpload, changedProfile } = this;
    // The picked photo counts separately, because picking one leaves photoURL as it was until the
    // upload is done.
    return hasCredentials || photoUpload !== undefined || Object.keys(changedProfile).length > 0;
  }
}

/**
 * Goes with every request of a save, which has to carry on after the learner leaves the screen.
 */
const GOING_ON = { outlivesScreen: true };

export class SetUpAccountScreenDelegate {
  /**
   * The account this screen was opened for, compared with the current one before a result is
   * written or a failure shown.
   */
  private readonly userId: string;
  private readonly dialogs: RequestDialogs;
  private readonly model: ObservableSetUpAccountScreen;
  private isSaving = false;
  /**
   * Stays true once set. From then on the running save closes no dialog or screen, and reports a
   * failure in the snack bar.
   */
  private hasLeft = false;

  constructor(private readonly screen: OpenScreen<object, ObservableSetUpAccountScreen>) {
    this.model = screen.observableScreen;
    this.userId = screen.rootStore.userStore.existingCurrentUser.userId;
    this.dialogs = new RequestDialogs(screen.dialogDelegate);
  }

  /** Going back saves. Going back while that takes its time leaves the screen, and the save goes on. */
  saveInfo = async (): Promise<void> => {
    if (this.isSaving) {
      if (!this.hasLeft) this.dialogs.dismiss();
      this.hasLeft = true;
    } else if (this.model.hasChanges) {
      await this.saveAndLeave();
      // Returns before the dismissal below, since saveAndLeave closes the screen itself, and only
      // after success.
      return;
    }
    this.screen.navigatorDelegate.dismissScreen();
  };

  choosePhoto = async (): Promise<void> => {
    const photo = await pickSquarePhoto();
    // Without a photo from the picker, an earlier choice stays in place.
    if (photo) runInAction(() => (this.model.photoUpload = photo));
  };

  removePhoto = (): void =>
    runInAction(() => {
      // Both have to go: a picked photo left behind would still be shown and uploaded.
      this.model.photoUpload = undefined;
      this.model.photoURL = "";
    });

  private async saveAndLeave(): Promise<void> {
    // Set before anything is awaited, so that a further saveInfo is taken for going back and
    // starts no second run.
    this.isSaving = true;
    this.dialogs.showWaiting(accountStrings.savingAccount);
    try {
      await this.saveChanges();
      // The learner may have closed the dialog and typed on.
      if (this.hasLeft) return await this.saveChanges();
      this.dialogs.dismiss();
      // Asked again because the learner may have edited during the save; the screen then stays
      // open with those edits.
      if (!this.model.hasChanges) this.screen.navigatorDelegate.dismissScreen();
    } catch (caught) {
      // Nothing is shown when the learner has signed out or another has signed in, which also
      // covers the cancellation thrown by keep.
      if (this.isSignedIn) this.showFailure(toFailure(caught));
    } finally {
      // Also runs after a failure, so that saving can be tried again.
      this.isSaving = false;
    }
  }

  private async saveChanges(): Promise<void> {
    // Checked before the first request, so a half-filled guest form leaves nothing partly saved.
    if (this.model.requiredFields.some((field) => !field.get().trim()))
      throw new CodedError(ErrorCode.GENERAL__INVALID_DATA);
    await this.saveCredentials();
    // The photo goes before the profile. If the old one was removed and a new one picked, photoURL
    // is empty until the upload replaces it; the other way round, the profile would first send the
    // removal.
    await this.savePhoto();
    await this.saveProfile();
  }

  private get isSignedIn(): boolean {
    return this.screen.rootStore.userStore.currentUser?.userId === this.userId;
  }

  /** Makes an ordinary account of a guest's. */
  private async saveCredentials(): Promise<void> {
    const { hasCredentials, email, password, confirmPassword } = this.model;
    if (!hasCredentials) return;
    // Read once, so the address written locally is the one sent, even if the field changes
    // meanwhile. The passwords go out untrimmed.
    const newEmail = email.get().trim();
    const change = {
      newEmail,
      newPassword: password.get(),
      confirmPassword: confirmPassword.get(),
      currentPassword: await getGuestPassword(this.screen.rootStore.userStore.existingCurrentUser.email),
    };
    await this.screen.eventBus.request(ActionType.USER__CHANGE_EMAIL_AND_PASSWORD, change, GOING_ON);
    // Follows the server's answer: a refusal throws above and leaves the local address as it was.
    await this.keep({ email: newEmail });
  }

  private async savePhoto(): Promise<void> {
    const { photoUpload } = this.model;
    if (!photoUpload) return;
    // The request calls the name fileName; the remaining properties, such as path and mime, are
    // passed on unchanged.
    const { name: fileName, ...file } = photoUpload;
    const { photoURL } = await this.screen.eventBus.request(
      ActionType.IMAGE__UPLOAD_AVATAR,
      { fileName, ...file },
      GOING_ON,
    );
    await this.keep({ photoURL });
    // Model and user now hold the same photoURL, so saveProfile does not send it again, and
    // hasChanges no longer sees an upload.
    runInAction(() => {
      this.model.photoURL = photoURL;
      this.model.photoUpload = undefined;
    });
  }

  private async saveProfile(): Promise<void> {
    // The same object is sent and then kept, so anything typed in between still differs from the
    // user and remains to be saved.
    const user = this.model.changedProfile;
    if (Object.keys(user).length === 0) return;
    await this.screen.eventBus.request(ActionType.USER__UPDATE_INFO, { user }, GOING_ON);
    await this.keep(user);
  }

  /** The server has it already. */
  private async keep(user: Partial<UserChange>): Promise<void> {
    // A late answer must not be written into the account of the next learner.
    if (!this.isSignedIn) throw new CodedError(ErrorCode.GENERAL__CANCELLED);
    await this.screen.eventBus.request(ActionType.USER__EDIT, { user, doNotMarkDirty: true }, GOING_ON);
  }

  /** Whoever can't save now must still be able to leave. */
  private showFailure(failure: Failure): void {
    if (this.hasLeft) {
      showSnackBar({ text: joinSentences(accountStrings.accountNotSaved, getFailureMessage(failure)) });
      return;
    }
    const { email, password, confirmPassword } = this.model;
    // Leads a refusal to the input that caused it; both codes about the address end at the email
    // field.
    const fields = {
      [ErrorCode.USER__INVALID_EMAIL]: email,
      [ErrorCode.USER__EMAIL_ALREADY_REGISTERED]: email,
      [ErrorCode.USER__WEAK_PASSWORD]: password,
      [ErrorCode.USER__CONFIRM_PASSWORD_MISMATCHED]: confirmPassword,
    };
    const shown = rejectField(failure, fields, this.model.requiredFields);
    // If rejectField returns nothing, the dialog gets the failure itself. The callback leaves the
    // screen without another attempt to save.
    this.dialogs.showNotSaved(shown ?? failure, () => this.screen.navigatorDelegate.dismissScreen());
  }
}
