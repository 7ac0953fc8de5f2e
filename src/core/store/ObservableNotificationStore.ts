import { observable } from "mobx";
import { ObservableStore } from "./ObservableStore";

export class ObservableNotificationStore extends ObservableStore {
  /** Undefined until the system has been asked. */
  @observable accessor hasPermission: boolean | undefined;

  override reset(other: ObservableNotificationStore): void {
    this.hasPermission = other.hasPermission;
  }
}
