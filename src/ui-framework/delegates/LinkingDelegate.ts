import { openLink } from "../links/openLink";
import type { DialogDelegate } from "./DialogDelegate";
import { delegateStrings } from "./delegateStrings";

export class LinkingDelegate {
  constructor(private readonly dialogDelegate: DialogDelegate) {}

  /** Opens an address outside the app, or says that it can't. */
  async openLink(url: string): Promise<void> {
    try {
      await openLink(url);
    } catch {
      this.showCannotOpenLinkError();
    }
  }

  showCannotOpenLinkError(): void {
    this.dialogDelegate.show({ message: delegateStrings.cannotOpenLink, showCloseButton: true });
  }
}
