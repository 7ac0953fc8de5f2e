/*
 * Opens links to social networks and turns a failed opening into a dialog. The failure is handled
 * at the end of each chain, so a caller gets a promise that settles once the last attempt or the
 * dialog call is done.
 */
import { config } from "@/core/config/config";
import { defineStrings } from "@/core/strings/defineStrings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { openLink } from "@/ui-framework/links/openLink";

const followUsStrings = defineStrings({
  en: { errorTitle: "ERROR OCCURRED", cannotOpen: "Cannot open the link." },
  vi: { errorTitle: "Có lỗi xảy ra", cannotOpen: "Không mở được liên kết." },
  zh: { errorTitle: "出了点问题", cannotOpen: "无法打开这个链接。" },
});

export class FollowUsScreenDelegate {
  constructor(private readonly screen: OpenScreen) {}

  goToTwitter = (): Promise<void> => openLink(config.links.twitter).catch(this.showCannotOpenLinkError);

  goToReddit = (): Promise<void> => openLink(config.links.reddit).catch(this.showCannotOpenLinkError);

  /** The first address belongs to the network's own app, which not everybody has. */
  goToFacebookPage = (): Promise<void> =>
    openLink(config.links.facebookPage).catch(this.fallbackToFacebookPageInBrowser);

  /**
   * Runs after the first Facebook address was refused. If facebookPage fails, facebookPageFallback
   * is tried, and the dialog appears when that fails too.
   */
  private readonly fallbackToFacebookPageInBrowser = (): Promise<void> =>
    openLink(config.links.facebookPageFallback).catch(this.showCannotOpenLinkError);

  /**
   * Stays an arrow function because `catch` receives it bare and would otherwise lose `this`.
   */
  private readonly showCannotOpenLinkError = (): void =>
    this.screen.dialogDelegate.show({
      title: followUsStrings.errorTitle,
      message: followUsStrings.cannotOpen,
      showCloseButton: true,
      closeOnTouchOutside: true,
    });
}
