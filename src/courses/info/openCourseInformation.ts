import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { DisplayLanguageSettingsDelegate } from "@/state/settings/DisplayLanguageSettingsDelegate";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { dressHtml } from "../views/dressHtml";

const { white: background, azure: link, light } = config.styles;
const COLORS = { background, text: light.highEmphasis, link };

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
