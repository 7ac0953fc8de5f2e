import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableFavoriteSiteScreen extends ObservableScreen {
  /** The learner is changing the order. */
  @observable accessor isSort = false;

  constructor(componentId: string) {
    super(componentId, ScreenName.FAVORITE_SITE_SCREEN);
  }
}
