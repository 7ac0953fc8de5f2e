import type { RootStores } from "@/core/store/RootStores";
import { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";

/** For what belongs to no screen: light boxes and modals need none to be opened from. */
export function createAppDelegates(
  { themeStore }: Pick<RootStores, "themeStore">,
  lightBox: ObservableLightBox,
) {
  const navigatorDelegate = new NavigatorDelegate("", "screen", lightBox);
  return {
    navigatorDelegate,
    dialogDelegate: new DialogDelegate(lightBox, navigatorDelegate),
    rootScreenDelegate: new RootScreenDelegate(themeStore),
  };
}
