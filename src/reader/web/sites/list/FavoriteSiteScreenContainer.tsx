import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { webReaderStrings } from "../../webReaderStrings";
import { ManageFavoriteSiteDelegate } from "../ManageFavoriteSiteDelegate";
import { FavoriteSiteScreen } from "./FavoriteSiteScreen";
import { FavoriteSiteScreenDelegate } from "./FavoriteSiteScreenDelegate";
import { ObservableFavoriteSiteScreen } from "./ObservableFavoriteSiteScreen";

function createIconButton(testID: string, icon: "move" | "plus", label: string, onPress: () => void) {
  const button = new ObservableTopBarButton(testID, null, null, onPress, { light: icon, dark: icon });
  button.label = label;
  return button;
}

export const FavoriteSiteScreenContainer = defineScreen({
  name: ScreenName.FAVORITE_SITE_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.FAVORITE_SITE_SCREEN, {
    testID: "THEME_TOP_BAR",
  }),
  model: ({ componentId }) => new ObservableFavoriteSiteScreen(componentId),
  delegate: ({ eventBus, props, screenFactory, observableScreen, navigatorDelegate }) =>
    new FavoriteSiteScreenDelegate(
      observableScreen,
      new ManageFavoriteSiteDelegate(eventBus, props.rootStore.setStore),
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
    ),
  topBar: ({ observer, observableScreen, screenDelegate }) => {
    const { back, setToogleSort, navigateToCreateSiteScreen } = screenDelegate;
    const buttons = [
      createIconButton("SETTING_BTN", "move", webReaderStrings.arrange, setToogleSort),
      createIconButton("ADD_BTN", "plus", strings.addNewWebsite, navigateToCreateSiteScreen),
    ];
    const bar = new ObservableTitleTopBar(webReaderStrings.yourWebsites, createBackButton(back), buttons);
    observer.reaction(
      () => observableScreen.isSort,
      (isSort) =>
        runInAction(() => {
          bar.rightButton = isSort ? null : buttons;
        }),
    );
    return bar;
  },
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <FavoriteSiteScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
