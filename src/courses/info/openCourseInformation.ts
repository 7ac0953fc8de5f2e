/*
 * Picks the course text for the current language, dresses it in the colours of the theme and shows
 * it as HTML in a modal browser screen.
 */
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { dressHtml } from "../views/dressHtml";

/** Shows what a course is about, as its authors wrote it. */
export async function openCourseInformation(
  { rootStore, navigatorDelegate }: Pick<ScreenTools, "rootStore" | "navigatorDelegate">,
  { outcome = "", outcome_vi }: Partial<Pick<ObservableNewCourse, "outcome" | "outcome_vi">> = {},
): Promise<void> {
  const { sheet: background, text, accentText: link } = getPalette(rootStore.themeStore.theme);
  // An empty or missing Vietnamese text falls back to `outcome`, and without a course that is "".
  const html = (getLanguage() === DisplayLanguage.VI && outcome_vi) || outcome;
  // The argument is awaited first, so the modal opens once the HTML is ready.
  navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
    link: "",
    screenTitle: strings.courseInformation,
    html: await dressHtml(html, { background, text, link }),
  });
}
