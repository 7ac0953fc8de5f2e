import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableInfoSettingScreen extends ObservableScreen {
  /** Developer mode. */
  @observable accessor isDevMob = false;
  /** What was typed to switch it on. */
  @observable accessor codeDevMod = "";

  constructor(componentId: string) {
    super(componentId, ScreenName.INFO_SETTING_SCREEN);
  }
}
