import type { ComponentType, Ref } from "react";

export interface PageHandle {
  /** One page back in the history of the view. */
  goBack(): void;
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
  /** A text that the page sent to the app. */
  onMessage?(data: string): void;
  onLoad(): void;
  onError(): void;
  onHistoryChange(canGoBack: boolean): void;
}

/** Shows a web page inside the app. */
export type WebPageView = ComponentType<WebPageProps>;

/** Whether pages of other sites can be shown. Most of them refuse to be drawn inside another page. */
export type ShowsForeignPages = boolean;
