import { useEffect, useImperativeHandle, useRef } from "react";
import type { ShowsForeignPages, WebPageProps, WebPageView } from "./types";

const SCRIPTS = "allow-scripts allow-forms allow-popups allow-popups-to-escape-sandbox";

/** A page of the app's own server that kept its origin could reach into the app. */
const isForeign = (address: string) => new URL(address, location.href).origin !== location.origin;

/** A frame keeps its history to itself, so there is never a way back to offer. */
export const WebPage = function WebPage(props: WebPageProps) {
  const { ref, source, title, scriptsEnabled, trustedOrigin, onMessage } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const loads = useRef(0);
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => {},
      goForward: () => {},
      reload: () => {},
      // A page without an origin can only be reached as any.
      send: (message) => frame.current?.contentWindow?.postMessage(message, "*"),
    }),
    [],
  );
  useEffect(() => {
    const listen = ({ source: sender, origin, data }: MessageEvent) => {
      // A page that was denied its origin is known only as the one that the frame began with.
      const isTrusted =
        trustedOrigin === undefined || (origin === "null" ? loads.current <= 1 : origin === trustedOrigin);
      if (sender === frame.current?.contentWindow && isTrusted && typeof data === "string") onMessage?.(data);
    };
    addEventListener("message", listen);
    return () => removeEventListener("message", listen);
  }, [onMessage, trustedOrigin]);
  const onLoad = () => {
    loads.current++;
    // A frame tells no failure: the browser's own error page counts as loaded.
    if ("uri" in source && !navigator.onLine) props.onError();
    else props.onLoad();
  };
  const rights = "uri" in source && isForeign(source.uri) ? `${SCRIPTS} allow-same-origin` : SCRIPTS;
  return (
    <iframe
      ref={frame}
      title={title}
      {...("uri" in source ? { src: source.uri } : { srcDoc: source.html })}
      sandbox={scriptsEnabled ? rights : "allow-popups"}
      style={{ flex: 1, width: "100%", border: 0, backgroundColor: "Canvas" }}
      onLoad={onLoad}
    />
  );
} satisfies WebPageView;

export const showsForeignPages: ShowsForeignPages = false;
