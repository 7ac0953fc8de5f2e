import { ScreenState } from "@/core/enums/ScreenState";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";

/** Leaves the screen of a game, and starts the next one from the screen below when it has gone. */
export function startOver(
  {
    navigatorDelegate,
    observableScreen,
    observer,
  }: Pick<OpenScreen, "navigatorDelegate" | "observableScreen" | "observer">,
  start: () => void,
): void {
  navigatorDelegate.dismissScreen();
  observer.when(() => observableScreen.screenState === ScreenState.UNMOUNTED, start);
}
