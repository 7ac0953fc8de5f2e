import { computed, observable, observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { PickedPhoto } from "@/platform/photos";
import type { ObservableUser } from "@/state/user/ObservableUser";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { FormField } from "../forms/FormField";
import { isGuestEmail } from "../guestPasswords";

/** The learner's account as they edit it. */
export class ObservableSetUpAccountScreen extends ObservableScreen {
  /** Of a guest, who has none of their own yet. */
  readonly email = new FormField();
  readonly password = new FormField();
  readonly confirmPassword = new FormField();
  private readonly credentials = [this.email, this.password, this.confirmPassword];
  readonly displayName: FormField;
  readonly userName: FormField;
  /** Empty without a photo, or when it is to be removed. */
  @observable accessor photoURL: string;
  @observableRef accessor photoUpload: PickedPhoto | undefined;

  constructor(
    private readonly user: ObservableUser,
    componentId: string,
  ) {
    super(componentId, ScreenName.SET_UP_ACCOUNT_SCREEN);
    this.displayName = new FormField(this.savedNames.displayName);
    this.userName = new FormField(this.savedNames.username);
    this.photoURL = user.photoURL;
  }

  @computed get isGuest(): boolean {
    return isGuestEmail(this.user.email);
  }

  /** Servers name a guest after the address that the app made up, which tells a learner nothing. */
  private get savedNames() {
    const { email, displayName, username } = this.user;
    const getName = (name: string) => (this.isGuest && email.startsWith(name) ? "guest" : name);
    return { displayName: getName(displayName), username: getName(username) };
  }

  /** What identifies the account has been filled in, at least in part. */
  @computed get hasCredentials(): boolean {
    return this.isGuest && this.credentials.some((field) => field.get());
  }

  get requiredFields(): readonly FormField[] {
    return this.hasCredentials ? [this.userName, ...this.credentials] : [this.userName];
  }

  /** The fields of the profile that differ from what is saved. */
  @computed get changedProfile() {
    const { user, photoURL, savedNames } = this;
    const [displayName, username] = [this.displayName.get().trim(), this.userName.get().trim()];
    return {
      ...(displayName !== savedNames.displayName && { displayName }),
      ...(username !== savedNames.username && { username }),
      ...(photoURL !== user.photoURL && { photoURL }),
    };
  }

  get hasChanges(): boolean {
    const { hasCredentials, photoUpload, changedProfile } = this;
    return hasCredentials || photoUpload !== undefined || Object.keys(changedProfile).length > 0;
  }
}
