import { Navigation } from "@/platform/navigation";
import { TABS } from "./RootScreenDelegate";

/** Shows one of the main tabs, and closes what lies over it. */
export function openTab(name: (typeof TABS)[number]["name"]): void {
  const currentTabIndex = TABS.findIndex((tab) => tab.name === name);
  Navigation.closeAll();
  Navigation.mergeOptions("BOTTOM_BAR_CONTAINER", { bottomTabs: { currentTabIndex } });
}
