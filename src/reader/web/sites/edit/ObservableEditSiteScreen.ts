/*
 * Keeps the opened site beside a draft that begins as the very same object, so an edit has to
 * replace previewSite, not change its fields.
 */
import { observable, observableRef } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { FavoriteSite } from "../FavoriteSite";

export class ObservableEditSiteScreen extends ObservableScreen {
  /** As the learner has changed it. */
  @observableRef accessor previewSite: FavoriteSite;
  @observable accessor isWrongAddress = false;

  constructor(
    readonly site: FavoriteSite,
    readonly isUpdate: boolean,
  ) {
    super();
    this.previewSite = site;
  }
}
