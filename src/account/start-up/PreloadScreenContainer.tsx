/*
 * Defines the screen that starts the app and builds its delegate from the event bus, the model,
 * the navigator and two helpers on the root store. Mounting begins the start and the fetch of
 * files for the first screen. Unmounting hides the splash screen and fetches the rest.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { splashScreen } from "@/platform/splash-screen";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { SetListDelegate } from "../SetListDelegate";
import { ObservablePreloadScreen } from "./ObservablePreloadScreen";
import { PreloadScreen } from "./PreloadScreen";
import { PreloadScreenDelegate } from "./PreloadScreenDelegate";
import { startFiles } from "./startFiles";
import { TrackingPermissionDelegate } from "./TrackingPermissionDelegate";

export const PreloadScreenContainer = defineScreen({
  name: ScreenName.PRELOAD_SCREEN,
  kind: "page",
  model: () => new ObservablePreloadScreen(),
  delegate: ({ eventBus, observableScreen, navigatorDelegate, rootStore }) =>
    new PreloadScreenDelegate(
      eventBus,
      observableScreen,
      new SetListDelegate(eventBus, rootStore),
      new RootScreenDelegate(rootStore.themeStore),
      navigatorDelegate,
    ),
  // The progress listener goes first, because `preload` publishes the request whose steps it
  // shows. The calls marked `void` run alongside and are not waited for.
  onMount: ({ screenDelegate, dialogDelegate, rootStore }) => {
    void new TrackingPermissionDelegate(dialogDelegate).showConfirmTracking();
    screenDelegate.autoUpdateMessage();
    screenDelegate.preload();
    void startFiles.fetchForFirstScreen(rootStore.historyLoginStore);
  },
  // Leaving this screen means the next one takes over, so nothing may cover it any longer.
  onUnmount: () => {
    splashScreen.hide();
    void startFiles.fetchRest();
  },
  view: ({ observableScreen, screenDelegate }) => (
    <Screen testID="PRELOAD_SCREEN" observableScreen={observableScreen}>
      <PreloadScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
    </Screen>
  ),
});
