import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableAdScreen extends ObservableScreen {
  /** Nobody is held here for longer than an ad takes to come. */
  @observable accessor closable = false;
}
