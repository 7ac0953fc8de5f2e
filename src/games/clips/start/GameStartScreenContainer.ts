import { ScreenName } from "@/core/enums/ScreenName";
import { gameScreenStyles } from "@/exercises/play/gameScreenStyles";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import "./GameStartParams";
import { ClipStartScreen } from "./ClipStartScreen";
import { GameStartScreenDelegate } from "./GameStartScreenDelegate";
import { ObservableGameStartScreen } from "./ObservableGameStartScreen";

export const GameStartScreenContainer = defineScreen({
  name: ScreenName.GAME_START_SCREEN,
  styles: gameScreenStyles.screen,
  model: ({ componentId, passedProps }) => new ObservableGameStartScreen(componentId, passedProps.gameType),
  delegate: ({ passedProps, navigatorDelegate, observableScreen }) =>
    new GameStartScreenDelegate(observableScreen, passedProps, navigatorDelegate),
  view: ClipStartScreen,
});
