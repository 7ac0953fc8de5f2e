import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CreateSiteScreen } from "./CreateSiteScreen";
import { CreateSiteScreenDelegate } from "./CreateSiteScreenDelegate";
import { ObservableCreateSiteScreen } from "./ObservableCreateSiteScreen";

export const CreateSiteScreenContainer = defineScreen({
  name: ScreenName.CREATE_SITE_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.CREATE_SITE_SCREEN, {
    testID: "THEME_TOP_BAR",
  }),
  model: ({ componentId }) => new ObservableCreateSiteScreen(componentId),
  delegate: ({ props, observableScreen, navigatorDelegate }) =>
    new CreateSiteScreenDelegate(observableScreen, props.rootStore.setStore, navigatorDelegate),
  topBar: ({ navigatorDelegate }) => {
    const close = () => navigatorDelegate.dismissScreen();
    return new ObservableTitleTopBar(
      strings.addNewWebsite,
      createBackButton(close),
      new ObservableTopBarButton("ADD_BTN", strings.Done, null, close),
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  view: ({ observableScreen, screenDelegate }) => (
    <CreateSiteScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
