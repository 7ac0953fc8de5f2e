/*
 * Carries out what the favourite-sites screen asks for: it flips the sorting flag, passes list
 * changes to ManageFavoriteSiteDelegate and pushes other screens. The flag lives in the observable
 * model and not here, so that the bar and the view can follow it. The handlers are arrow-function
 * fields, which lets them be handed over as plain callbacks without losing this.
 */
import { observable, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { FavoriteSite } from "../getFavoriteSites";
import { ManageFavoriteSiteDelegate } from "../ManageFavoriteSiteDelegate";

export class ObservableFavoriteSiteScreen extends ObservableScreen {
  /** The learner is changing the order. */
  @observable accessor isSort = false;
}

export class FavoriteSiteScreenDelegate {
  private readonly manageFavoriteSiteDelegate: ManageFavoriteSiteDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableFavoriteSiteScreen>) {
    this.manageFavoriteSiteDelegate = new ManageFavoriteSiteDelegate(screen);
  }

  /** Follows every change, also to another language. */
  get sites(): readonly FavoriteSite[] {
    return this.manageFavoriteSiteDelegate.getSavedFavoriteSiteList();
  }

  readonly setToggleSort = (): void =>
    runInAction(() => {
      const { observableScreen } = this.screen;
      observableScreen.isSort = !observableScreen.isSort;
    });

  /**
   * Saves the whole list in its new order, not a single move. A failed save is caught here and
   * shown in a dialog, so the caller gets no rejection from it.
   */
  readonly setSortData = (sites: readonly FavoriteSite[]): Promise<void> =>
    this.manageFavoriteSiteDelegate
      .saveAddAll(sites)
      .catch((caught) => this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught)));

  /** Ends the sorting first. */
  readonly back = (): void => {
    // Two calls are needed to leave during sorting: the first turns isSort to false and keeps the
    // screen, the second dismisses it.
    if (this.screen.observableScreen.isSort) this.setToggleSort();
    else this.screen.navigatorDelegate.dismissScreen();
  };

  readonly goToEdit = (site: FavoriteSite): void =>
    this.screen.navigatorDelegate.push(ScreenName.EDIT_SITE_SCREEN, { site, isUpdate: true });

  readonly navigateToWebSearch = (site: FavoriteSite): void =>
    this.screen.navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, { site });

  readonly navigateToCreateSiteScreen = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.CREATE_SITE_SCREEN);
}
