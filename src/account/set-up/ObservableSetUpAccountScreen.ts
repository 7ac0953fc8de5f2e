import { computed, observable, observableRef } from "mobx";
import type { PickedPhoto } from "@/platform/photos";
import type { ObservableUser } from "@/state/user/ObservableUser";
import { FormField } from "@/ui-framework/forms/FormField";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { accountStrings } from "../accountStrings";
import { isGuestEmail } from "../guestPasswords";

/** The learner's account as they edit it. */
export class ObservableSetUpAccountScreen extends ObservableScreen {
  /** A guest types one; everybody else changes theirs under "Security". */
  readonly email = new FormField("", () => accountStrings.emailMissing);
  readonly password = new FormField("", () => accountStrings.newPasswordMissing);
  readonly confirmPassword = new FormField("", () => accountStrings.repeatMissing);
  private readonly credentials = [this.email, this.password, this.confirmPassword];
  readonly displayName: FormField;
  readonly userName: FormField;
  /** Empty without a photo, or when it is to be removed. */
  @observable accessor photoURL: string;
  @observableRef accessor photoUpload: PickedPhoto | undefined;

  constructor(
    private readonly user: ObservableUser
  ) {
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
    return this.isGuest && this.credentials.some((field) => field.get());
  }

  get requiredFields(): readonly FormField[] {
    // A user name can be changed, but not given up. Guests have none yet.
    return [...(this.user.username ? [this.userName] : []), ...(this.hasCredentials ? this.credentials : [])];
  }

  /** The fields of the profile that differ from what is saved. */
  @computed get changedProfile() {
    const { user, photoURL } = this;
    const [displayName, username] = [this.displayName.get().trim(), this.userName.get().trim()];
    return {
      ...(displayName !== user.displayName && { displayName }),
      ...(username !== user.username && { username }),
      ...(photoURL !== user.photoURL && { photoURL }),
    };
  }

  get hasChanges(): boolean {
    const { hasCredentials, photoUpload, changedProfile } = this;
    return hasCredentials || photoUpload !== undefined || Object.keys(changedProfile).length > 0;
  }
}
