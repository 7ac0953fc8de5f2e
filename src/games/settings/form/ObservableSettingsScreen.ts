import { observable } from "mobx";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** Holds what the learner has chosen so far. Nothing of it is stored before the screen is left. */
export class ObservableSettingsScreen<Settings extends object> extends ObservableScreen {
  readonly settings: Settings;

  constructor(settings: Settings) {
    super();
    this.settings = observable({ ...settings });
  }
}
