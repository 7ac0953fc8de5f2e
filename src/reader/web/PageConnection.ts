import type { PageHandle } from "@/platform/web-view/types";
import type { PageCommand } from "./bridge/PageCommand";

/** The page in the web view, as the delegates reach it. Without one nothing is sent. */
export class PageConnection {
  private page: PageHandle | null = null;

  readonly connect = (page: PageHandle | null): void => {
    this.page = page;
  };

  send(command: PageCommand): void {
    this.page?.send(command);
  }

  goBack = (): void => this.page?.goBack();
  goForward = (): void => this.page?.goForward();
  reload = (): void => this.page?.reload();
}
