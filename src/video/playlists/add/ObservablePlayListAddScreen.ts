import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservablePlayListAddScreen extends ObservableScreen {
  /** Null while no playlist is being made. */
  @observable accessor namePlayList: string | null = null;
  /** The lists that are being changed. */
  readonly saving = observable.set<string>();
  @observable accessor hasFailed = false;
}
