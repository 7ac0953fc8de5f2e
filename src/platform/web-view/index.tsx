/*
 * Draws a page in the phone's web view and ties it to the app in both directions. Messages from
 * the page pass the origin check before `onMessage` hears them, and addresses pass the navigation
 * guard before they load. Commands go the other way, through the handle in `ref`.
 */
import { type ComponentRef, useImperativeHandle, useRef } from "react";
import { WebView } from "react-native-webview";
import { links } from "../links";
import { confineToOrigin } from "./confineToOrigin";
import { createMessageInject } from "./createMessageInject";
import { guardNavigation } from "./guardNavigation";
import type { ShowsForeignPages, WebPageProps, WebPageView } from "./types";

export const WebPage = function WebPage(props: WebPageProps) {
  const { ref, source, scriptsEnabled, onMessage, onHistoryChange } = props;
  const { script, receive } = confineToOrigin(props);
  const view = useRef<ComponentRef<typeof WebView>>(null);
  // The handle is made once, yet looks up the view at each call, so a call without a mounted view
  // does nothing.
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
  // There is only this one window, and only a script can lead it elsewhere.
  const onNewWindow = (address: string) => {
    // Quoted as JSON, the address stays one string inside the script, whatever characters it
    // holds.
    if (scriptsEnabled) view.current?.injectJavaScript(`location.assign(${JSON.stringify(address)}); true;`);
    else links.open(address).catch(() => {});
  };
  return (
    <WebView
      ref={view}
      source={source}
      {...guardNavigation({ onNewWindow, onOtherApp: props.onOtherApp })}
      javaScriptEnabled={scriptsEnabled}
      injectedJavaScript={script}
      onMessage={onMessage && (({ nativeEvent }) => receive(nativeEvent.data, nativeEvent.url))}
      onLoadStart={props.onLoadStart}
      onLoad={props.onLoad}
      onError={props.onError}
      onLoadProgress={({ nativeEvent }) => props.onProgress?.(nativeEvent.progress)}
      onNavigationStateChange={({ canGoBack, canGoForward, loading, url, title }) => {
        onHistoryChange?.(canGoBack, canGoForward);
        // Changes are also reported while a page loads; its address and title are passed on only
        // when it no longer does.
        if (!loading) props.onNavigate?.({ url, title });
      }}
    />
  );
} satisfies WebPageView;

export const showsForeignPages: ShowsForeignPages = true;
