import { type ComponentRef, useImperativeHandle, useRef } from "react";
import { StyleSheet } from "react-native";
import { WebView } from "react-native-webview";
import { links } from "../links";
import { guardNavigation } from "../web-view/guardNavigation";
import { readMessage } from "./readMessage";
import type { HostFrameView } from "./types";

/** Hosts talk to the page around their player, so there must be one. It hands every message on. */
const createPage = (uri: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { margin: 0; width: 100%; height: 100%; border: 0; background: #0e1226 }</style>
<iframe src="${uri.replaceAll("&", "&amp;").replaceAll('"', "&quot;")}" allow="autoplay; encrypted-media"></iframe>
<script>
  const frame = document.querySelector("iframe");
  const tell = (data) => ReactNativeWebView.postMessage(typeof data === "string" ? data : JSON.stringify(data));
  const listen = ({ source, data }) =>
    source === frame.contentWindow ? tell(data) : frame.contentWindow.postMessage(data, new URL(frame.src).origin);
  addEventListener("message", listen);
  document.addEventListener("message", listen);
  frame.addEventListener("load", () => tell({ isLoaded: true }));
</script>`;

/** A link of the player, such as its logo, leads to the browser. A player needs no other app. */
const guard = guardNavigation({ onNewWindow: (address) => void links.open(address).catch(() => {}) });

export const HostFrame = function HostFrame({ ref, uri, onLoad, onError, onMessage }) {
  const view = useRef<ComponentRef<typeof WebView>>(null);
  useImperativeHandle(
    ref,
    () => ({ send: (message) => view.current?.postMessage(JSON.stringify(message)) }),
    [],
  );
  return (
    <WebView
      ref={view}
      // Hosts play only for pages that have an address.
      source={{ html: createPage(uri), baseUrl: "https://tovi.app" }}
      {...guard}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
      style={styles.fill}
      onError={onError}
      onMessage={({ nativeEvent }) => {
        const message = readMessage(nativeEvent.data);
        if (message && "isLoaded" in message) onLoad();
        else if (message) onMessage(message);
      }}
    />
  );
} satisfies HostFrameView;

const styles = StyleSheet.create({ fill: StyleSheet.absoluteFill });
