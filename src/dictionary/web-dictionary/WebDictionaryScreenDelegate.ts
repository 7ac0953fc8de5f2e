import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import { showsForeignPages } from "@/platform/web-view";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { openLink } from "@/ui-framework/links/openLink";
import type { OnlineDict } from "./onlineDicts";

/** The address of a dictionary's page for a word. */
export const fillTemplate = (template: string, word: string, languageCode: string): string =>
  template.replace("__WORD__", () => encodeURIComponent(word)).replace("__LANG__", () => languageCode);

export class WebDictionaryScreenDelegate {
  constructor(
    private readonly word: string,
    private readonly nativeLanguage: string,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** In the app, or in the phone's own browser where the settings say so. */
  readonly goToWebView = ({ title, "raw-url": template }: OnlineDict): void => {
    const link = fillTemplate(template, this.word, this.nativeLanguage);
    if (get("showWebDicOnline") || !showsForeignPages)
      openLink(link).catch((failure) => reportFailure(failure, "Web dictionary"));
    else
      this.navigatorDelegate.push(ScreenName.BROWSER_SCREEN, {
        link,
        screenTitle: `${title} - ${this.word}`,
      });
  };
}
