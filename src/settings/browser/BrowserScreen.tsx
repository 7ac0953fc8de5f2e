/*
 * Shows a link or a given piece of HTML in a web page, under a bar with back and close buttons.
 * The page's events go to the delegate, which writes them into the observable screen; from there
 * the view picks page, cover or failure, and the bar shows or hides its back button. Going back
 * follows the page's own history.
 */
import { runInAction } from "mobx";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { WebPage } from "@/platform/web-view";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { StateView } from "@/ui-framework/controls/StateView";
import { offerLink } from "@/ui-framework/links/offerLink";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { BrowserScreenDelegate, ObservableBrowserScreen } from "./BrowserScreenDelegate";

const WEB = /^https?:\/\//i;

export const BrowserScreenContainer = defineScreen({
  name: ScreenName.BROWSER_SCREEN,
  topBarID: "BROWSER_TOP_BAR",
  model: ({ passedProps: { link = "", html = "" } }) => new ObservableBrowserScreen(link, html),
  delegate: (screen) => new BrowserScreenDelegate(screen),
  topBar: ({ passedProps, observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const back = createBackButton(screenDelegate.backBrowser);
    // Hidden at first to match canGoBack, which starts as false; the reaction below follows its
    // later changes.
    back.inVisible = true;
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
      // Closes the screen however deep the page's history is.
      onPress: () => navigatorDelegate.dismissScreen(),
    });
    return new ObservableTitleTopBar({ title: passedProps.screenTitle, left: back, right: close });
  },
  // Hands on the delegate's answer: true after a step back in the page, false when there was none
  // to take.
  onBack: ({ screenDelegate }) => screenDelegate.backBrowser(),
  onUnmount: ({ passedProps }) => passedProps.onClose?.(),
  view: ({ passedProps: page, observableScreen, screenDelegate }) => {
    const palette = usePalette();
    const { link, html, state } = observableScreen;
    // Given HTML wins over the link, which is then not checked at all.
    const cannotShow = state === "failed" || (!html && !WEB.test(link));
    const ground = { backgroundColor: palette.page };
    return (
      <Screen testID="BROWSER_SCREEN" observableScreen={observableScreen} style={ground}>
        {cannotShow ? (
          <StateView
            kind="error"
            isLocal={state !== "failed"}
            onAction={() => screenDelegate.setState("loading")}
          />
        ) : (
          <WebPage
            ref={screenDelegate.browserRef}
            source={html ? { html } : { uri: link }}
            title={page.screenTitle}
            scriptsEnabled={page.scriptsEnabled ?? !html}
            injectedScript={page.injectedScript}
            trustedOrigin={html || !URL.canParse(link) ? "" : new URL(link).origin}
            onMessage={screenDelegate.onMessage}
            onOtherApp={offerLink}
            onLoad={() => screenDelegate.setState("shown")}
            onError={() => screenDelegate.setState("failed")}
            onHistoryChange={screenDelegate.onNavigationStateChange}
          />
        )}
        {state === "loading" && !cannotShow ? (
          <View style={[StyleSheet.absoluteFill, ground]}>
            <LoadingView />
          </View>
        ) : null}
      </Screen>
    );
  },
});
