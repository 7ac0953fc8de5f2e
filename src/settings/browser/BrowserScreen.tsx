import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { WebPage } from "@/platform/web-view";
import type { BrowserPage } from "@/state/browser/BrowserPage";
import { Screen } from "@/ui-framework/containers/Screen";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { StateView } from "@/ui-framework/controls/StateView";
import { offerLink } from "@/ui-framework/links/offerLink";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { BrowserScreenDelegate } from "./BrowserScreenDelegate";
import type { ObservableBrowserScreen } from "./ObservableBrowserScreen";

interface Props {
  page: BrowserPage;
  observableScreen: ObservableBrowserScreen;
  screenDelegate: BrowserScreenDelegate;
}

const WEB = /^https?:\/\//i;

export const BrowserScreen = observer(function BrowserScreen(props: Props) {
  const { page, observableScreen, screenDelegate } = props;
  const palette = usePalette();
  const { link, html, state } = observableScreen;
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
});
