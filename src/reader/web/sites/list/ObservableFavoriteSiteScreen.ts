import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableFavoriteSiteScreen extends ObservableScreen {
  /** The learner is changing the order. */
  @observable accessor isSort = false;
}
