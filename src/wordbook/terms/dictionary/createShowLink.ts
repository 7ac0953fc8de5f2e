/*
 * Builds a function that shows a link in the app's own browser screen, and falls back to the
 * device when that screen is not available.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { openLink } from "@/ui-framework/links/openLink";
import { isScreenAvailable } from "@/ui-framework/registration/isScreenAvailable";

export type ShowLink = (link: string, title: string) => void;

/** Opens a page inside the app, or in the browser of the device. */
export const createShowLink =
  (navigatorDelegate: NavigatorDelegate): ShowLink =>
  (link, screenTitle) => {
    // Availability is checked at each call. A link that the device fails to open is reported under
    // the title.
    if (isScreenAvailable(ScreenName.BROWSER_SCREEN))
      navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, { link, screenTitle });
    else openLink(link).catch((failure) => reportFailure(failure, screenTitle));
  };
