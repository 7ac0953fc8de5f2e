/*
 * Opens the page of news in the browser modal and stores the running version as read, which also
 * makes the notes up to that version old in the list.
 */
import { get } from "@/core/config/remoteSettings";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { readNews } from "./readNews";

/** The page is written in Vietnamese and English. */
export function openWhatsNewPage(navigatorDelegate: NavigatorDelegate): void {
  // Every language other than Vietnamese gets the English page.
  navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
    link: get(getLanguage() === DisplayLanguage.VI ? "linkWhatNewVi" : "linkWhatNewEn"),
    screenTitle: strings.What_new,
  });
  void readNews.savePage();
}
