import { observable } from "mobx";
import { ObservableStore } from "./ObservableStore";

export class ObservablePopupStore extends ObservableStore {
  /** The notice of a newer version has been shown in this run; a forced one is shown again. */
  @observable accessor showPopupUpdated = false;

  override reset(): void {}
}
