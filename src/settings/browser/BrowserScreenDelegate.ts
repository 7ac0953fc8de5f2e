/*
 * Keeps the state of a browser screen and the delegate that changes it. Page events arrive at the
 * delegate, which updates the observables inside actions; messages are parsed and passed to the
 * opener.
 */
import { observable, runInAction } from "mobx";
import type { PageHandle } from "@/platform/web-view/types";
import type { BrowserPage } from "@/state/browser/BrowserPage";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableBrowserScreen extends ObservableScreen {
  @observable accessor state: "loading" | "shown" | "failed" = "loading";
  @observable accessor canGoBack = false;

  /**
   * Neither value is observable, as both stay fixed while the screen lives.
   */
  constructor(
    readonly link: string,
    readonly html: string,
  ) {
    super();
  }
}

export class BrowserScreenDelegate {
  /**
   * Null until the page is mounted, and again after it is unmounted, since React then calls the
   * ref with null.
   */
  private page: PageHandle | null = null;

  constructor(private readonly screen: OpenScreen<BrowserPage, ObservableBrowserScreen>) {}

  browserRef = (page: PageHandle | null): void => {
    this.page = page;
  };

  /** One page back inside the browser; false when there is none. */
  backBrowser = (): boolean => {
    if (!this.screen.observableScreen.canGoBack) return false;
    this.page?.goBack();
    return true;
  };

  setState = (state: ObservableBrowserScreen["state"]): void =>
    runInAction(() => {
      this.screen.observableScreen.state = state;
    });

  onNavigationStateChange = (canGoBack: boolean): void =>
    runInAction(() => {
      this.screen.observableScreen.canGoBack = canGoBack;
    });

  /** Pages send all sorts of things; what is not JSON was not meant for the app. */
  onMessage = (data: string): void => {
    // Only the syntax is checked here, so the receiver must check the shape: the text "null"
    // arrives as null.
    let message: unknown;
    try {
      message = JSON.parse(data);
    } catch {
      return;
    }
    this.screen.passedProps.onWebMessage?.(message);
  };
}
