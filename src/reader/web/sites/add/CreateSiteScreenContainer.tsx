/*
 * Wires up the screen for adding a website: it builds the model, gives it to the delegate together
 * with the set store and the navigator, and hands both to the view. The suggestions start to load
 * when the screen is mounted.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CreateSiteScreen } from "./CreateSiteScreen";
import { CreateSiteScreenDelegate } from "./CreateSiteScreenDelegate";
import { ObservableCreateSiteScreen } from "./ObservableCreateSiteScreen";

export const CreateSiteScreenContainer = defineScreen({
  name: ScreenName.CREATE_SITE_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // A function rather than a shared object, so each call gives a model with an empty search field
  // and no preview.
  model: () => new ObservableCreateSiteScreen(),
  delegate: ({ observableScreen, navigatorDelegate, rootStore }) =>
    new CreateSiteScreenDelegate(observableScreen, rootStore.setStore, navigatorDelegate),
  topBar: ({ navigatorDelegate }) => {
    // Shared by both buttons of the bar, so Done closes the screen just as Back does and stores
    // nothing.
    const close = () => navigatorDelegate.dismissScreen();
    return new ObservableTitleTopBar({
      title: strings.addNewWebsite,
      left: createBackButton(close),
      right: new ObservableTopBarButton({ testID: "ADD_BTN", text: strings.Done, onPress: close }),
    });
  },
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  view: ({ observableScreen, screenDelegate }) => (
    <CreateSiteScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
