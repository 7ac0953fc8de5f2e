import { action, observableRef } from "mobx";
import { ObservableStore } from "@/core/store/ObservableStore";
import { assertExists } from "@/core/utils/assertExists";
import { ObservableUser, type UserRecord } from "./ObservableUser";

export class ObservableUserStore extends ObservableStore {
  @observableRef accessor currentUser: ObservableUser | undefined;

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
