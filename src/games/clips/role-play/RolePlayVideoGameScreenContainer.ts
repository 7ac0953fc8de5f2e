/*
 * Joins the role play's model, delegate and view under one screen name, so that `defineClipGame`
 * can build the game from them.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineClipGame } from "../frame/defineClipGame";
import { ObservableRolePlayVideoGameScreen } from "./ObservableRolePlayVideoGameScreen";
import { RolePlayVideoGameScreenDelegate } from "./RolePlayVideoGameScreenDelegate";
import { RolePlayView } from "./RolePlayView";

export const RolePlayVideoGameScreenContainer = defineClipGame({
  name: ScreenName.ROLE_PLAY_VIDEO_GAME_SCREEN,
  Model: ObservableRolePlayVideoGameScreen,
  Delegate: RolePlayVideoGameScreenDelegate,
  View: RolePlayView,
});
