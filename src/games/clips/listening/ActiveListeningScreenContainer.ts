import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { defineClipGame } from "../frame/defineClipGame";
import { ListeningDelegate } from "./ListeningDelegate";
import { ListeningView } from "./ListeningView";
import { ObservableListeningScreen } from "./ObservableListeningScreen";

export const ActiveListeningScreenContainer = defineClipGame({
  type: ProgressGameType.LISTEN,
  Model: ObservableListeningScreen,
  Delegate: ListeningDelegate,
  View: ListeningView,
});
