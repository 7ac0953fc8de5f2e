import type { ComponentType, Ref } from "react";

export interface PageHandle {
  /** One page back in the history of the view. */
  goBack(): void;
  goForward(): void;
  reload(): void;
  /** Reaches the page as a "message" event of its window, with the record as `data`. */
  send(message: object): void;
}

export interface WebPageProps {
  ref?: Ref<PageHandle>;
  /** The page's address, or its content. */
  source: { uri: string } | { html: string };
  /** What a screen reader calls it. */
  title: string;
  scriptsEnabled: boolean;
  /** Run in the page once it has loaded. Browsers let no app do that. */
  injectedScript?: string;
  /** When set, the script runs, and messages are taken, only while the page is one of this origin. */
  trustedOrigin?: string;
  /** A text that the page sent to the app. */
  onMessage?(data: string): void;
  /** The page wants an address that is no web page, such as a phone number. Nothing has been opened. */
  onOtherApp?(address: string): void;
  /** A page begins to load, also one that a link leads to. Browsers don't tell. */
  onLoadStart?(): void;
  onLoad(): void;
  onError(): void;
  onHistoryChange?(canGoBack: boolean, canGoForward: boolean): void;
  /** The page that is shown now, also when the learner followed a link. Browsers don't tell. */
  onNavigate?(page: { url: string; title: string }): void;
  /** How much of the page has loaded, from 0 to 1. Browsers don't tell. */
  onProgress?(share: number): void;
}

/** Shows a web page inside the app. */
export type WebPageView = ComponentType<WebPageProps>;

/** Whether pages of other sites can be shown. Most of them refuse to be drawn inside another page. */
export type ShowsForeignPages = boolean;
