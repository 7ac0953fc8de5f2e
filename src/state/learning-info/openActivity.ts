import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { openTab } from "@/ui-framework/root/openTab";

const tabs = new Map<KeyLearningType, Parameters<typeof openTab>[0]>([
  [KeyLearningType.numLessions, ScreenName.COURSE_ALL_SCREEN],
  [KeyLearningType.numVideos, ScreenName.MATERIAL_SCREEN],
  [KeyLearningType.numGames, ScreenName.MY_LIBRARY_SCREEN],
]);

/**
 * Leads to what counts for that counter of the day. Words are added on top of the screen. All else has its tab, and
 * closes what lies over that.
 */
export function openActivity(
  { eventBus, navigatorDelegate }: Pick<ScreenTools, "eventBus" | "navigatorDelegate">,
  counter: KeyLearningType,
): void {
  const tab = tabs.get(counter);
  if (!tab) {
    navigatorDelegate.push(ScreenName.ADD_VOCABULARY_SCREEN, {});
    return;
  }
  // Their tab also has texts to read.
  if (counter === KeyLearningType.numVideos) eventBus.publish(createAction(ActionType.SHOW_VIDEOS));
  openTab(tab);
}
