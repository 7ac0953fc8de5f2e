import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableInfoSettingScreen extends ObservableScreen {
  /** Developer mode. */
  @observable accessor isDevMob = false;
  /** What was typed to switch it on. */
  @observable accessor codeDevMod = "";
}
