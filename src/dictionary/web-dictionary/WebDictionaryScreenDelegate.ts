/*
 * Opens a dictionary's page for the word that was passed to the screen. The template is filled
 * first, and the finished address then goes either to `openLink` or to the browser screen.
 */
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import { showsForeignPages } from "@/platform/web-view";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { openLink } from "@/ui-framework/links/openLink";
import type { OnlineDict } from "./onlineDicts";

/** The address of a dictionary's page for a word. */
export const fillTemplate = (template: string, word: string, languageCode: string): string =>
  template.replace("__WORD__", () => encodeURIComponent(word)).replace("__LANG__", () => languageCode);

export class WebDictionaryScreenDelegate {
  constructor(private readonly screen: OpenScreen<{ text?: string }>) {}

  /** In the app, or in the phone's own browser where the settings say so. */
  readonly goToWebView = ({ title, "raw-url": template }: OnlineDict): void => {
    const { navigatorDelegate, passedProps, rootStore } = this.screen;
    const { text = "" } = passedProps;
    const language = new NativeLanguageSettingDelegate(rootStore).getCurrentSettings();
    // The word is percent-encoded on its way in: "ice cream" becomes "ice%20cream".
    const link = fillTemplate(template, text, language);
    // Either condition is enough to leave the app: the setting, or a platform that doesn't show
    // foreign pages. Nothing awaits `openLink`, so its failure is caught and reported here.
    if (get("showWebDicOnline") || !showsForeignPages)
      openLink(link).catch((failure) => reportFailure(failure, "Web dictionary"));
    else navigatorDelegate.push(ScreenName.BROWSER_SCREEN, { link, screenTitle: `${title} - ${text}` });
  };
}
