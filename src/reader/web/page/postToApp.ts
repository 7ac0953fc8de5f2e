/*
 * Sends a message from the page to the app as JSON text: through the phone's web view where there
 * is one, else to the parent window.
 */
import type { AdapterConstants } from "@/core/enums/AdapterConstants";
import { articleSecret } from "./articleSecret";

interface AppWindow {
  /** On phones. */
  ReactNativeWebView?: { postMessage(message: string): void };
}

export function postToApp(actionType: `${AdapterConstants}`, data: object = {}): void {
  // Without a secret the key is left out of the text, because JSON.stringify drops undefined
  // values.
  const message = JSON.stringify({ actionType, data, secret: articleSecret });
  const { ReactNativeWebView } = window as AppWindow;
  if (ReactNativeWebView) ReactNativeWebView.postMessage(message);
  else parent.postMessage(message, "*");
}
