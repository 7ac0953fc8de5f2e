import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";

/** The tab of the videos, from wherever the list was opened. */
export function findVideos({
  navigatorDelegate,
  rootStore,
}: Pick<ScreenTools, "navigatorDelegate" | "rootStore">): void {
  navigatorDelegate.resetToRoot();
  new RootScreenDelegate(rootStore.themeStore).mergeBottomTabsOptions({ currentTabIndex: 1 });
}
