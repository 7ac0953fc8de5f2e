import { observable, observableRef } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { FavoriteSite } from "../FavoriteSite";

export class ObservableCreateSiteScreen extends ObservableScreen {
  @observable accessor searchInput = "";
  @observableRef accessor suggestSites: readonly FavoriteSite[] = [];
  /** The site whose address was typed. */
  @observableRef accessor previewSite: FavoriteSite | null = null;
  /** False once something was entered that is no address. */
  @observable accessor isMatchUrl = true;
}
