import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { ScreenName } from "@/core/enums/ScreenName";
import { Navigation } from "@/platform/navigation";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

const TABS = new Map([
  [KeyLearningType.numLessions, 0],
  [KeyLearningType.numVideos, 1],
  [KeyLearningType.numGames, 2],
]);

/** Leads to what counts for that counter of the day. Words are added on top of the screen, all else has its tab. */
export function openActivity(
  navigatorDelegate: NavigatorDelegate,
  counter: KeyLearningType,
  { closesAll = false } = {},
): void {
  const currentTabIndex = TABS.get(counter);
  if (currentTabIndex === undefined) {
    navigatorDelegate.push(ScreenName.ADD_VOCABULARY_SCREEN, {});
    return;
  }
  if (closesAll) Navigation.closeAll();
  Navigation.mergeOptions("BOTTOM_BAR_CONTAINER", { bottomTabs: { currentTabIndex } });
}
