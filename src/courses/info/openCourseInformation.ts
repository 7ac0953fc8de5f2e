import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { DisplayLanguageSettingsDelegate } from "@/state/settings/DisplayLanguageSettingsDelegate";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { dressHtml } from "../views/dressHtml";

const { surface, text, accentText } = getPalette(Theme.LIGHT);
const COLORS = { background: surface, text, link: accentText };

/** Shows what a course is about, as its authors wrote it. */
export async function openCourseInformation(
  course: Pick<ObservableNewCourse, "outcome" | "outcome_vi"> | undefined,
  userStore: ObservableUserStore,
  navigatorDelegate: Pick<NavigatorDelegate, "showModal">,
): Promise<void> {
  const { outcome = "", outcome_vi } = course ?? {};
  const isEnglish = new DisplayLanguageSettingsDelegate(userStore).isEnglish();
  navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
    link: "",
    screenTitle: strings.courseInformation,
    html: await dressHtml((!isEnglish && outcome_vi) || outcome, COLORS),
  });
}
