import { action, observableRef } from "mobx";
import { ObservableStore } from "@/core/store/ObservableStore";
import { assertExists } from "@/core/utils/assertExists";
import { type LearnerSettings, ObservableUser, type UserRecord } from "./ObservableUser";

/** For those who read only these settings. */
export interface SettingsOf<Name extends keyof LearnerSettings> {
  readonly settings: Pick<LearnerSettings, Name>;
}

/** Has chosen nothing. */
const nobody: LearnerSettings = new ObservableUser({ userId: "", email: "", username: "" });

export class ObservableUserStore extends ObservableStore {
  @observableRef accessor currentUser: ObservableUser | undefined;

  /** The learner's settings. While nobody is signed in they are the defaults, as open screens still draw them. */
  get settings(): LearnerSettings {
    return this.currentUser ?? nobody;
  }

  /** For code that runs only while somebody is signed in. */
  get existingCurrentUser(): ObservableUser {
    return assertExists(this.currentUser, "Nobody is signed in");
  }

  /** Keeps the object of a user who stays the same, so that views hear only of what changed. */
  @action setUser(user: UserRecord | null | undefined): void {
    if (user && this.currentUser?.userId === user.userId) this.currentUser.update(user);
    else this.currentUser = user ? new ObservableUser(user) : undefined;
  }

  override reset(other: ObservableUserStore): void {
    this.currentUser = other.currentUser;
  }
}
