/*
 * Joins the listening game's model, delegate and view under its screen name; defineClipGame turns
 * them into the container that is exported, and no logic is added here.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineClipGame } from "../frame/defineClipGame";
import { ActiveListeningScreen } from "./ActiveListeningScreen";
import { ActiveListeningScreenDelegate } from "./ActiveListeningScreenDelegate";
import { ObservableActiveListeningScreen } from "./ObservableActiveListeningScreen";

export const ActiveListeningScreenContainer = defineClipGame({
  name: ScreenName.ACTIVE_LISTENING_SCREEN,
  Model: ObservableActiveListeningScreen,
  Delegate: ActiveListeningScreenDelegate,
  View: ActiveListeningScreen,
});
