import { ScreenState } from "@/core/enums/ScreenState";
import type { Observer } from "@/core/observer/Observer";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** Leaves the screen of a game, and starts the next one from the screen below when it has gone. */
export function startOver(
  screen: Pick<ObservableScreen, "screenState">,
  observer: Observer,
  navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
  start: () => void,
): void {
  navigatorDelegate.dismissScreen();
  observer.when(() => screen.screenState === ScreenState.UNMOUNTED, start);
}
