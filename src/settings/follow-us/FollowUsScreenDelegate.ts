import { config } from "@/core/config/config";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { openLink } from "@/ui-framework/links/openLink";

export class FollowUsScreenDelegate {
  constructor(private readonly screen: OpenScreen) {}

  goToTwitter = (): Promise<void> => openLink(config.links.twitter).catch(this.showCannotOpenLinkError);

  goToReddit = (): Promise<void> => openLink(config.links.reddit).catch(this.showCannotOpenLinkError);

  /** The first address belongs to the network's own app, which not everybody has. */
  goToFacebookPage = (): Promise<void> =>
    openLink(config.links.facebookPage).catch(this.fallbackToFacebookPageInBrowser);

  private readonly fallbackToFacebookPageInBrowser = (): Promise<void> =>
    openLink(config.links.facebookPageFallback).catch(this.showCannotOpenLinkError);

  private readonly showCannotOpenLinkError = (): void =>
    this.screen.dialogDelegate.show({
      title: "ERROR OCCURRED",
      message: "Cannot open the link.",
      showCloseButton: true,
      closeOnTouchOutside: true,
    });
}
