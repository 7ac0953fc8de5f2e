import { observable, observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { FavoriteSite } from "../FavoriteSite";

export class ObservableEditSiteScreen extends ObservableScreen {
  /** As the learner has changed it. */
  @observableRef accessor previewSite: FavoriteSite;
  @observable accessor isWrongAddress = false;

  constructor(
    componentId: string,
    readonly site: FavoriteSite,
    readonly isUpdate: boolean,
  ) {
    super(componentId, ScreenName.EDIT_SITE_SCREEN);
    this.previewSite = site;
  }
}
