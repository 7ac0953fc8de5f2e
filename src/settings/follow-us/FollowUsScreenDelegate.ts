import { config } from "@/core/config/config";
import type { LinkingDelegate } from "@/ui-framework/delegates/LinkingDelegate";
import { openLink } from "@/ui-framework/links/openLink";

export class FollowUsScreenDelegate {
  constructor(private readonly linkingDelegate: LinkingDelegate) {}

  open = (address: string): void => void this.linkingDelegate.openLink(address);

  /** The first address belongs to the network's own app, which not everybody has. */
  goToFacebookPage = (): void => {
    const { facebookPage, facebookPageFallback } = config.links;
    openLink(facebookPage).catch(() => this.open(facebookPageFallback));
  };
}
