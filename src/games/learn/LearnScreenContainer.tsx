import type { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { InAppRatingDelegate } from "@/state/settings/InAppRatingDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { FeatureSettingsDelegate } from "../settings/features/FeatureSettingsDelegate";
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
  styles: createScreenStyles(PrimaryScreenStyle, ScreenName.LEARN_SCREEN, {
    visible: false,
    testID: "LEARN_TOP_BAR",
    base: { bottomTabs: { visible: false, animate: false, drawBehind: true } },
  }),
  delegate: ({ props, passedProps, eventBus, observer, screenFactory, navigatorDelegate }) => {
    const { setStore, globalVarStore, userStore, networkStore } = props.rootStore;
    const dialogDelegate = screenFactory.createDialogDelegate(PrimaryScreenStyle.LIGHT_BOX_SCREEN_STYLES);
    const takesAll = globalVarStore.dataStorage.isAllWb === true;
    return {
      learn: new LearnScreenDelegate(
        observer,
        setStore,
        new FeatureSettingsDelegate(setStore),
        new InAppRatingDelegate(eventBus, userStore, networkStore, dialogDelegate),
        navigatorDelegate,
        takesAll ? undefined : passedProps.selectedCategoryNames,
        passedProps.modeGame,
      ),
      setMenu: screenFactory.createSetSelectionMenuDelegate(PrimaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
    };
  },
  view: LearnScreen,
  onMount: ({ screenDelegate }) => screenDelegate.learn.start(),
  onAppear: ({ screenDelegate }) => screenDelegate.learn.offerRating(),
});
