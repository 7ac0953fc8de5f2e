import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";

/** The tab of the videos, from wherever the list was opened. */
export function findVideos({
  eventBus,
  navigatorDelegate,
  rootStore,
}: Pick<ScreenTools, "eventBus" | "navigatorDelegate" | "rootStore">): void {
  eventBus.publish(createAction(ActionType.SHOW_VIDEOS));
  navigatorDelegate.resetToRoot();
  new RootScreenDelegate(rootStore.themeStore).mergeBottomTabsOptions({ currentTabIndex: 1 });
}
