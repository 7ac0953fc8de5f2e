/*
 * Defines the start screen shown ahead of a clip game. The model begins with the `gameType` the
 * opener passed, which can change later as the player moves on to another game, and
 * `ClipStartScreen` draws it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import "./GameStartParams";
import { ClipStartScreen } from "./ClipStartScreen";
import { GameStartScreenDelegate } from "./GameStartScreenDelegate";
import { ObservableGameStartScreen } from "./ObservableGameStartScreen";

export const GameStartScreenContainer = defineScreen({
  name: ScreenName.GAME_START_SCREEN,
  kind: "night",
  model: ({ passedProps }) => new ObservableGameStartScreen(passedProps.gameType),
  delegate: ({ passedProps, navigatorDelegate, observableScreen }) =>
    new GameStartScreenDelegate(observableScreen, passedProps, navigatorDelegate),
  view: ClipStartScreen,
});
