import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { KeyLearningType } from "@/core/enums/KeyLearningType";
import { ScreenName } from "@/core/enums/ScreenName";
import { Navigation } from "@/platform/navigation";
import { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { openTab } from "@/ui-framework/root/openTab";

type Tools = Pick<ScreenTools, "eventBus" | "navigatorDelegate" | "observableLightBox" | "rootStore">;

/** Leads to what counts for that counter of the day. Words are added on top of the screen, all else closes it. */
export function openActivity(tools: Tools, counter: KeyLearningType): void {
  if (counter === KeyLearningType.numLessions) openTab(ScreenName.COURSE_ALL_SCREEN);
  else if (counter === KeyLearningType.numVideos) {
    // Their tab also has texts to read.
    tools.eventBus.publish(createAction(ActionType.SHOW_VIDEOS));
    openTab(ScreenName.MATERIAL_SCREEN);
  } else if (counter === KeyLearningType.numGames) void openGames(tools);
  else tools.navigatorDelegate.push(ScreenName.ADD_VOCABULARY_SCREEN, {});
}

/** The games lie over their tab, which leads whoever has no words yet to some. */
async function openGames({ eventBus, observableLightBox, rootStore }: Tools): Promise<void> {
  const hasWords = async () => {
    // They would open over the tab that is left, as long as theirs is on its way.
    await Navigation.preload(ScreenName.MY_LIBRARY_SCREEN);
    const choice = { setId: rootStore.setStore.existingCurrentSetId, limit: 1 };
    return (await eventBus.request(ActionType.GAME__FETCH_VOCABULARY, choice)).vocabularyList.length > 0;
  };
  const canPlay = await hasWords().catch(() => false);
  openTab(ScreenName.MY_LIBRARY_SCREEN);
  if (!canPlay) return;
  // This screen may have been closed, or be another tab.
  new NavigatorDelegate("", "screen", observableLightBox).push(ScreenName.LEARN_SCREEN, {});
}
