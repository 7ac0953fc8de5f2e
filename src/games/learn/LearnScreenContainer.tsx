/*
 * Defines the learn screen as a page whose delegate is an object of two parts: `learn` for the
 * games and the rating, `setMenu` for the choice of a set. The view gets both, while the two
 * lifecycle hooks only use `learn`.
 */
import type { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { InAppRatingDelegate } from "./InAppRatingDelegate";
import { LearnScreen } from "./LearnScreen";
import { LearnScreenDelegate } from "./LearnScreenDelegate";

interface LearnParams {
  /** Absent: all word books. */
  selectedCategoryNames?: readonly string[];
  /** The game that opens in the place of this screen. */
  modeGame?: ModeMixGame;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LEARN_SCREEN]: LearnParams;
  }
}

export const LearnScreenContainer = defineScreen({
  name: ScreenName.LEARN_SCREEN,
  kind: "page",
  delegate: ({ passedProps, eventBus, observer, navigatorDelegate, dialogDelegate, rootStore }) => {
    const { setStore, globalVarStore, userStore, networkStore } = rootStore;
    // Read once, when the delegate is created. Only a stored `true` counts; then the passed
    // category names are dropped, and undefined takes their place, which means all word books.
    // With any other value the passed names hold.
    const takesAll = globalVarStore.dataStorage.isAllWb === true;
    return {
      learn: new LearnScreenDelegate(
        observer,
        setStore,
        new InAppRatingDelegate(eventBus, userStore, networkStore, dialogDelegate),
        navigatorDelegate,
        takesAll ? undefined : passedProps.selectedCategoryNames,
        passedProps.modeGame,
      ),
      setMenu: new SetSelectionMenuDelegate({ eventBus, rootStore, navigatorDelegate }),
    };
  },
  view: LearnScreen,
  // Runs on mount, so that a game given as `modeGame` can take the place of the list.
  onMount: ({ screenDelegate }) => screenDelegate.learn.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.learn.offerRating(),
});
