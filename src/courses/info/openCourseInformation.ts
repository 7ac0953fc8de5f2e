import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { dressHtml } from "../views/dressHtml";

const { surface, text, accentText } = getPalette(Theme.LIGHT);
const COLORS = { background: surface, text, link: accentText };

/** Shows what a course is about, as its authors wrote it. */
export async function openCourseInformation(
  course: Pick<ObservableNewCourse, "outcome" | "outcome_vi"> | undefined,
  navigatorDelegate: Pick<NavigatorDelegate, "showModal">,
): Promise<void> {
  const { outcome = "", outcome_vi } = course ?? {};
  navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
    link: "",
    screenTitle: strings.courseInformation,
    html: await dressHtml((getLanguage() === DisplayLanguage.VI && outcome_vi) || outcome, COLORS),
  });
}
