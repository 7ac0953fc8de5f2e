import { ScreenName } from "@/core/enums/ScreenName";
import { splashScreen } from "@/platform/splash-screen";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SingleScreenStyle } from "@/ui-framework/styles/SingleScreenStyle";
import { SetListDelegate } from "../SetListDelegate";
import { ObservablePreloadScreen } from "./ObservablePreloadScreen";
import { PreloadScreen } from "./PreloadScreen";
import { PreloadScreenDelegate } from "./PreloadScreenDelegate";
import { PreloadScreenIds } from "./PreloadScreenIds";
import { startFiles } from "./startFiles";
import { TrackingPermissionDelegate } from "./TrackingPermissionDelegate";

export const PreloadScreenContainer = defineScreen({
  name: ScreenName.PRELOAD_SCREEN,
  styles: createScreenStyles(SingleScreenStyle, ScreenName.PRELOAD_SCREEN, { visible: false }),
  model: ({ componentId }) => new ObservablePreloadScreen(componentId),
  delegate: ({ eventBus, observableScreen, props, screenFactory, navigatorDelegate }) =>
    new PreloadScreenDelegate(
      eventBus,
      observableScreen,
      new SetListDelegate(eventBus, props.rootStore),
      screenFactory.createRootScreenDelegate(),
      navigatorDelegate,
    ),
  onMount: ({ props, screenDelegate, screenFactory }) => {
    const dialogDelegate = screenFactory.createDialogDelegate(SingleScreenStyle.LIGHT_BOX_SCREEN_STYLES);
    void new TrackingPermissionDelegate(dialogDelegate).showConfirmTracking();
    screenDelegate.autoUpdateMessage();
    screenDelegate.preload();
    void startFiles.fetchForFirstScreen(props.rootStore.historyLoginStore);
  },
  onUnmount: () => {
    splashScreen.hide();
    void startFiles.fetchRest();
  },
  view: ({ observableScreen, screenDelegate }) => (
    <Screen testID={PreloadScreenIds.SCREEN} observableScreen={observableScreen}>
      <PreloadScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
    </Screen>
  ),
});
