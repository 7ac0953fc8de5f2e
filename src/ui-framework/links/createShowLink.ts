/*
 * Binds a navigator once, so that callers need just an address and a title to show the browser
 * screen as a modal.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "../containers/NavigatorDelegate";

export type ShowLink = (link: string, title: string) => void;

/** Opens a page inside the app. */
export const createShowLink =
  (navigatorDelegate: NavigatorDelegate): ShowLink =>
  (link, screenTitle) =>
    navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, { link, screenTitle });
