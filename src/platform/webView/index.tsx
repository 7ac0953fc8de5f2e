import { type ComponentRef, useImperativeHandle, useRef } from "react";
import { WebView } from "react-native-webview";
import type { ShowsForeignPages, WebPageProps, WebPageView } from "./types";

export const WebPage = function WebPage(props: WebPageProps) {
  const { ref, source, scriptsEnabled, injectedScript, onMessage, onHistoryChange } = props;
  const view = useRef<ComponentRef<typeof WebView>>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), []);
  return (
    <WebView
      ref={view}
      source={source}
      originWhitelist={["http://*", "https://*", "about:*"]}
      javaScriptEnabled={scriptsEnabled}
      injectedJavaScript={injectedScript}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onLoad={props.onLoad}
      onError={props.onError}
      onNavigationStateChange={({ canGoBack }) => onHistoryChange(canGoBack)}
    />
  );
} satisfies WebPageView;

export const showsForeignPages: ShowsForeignPages = true;
