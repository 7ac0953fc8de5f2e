/*
 * Builds the delegates that serve the app as a whole, from the stores and the one light box given.
 * The order follows their needs: the registrar goes into the navigator delegate, and that into the
 * dialog delegate.
 */
import type { RootStores } from "@/core/store/RootStores";
import { NavigatorDelegate } from "../containers/NavigatorDelegate";
import { DialogDelegate, type PromptedUserStore } from "../delegates/DialogDelegate";
import type { ObservableLightBox } from "../models/ObservableLightBox";
import { SingleScreenStyle } from "../styles/SingleScreenStyle";
import { RegisterDynamicScreenDelegate } from "./RegisterDynamicScreenDelegate";
import { RootScreenDelegate } from "./RootScreenDelegate";

/**
 * Asks for no more than the three stores used here, so a caller need not have all root stores.
 */
type Stores = Pick<RootStores, "globalVarStore" | "themeStore"> & { userStore: PromptedUserStore };

/** For what belongs to no screen: light boxes and modals need none to be opened from. */
export function createAppDelegates(
  { themeStore, userStore, globalVarStore }: Stores,
  lightBox: ObservableLightBox,
) {
  const registrar = new RegisterDynamicScreenDelegate();
  // This delegate and the dialog delegate must share one lightBox, or each would act on a
  // different one.
  const navigatorDelegate = new NavigatorDelegate("", "screen", lightBox, themeStore, registrar);
  const styles = SingleScreenStyle.LIGHT_BOX_SCREEN_STYLES;
  return {
    navigatorDelegate,
    dialogDelegate: new DialogDelegate(lightBox, navigatorDelegate, styles, userStore, globalVarStore),
    rootScreenDelegate: new RootScreenDelegate(themeStore, registrar),
  };
}
