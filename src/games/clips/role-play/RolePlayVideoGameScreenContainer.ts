import { ScreenName } from "@/core/enums/ScreenName";
import { defineClipGame } from "../frame/defineClipGame";
import { ObservableRolePlayScreen } from "./ObservableRolePlayScreen";
import { RolePlayDelegate } from "./RolePlayDelegate";
import { RolePlayView } from "./RolePlayView";

export const RolePlayVideoGameScreenContainer = defineClipGame({
  name: ScreenName.ROLE_PLAY_VIDEO_GAME_SCREEN,
  Model: ObservableRolePlayScreen,
  Delegate: RolePlayDelegate,
  View: RolePlayView,
});
