import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";

/** The tab of the videos, from wherever the list was opened. */
export function findVideos({ navigatorDelegate, screenFactory }: ShelfScreen): void {
  navigatorDelegate.resetToRoot();
  screenFactory.createRootScreenDelegate().mergeBottomTabsOptions({ currentTabIndex: 1 });
}
