/*
 * Registers the browser screen by joining its model, delegate, top bar and view. The bar does not
 * ask the page about its history: it follows the model's canGoBack, and its back button shares one
 * delegate method with the screen's own back handling.
 */
import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { BrowserScreen } from "./BrowserScreen";
import { BrowserScreenDelegate } from "./BrowserScreenDelegate";
import { ObservableBrowserScreen } from "./ObservableBrowserScreen";

export const BrowserScreenContainer = defineScreen({
  name: ScreenName.BROWSER_SCREEN,
  kind: "page",
  topBarID: "BROWSER_TOP_BAR",
  // A link or HTML that was not passed becomes an empty string, so the model's fields are always
  // strings.
  model: ({ passedProps: { link = "", html = "" } }) => new ObservableBrowserScreen(link, html),
  delegate: ({ observableScreen, passedProps }) =>
    new BrowserScreenDelegate(observableScreen, passedProps.onWebMessage),
  topBar: ({ passedProps, observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const back = createBackButton(screenDelegate.backBrowser);
    back.inVisible = true;
    // The button is a model of its own, so a change of canGoBack has to be copied into it; hiding
    // is the reverse of being able to go back.
    observer.reaction(
      () => observableScreen.canGoBack,
      (canGoBack) =>
        runInAction(() => {
          back.inVisible = !canGoBack;
        }),
    );
    const close = new ObservableTopBarButton({
      testID: "CLOSE_BTN",
      icon: "x",
      label: strings.Close,
      onPress: () => navigatorDelegate.dismissScreen(),
    });
    return new ObservableTitleTopBar({ title: passedProps.screenTitle, left: back, right: close });
  },
  // The result tells whether the page had a step to take back.
  onBack: ({ screenDelegate }) => screenDelegate.backBrowser(),
  // The callback is optional, and runs on unmount, whichever way the screen was closed.
  onUnmount: ({ passedProps }) => passedProps.onClose?.(),
  view: ({ passedProps, observableScreen, screenDelegate }) => (
    <BrowserScreen page={passedProps} observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
