/*
 * Wires up the screen for editing a site: it builds the model from the passed site, collects the
 * helpers that the delegate works with, and hands model and delegate to the view. The helpers
 * cover the saved list, dialogs, menus, pictures and navigation.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { CategoryScreenFactory } from "@/wordbook/categories/CategoryScreenFactory";
import { TermPictureDelegate } from "@/wordbook/terms/pictures/TermPictureDelegate";
import { ManageFavoriteSiteDelegate } from "../ManageFavoriteSiteDelegate";
import type { EditSiteParams } from "./EditSiteParams";
import { EditSiteScreen } from "./EditSiteScreen";
import { EditSiteScreenDelegate } from "./EditSiteScreenDelegate";
import { ObservableEditSiteScreen } from "./ObservableEditSiteScreen";

export const EditSiteScreenContainer = defineScreen({
  name: ScreenName.EDIT_SITE_SCREEN,
  topBarID: "THEME_TOP_BAR",
  factory: CategoryScreenFactory<EditSiteParams>,
  // The model starts from the passed site and is told whether that site is in the list already.
  model: ({ passedProps }) => new ObservableEditSiteScreen(passedProps.site, passedProps.isUpdate),
  delegate: ({
    eventBus,
    passedProps,
    screenFactory,
    observableScreen,
    navigatorDelegate,
    dialogDelegate,
    rootStore,
  }) => {
    // Created once and given to both the edit delegate and the picture delegate, so they work with
    // the same menu.
    const actionMenuDelegate = screenFactory.createActionMenuDelegate();
    return new EditSiteScreenDelegate(observableScreen, {
      manageFavoriteSiteDelegate: new ManageFavoriteSiteDelegate(eventBus, rootStore.setStore),
      dialogDelegate,
      actionMenuDelegate,
      pictureDelegate: new TermPictureDelegate(
        eventBus,
        rootStore.userStore,
        actionMenuDelegate,
        new RequestDialogs(dialogDelegate),
        navigatorDelegate,
      ),
      navigatorDelegate,
      onSaved: passedProps.onSaved,
    });
  },
  // Taken from the passed props, so typing a new title does not change the bar; a missing title
  // leaves it empty.
  title: ({ passedProps }) => passedProps.site.title ?? "",
  view: ({ observableScreen, screenDelegate }) => (
    <EditSiteScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
