/*
 * Gathers the parts of the favourite-sites screen for defineScreen: a model with the isSort flag,
 * a delegate that acts on it, a top bar, and a view that merely passes model and delegate on. The
 * bar follows isSort through a reaction, so a toggle in the delegate reaches it without the
 * delegate knowing the bar.
 */
import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { webReaderStrings } from "../../webReaderStrings";
import { ManageFavoriteSiteDelegate } from "../ManageFavoriteSiteDelegate";
import { FavoriteSiteScreen } from "./FavoriteSiteScreen";
import { FavoriteSiteScreenDelegate } from "./FavoriteSiteScreenDelegate";
import { ObservableFavoriteSiteScreen } from "./ObservableFavoriteSiteScreen";

function createIconButton(testID: string, icon: "move" | "plus", label: string, onPress: () => void) {
  const button = new ObservableTopBarButton({ testID, icon, label, onPress });
  return button;
}

export const FavoriteSiteScreenContainer = defineScreen({
  name: ScreenName.FAVORITE_SITE_SCREEN,
  topBarID: "THEME_TOP_BAR",
  model: () => new ObservableFavoriteSiteScreen(),
  delegate: ({ eventBus, observableScreen, navigatorDelegate, dialogDelegate, rootStore }) =>
    new FavoriteSiteScreenDelegate(
      observableScreen,
      new ManageFavoriteSiteDelegate(eventBus, rootStore.setStore),
      dialogDelegate,
      navigatorDelegate,
    ),
  topBar: ({ observer, observableScreen, screenDelegate }) => {
    // Taking these off the delegate works because they are arrow-function fields, which keep their
    // this; ordinary methods would lose it when a button calls them.
    const { back, setToggleSort, navigateToCreateSiteScreen } = screenDelegate;
    // The array is kept outside the reaction, which puts the same button objects back after
    // sorting.
    const buttons = [
      createIconButton("SETTING_BTN", "move", webReaderStrings.arrange, setToggleSort),
      createIconButton("ADD_BTN", "plus", strings.addNewWebsite, navigateToCreateSiteScreen),
    ];
    const bar = new ObservableTitleTopBar({
      title: webReaderStrings.yourWebsites,
      left: createBackButton(back),
      right: buttons,
    });
    observer.reaction(
      () => observableScreen.isSort,
      (isSort) =>
        runInAction(() => {
          // Sorting leaves the right side empty, so the way out of it is the back button on the
          // left.
          bar.right = isSort ? null : buttons;
        }),
    );
    return bar;
  },
  // Gives true whether back ended the sorting or dismissed the screen.
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <FavoriteSiteScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
