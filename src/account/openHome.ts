import { ScreenName } from "@/core/enums/ScreenName";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";

/** Every tab works on a set, so who has put all languages away chooses one first. */
export function openHome(rootScreenDelegate: RootScreenDelegate, hasNoSet: boolean): void {
  if (hasNoSet) rootScreenDelegate.setRootToSingleScreen(ScreenName.CREATE_FIRST_SET_SCREEN);
  else rootScreenDelegate.setRootToTabBasedScreen();
}
