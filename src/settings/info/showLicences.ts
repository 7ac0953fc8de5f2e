import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { packedFiles } from "@/platform/packed-files";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { settingsStrings } from "../settingsStrings";

let isReading = false;

/** The notices of what others made for Tovi. They come with the app, so phones always have them. */
export async function showLicences(navigatorDelegate: NavigatorDelegate): Promise<void> {
  if (isReading) return;
  isReading = true;
  const html = await packedFiles.readText("licences.html").catch(() => undefined);
  isReading = false;
  if (html)
    navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, { screenTitle: settingsStrings.licences, html });
  else showSnackBar({ text: strings.checkYourInternet });
}
