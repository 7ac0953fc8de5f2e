import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";

interface Screen {
  navigatorDelegate: Pick<NavigatorDelegate, "resetToRoot">;
  screenFactory: Pick<ScreenFactory, "createRootScreenDelegate">;
}

/** The tab of the videos, from wherever the list was opened. */
export function findVideos({ navigatorDelegate, screenFactory }: Screen): void {
  navigatorDelegate.resetToRoot();
  screenFactory.createRootScreenDelegate().mergeBottomTabsOptions({ currentTabIndex: 1 });
}
