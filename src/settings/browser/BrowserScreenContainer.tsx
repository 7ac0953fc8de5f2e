import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { InnerFormScreenStyle } from "@/ui-framework/forms/FormScreenStyle";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { BrowserScreen } from "./BrowserScreen";
import { BrowserScreenDelegate } from "./BrowserScreenDelegate";
import { ObservableBrowserScreen } from "./ObservableBrowserScreen";

export const BrowserScreenContainer = defineScreen({
  name: ScreenName.BROWSER_SCREEN,
  styles: createScreenStyles(InnerFormScreenStyle, ScreenName.BROWSER_SCREEN, {
    testID: "BROWSER_TOP_BAR",
  }),
  model: ({ componentId, passedProps: { link = "", html = "" } }) =>
    new ObservableBrowserScreen(componentId, link, html),
  delegate: ({ observableScreen, passedProps }) =>
    new BrowserScreenDelegate(observableScreen, passedProps.onWebMessage),
  topBar: ({ passedProps, observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const back = createBackButton(screenDelegate.backBrowser);
    back.inVisible = true;
    observer.reaction(
      () => observableScreen.canGoBack,
      (canGoBack) =>
        runInAction(() => {
          back.inVisible = !canGoBack;
        }),
    );
    const close = new ObservableTopBarButton(
      "CLOSE_BTN",
      null,
      null,
      () => navigatorDelegate.dismissScreen(),
      {
        light: "x",
        dark: "x",
      },
    );
    close.label = strings.Close;
    return new ObservableTitleTopBar(passedProps.screenTitle, back, close);
  },
  onBack: ({ screenDelegate }) => screenDelegate.backBrowser(),
  onUnmount: ({ passedProps }) => passedProps.onClose?.(),
  view: ({ passedProps, observableScreen, screenDelegate }) => (
    <BrowserScreen page={passedProps} observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
