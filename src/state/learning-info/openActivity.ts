import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { ScreenName } from "@/core/enums/ScreenName";
import { Navigation } from "@/platform/navigation";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

const TABS = new Map([
  [KeyLearningType.numLessions, 0],
  [KeyLearningType.numVideos, 1],
  [KeyLearningType.numGames, 2],
]);

/**
 * Leads to what counts for that counter of the day. Words are added on top of the screen. All else has its tab, and
 * closes what lies over that.
 */
export function openActivity(
  { eventBus, navigatorDelegate }: Pick<ScreenTools, "eventBus" | "navigatorDelegate">,
  counter: KeyLearningType,
): void {
  const currentTabIndex = TABS.get(counter);
  if (currentTabIndex === undefined) {
    navigatorDelegate.push(ScreenName.ADD_VOCABULARY_SCREEN, {});
    return;
  }
  // Their tab also has texts to read.
  if (counter === KeyLearningType.numVideos) eventBus.publish(createAction(ActionType.SHOW_VIDEOS));
  Navigation.closeAll();
  Navigation.mergeOptions("BOTTOM_BAR_CONTAINER", { bottomTabs: { currentTabIndex } });
}
