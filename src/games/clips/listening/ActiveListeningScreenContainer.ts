import { ScreenName } from "@/core/enums/ScreenName";
import { defineClipGame } from "../frame/defineClipGame";
import { ListeningDelegate } from "./ListeningDelegate";
import { ListeningView } from "./ListeningView";
import { ObservableListeningScreen } from "./ObservableListeningScreen";

export const ActiveListeningScreenContainer = defineClipGame({
  name: ScreenName.ACTIVE_LISTENING_SCREEN,
  Model: ObservableListeningScreen,
  Delegate: ListeningDelegate,
  View: ListeningView,
});
