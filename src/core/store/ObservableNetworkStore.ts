import { observable } from "mobx";
import { ObservableStore } from "./ObservableStore";

export class ObservableNetworkStore extends ObservableStore {
  /** Undefined until the first check has answered. */
  @observable accessor isConnected: boolean | undefined;
  /** Two capital letters; empty until the country is known. */
  @observable accessor countryCode = "";
  /** The language most spoken in that country; empty until the country is known. */
  @observable accessor langNativeCode = "";

  /** The device stays where it is, whoever is signed in, and asks for its country only once. */
  override reset(): void {}
}
