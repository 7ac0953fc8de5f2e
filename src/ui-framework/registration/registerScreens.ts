/*
 * Ties the navigator to the app at start-up: it enters the screens of the table and the tab icons,
 * and sets what happens when a tab fails or a name is unknown. Loaders are handed on without being
 * called.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { Navigation } from "@/platform/navigation";
import { offerToLoadAgain } from "../messages/offerToLoadAgain";
import { tabIcons } from "../root/tabIcons";
import { registerLazily } from "./registerLazily";
import type { ScreenContainers } from "./ScreenContainers";

/** Nothing is loaded yet. A name that nobody registered shows the start-up screen. */
export function registerScreens({ table }: ScreenContainers): void {
  for (const name of Object.values(ScreenName)) {
    const load = table[name];
    // A name of the enum may have no loader in the table. It is left to the registrator below.
    if (!load) continue;
    registerLazily(name, load);
  }
  for (const [name, icon] of Object.entries(tabIcons)) Navigation.registerView(name, icon);
  Navigation.setTabFailureListener((failure, retry) => offerToLoadAgain(failure, "Opening a tab", retry));
  // The start-up screen's loader is entered under the unknown name itself, so the navigator finds
  // something there.
  Navigation.setLazyComponentRegistrator((name) => {
    const load = table[ScreenName.PRELOAD_SCREEN];
    if (load) registerLazily(name as ScreenName, load);
  });
}
