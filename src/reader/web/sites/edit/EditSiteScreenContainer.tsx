import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { BankScreenFactory } from "@/wordbook/bank/BankScreenFactory";
import { TermPictureDelegate } from "@/wordbook/terms/pictures/TermPictureDelegate";
import { ManageFavoriteSiteDelegate } from "../ManageFavoriteSiteDelegate";
import type { EditSiteParams } from "./EditSiteParams";
import { EditSiteScreen } from "./EditSiteScreen";
import { EditSiteScreenDelegate } from "./EditSiteScreenDelegate";
import { ObservableEditSiteScreen } from "./ObservableEditSiteScreen";

export const EditSiteScreenContainer = defineScreen({
  name: ScreenName.EDIT_SITE_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.EDIT_SITE_SCREEN, { testID: "THEME_TOP_BAR" }),
  factory: BankScreenFactory<EditSiteParams>,
  model: ({ componentId, passedProps }) =>
    new ObservableEditSiteScreen(componentId, passedProps.site, passedProps.isUpdate),
  delegate: ({ eventBus, props, passedProps, screenFactory, observableScreen, navigatorDelegate }) => {
    const { rootStore } = props;
    const dialogDelegate = screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES);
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
  title: ({ passedProps }) => passedProps.site.title ?? "",
  view: ({ observableScreen, screenDelegate }) => (
    <EditSiteScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
