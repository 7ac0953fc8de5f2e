/*
 * Shows a host's player in an iframe and exchanges messages with it. What is sent goes out as JSON
 * to the origin of the address; what comes in passes through `readMessage` and reaches the newest
 * `onMessage`. The window's listener is added once and removed when the frame leaves the page.
 */
import { type CSSProperties, useEffect, useImperativeHandle, useRef } from "react";
import { readMessage } from "./readMessage";
import type { HostFrameView } from "./types";

export const HostFrame = function HostFrame({ ref, uri, title, onLoad, onMessage }) {
  const frame = useRef<HTMLIFrameElement>(null);
  const { origin } = new URL(uri);
  // The browser delivers a message only if the frame still shows this origin, so the handle is
  // made again when the origin changes.
  useImperativeHandle(
    ref,
    () => ({ send: (message) => frame.current?.contentWindow?.postMessage(JSON.stringify(message), origin) }),
    [origin],
  );
  // The listener below is added only once; through this ref it calls the callback of the latest
  // render.
  const latest = useRef(onMessage);
  latest.current = onMessage;
  useEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      // Every window can post to this page, so messages from other sources than this frame are
      // dropped, and so is data that holds no record.
      const message = source === frame.current?.contentWindow ? readMessage(data) : undefined;
      if (message) latest.current(message);
    };
    addEventListener("message", listen);
    return () => removeEventListener("message", listen);
  }, []);
  return (
    <iframe
      ref={frame}
      src={uri}
      title={title}
      // The host may run its player, but not lead the app's own page elsewhere.
      sandbox="allow-scripts allow-same-origin allow-presentation allow-popups"
      allow="autoplay; encrypted-media; picture-in-picture"
      referrerPolicy="strict-origin-when-cross-origin"
      style={fill}
      onLoad={onLoad}
    />
  );
} satisfies HostFrameView;

const fill: CSSProperties = { position: "absolute", inset: 0, width: "100%", height: "100%", border: 0 };
