import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { FavoriteSite } from "../FavoriteSite";
import type { ManageFavoriteSiteDelegate } from "../ManageFavoriteSiteDelegate";

export class ObservableFavoriteSiteScreen extends ObservableScreen {
  /** The learner is changing the order. */
  @observable accessor isSort = false;
}

export class FavoriteSiteScreenDelegate {
  constructor(
    private readonly model: ObservableFavoriteSiteScreen,
    private readonly manageFavoriteSiteDelegate: ManageFavoriteSiteDelegate,
    private readonly dialogDelegate: Pick<DialogDelegate, "showSaveFailedDialog">,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Follows every change, also to another language. */
  get sites(): readonly FavoriteSite[] {
    return this.manageFavoriteSiteDelegate.getSavedFavoriteSiteList();
  }

  readonly setToggleSort = (): void =>
    runInAction(() => {
      this.model.isSort = !this.model.isSort;
    });

  readonly setSortData = (sites: readonly FavoriteSite[]): void =>
    this.manageFavoriteSiteDelegate.saveAddAll(sites, {
      onSaveFailed: (failure) => this.dialogDelegate.showSaveFailedDialog(failure),
    });

  /** Ends the sorting first. */
  readonly back = (): void => {
    if (this.model.isSort) this.setToggleSort();
    else this.navigatorDelegate.dismissScreen();
  };

  readonly goToEdit = (site: FavoriteSite): void =>
    this.navigatorDelegate.push(ScreenName.EDIT_SITE_SCREEN, { site, isUpdate: true });

  readonly navigateToWebSearch = (site: FavoriteSite): void =>
    this.navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, { site });

  readonly navigateToCreateSiteScreen = (): void =>
    this.navigatorDelegate.push(ScreenName.CREATE_SITE_SCREEN);
}
