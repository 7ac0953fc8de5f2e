/*
 * Draws a page in the phone's web view, where only web and "about:" addresses are on the list of
 * those to load. What the page sends goes through `receive` on its way to `onMessage`, and the
 * handle in `ref` steers the view from outside.
 */
import { type ComponentRef, useImperativeHandle, useRef } from "react";
import { WebView } from "react-native-webview";
import { confineToOrigin } from "./confineToOrigin";
import { createMessageInject } from "./createMessageInject";
import type { ShowsForeignPages, WebPageProps, WebPageView } from "./types";

export const WebPage = function WebPage(props: WebPageProps) {
  const { ref, source, scriptsEnabled, onMessage, onHistoryChange } = props;
  const { script, receive } = confineToOrigin(props);
  const view = useRef<ComponentRef<typeof WebView>>(null);
  // No dependencies are needed: each call reads `view.current` afresh, and does nothing while no
  // view is mounted.
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      goForward: () => view.current?.goForward(),
      reload: () => view.current?.reload(),
      send: (message) => view.current?.injectJavaScript(`${createMessageInject(message)} true;`),
    }),
    [],
  );
  return (
    <WebView
      ref={view}
      source={source}
      originWhitelist={["http://*", "https://*", "about:*"]}
      javaScriptEnabled={scriptsEnabled}
      injectedJavaScript={script}
      onMessage={onMessage && (({ nativeEvent }) => receive(nativeEvent.data, nativeEvent.url))}
      onLoad={props.onLoad}
      onError={props.onError}
      onLoadProgress={({ nativeEvent }) => props.onProgress?.(nativeEvent.progress)}
      onNavigationStateChange={({ canGoBack, canGoForward, loading, url, title }) => {
        onHistoryChange?.(canGoBack, canGoForward);
        // History is reported at every change, but the page only once loading is over.
        if (!loading) props.onNavigate?.({ url, title });
      }}
    />
  );
} satisfies WebPageView;

export const showsForeignPages: ShowsForeignPages = true;
