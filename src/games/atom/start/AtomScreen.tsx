import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getGameIcon } from "@/exercises/gameTable";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { TermBatchDelegate } from "../../framework/fetching/TermBatchDelegate";
import type { SkillGameParams } from "../../framework/play/SkillGameParams";
import { GameStartPage } from "../../framework/views/GameStartPage";
import { ObservableAtomScreen } from "../models/ObservableAtomScreen";
import { AtomScreenDelegate } from "./AtomScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ATOM_SCREEN]: Pick<SkillGameParams, "selectedCategoryNames">;
  }
}

export const AtomScreenContainer = defineScreen({
  name: ScreenName.ATOM_SCREEN,
  kind: "night",
  model: ({ passedProps: { selectedCategoryNames: names } }) =>
    new ObservableAtomScreen(names && observable.array([...names])),
  delegate: ({ eventBus, observableScreen, navigatorDelegate, dialogDelegate, rootStore }) => {
    return new AtomScreenDelegate(observableScreen, {
      batches: new TermBatchDelegate(eventBus, rootStore.setStore, "ATOM"),
      requestDialogs: new RequestDialogs(dialogDelegate),
      navigatorDelegate,
    });
  },
  view: ({ observableScreen, screenDelegate }) => (
    <GameStartPage
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      name={strings.Atom}
      description={strings.atomDescription}
      modeName={strings.classicTraining}
      isClassic
      icon={getGameIcon(ScreenName.ATOM_SCREEN)}
      ids={{ play: "PLAY_BTN", help: "TUTORIAL_BTN" }}
      onFAQ={screenDelegate.goToTutorial}
      playNow={screenDelegate.startGame}
    />
  ),
});
