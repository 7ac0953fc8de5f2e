import type { ScreenName } from "@/core/enums/ScreenName";

/** What the in-app browser is to show. */
export interface BrowserPage {
  /** May be empty when there is `html`. */
  link?: string;
  screenTitle: string;
  html?: string;
  /** Pages with an address run their scripts, as in any browser; page content only when this is set. */
  scriptsEnabled?: boolean;
  /** Run in the page once it has loaded, and in further pages of its site. */
  injectedScript?: string;
  /** Gets each message that those pages post to the app, parsed. */
  onWebMessage?(message: unknown): void;
  onClose?(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.BROWSER_SCREEN]: BrowserPage;
  }
}
