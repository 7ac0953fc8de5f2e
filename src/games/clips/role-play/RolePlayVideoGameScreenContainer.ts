import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { defineClipGame } from "../frame/defineClipGame";
import { ObservableRolePlayScreen } from "./ObservableRolePlayScreen";
import { RolePlayDelegate } from "./RolePlayDelegate";
import { RolePlayView } from "./RolePlayView";

export const RolePlayVideoGameScreenContainer = defineClipGame({
  type: ProgressGameType.ROLE_PLAY,
  Model: ObservableRolePlayScreen,
  Delegate: RolePlayDelegate,
  View: RolePlayView,
});
