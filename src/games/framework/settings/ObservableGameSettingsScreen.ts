/*
 * Model of the screen on which the learner changes the settings for games, carried as one object.
 */
import { observableRef } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableTopBar } from "@/ui-framework/models/ObservableTopBar";
import type { ObservableGameSettings } from "./ObservableGameSettings";

export class ObservableGameSettingsScreen extends ObservableScreen {
  /**
   * By reference is enough, since the object's own fields are observable. Edits reach whoever else
   * holds the same object.
   */
  @observableRef accessor settings: ObservableGameSettings;

  constructor(
    settings: ObservableGameSettings,
    componentId: string,
    screenName: ScreenName,
    topBar: ObservableTopBar | null,
  ) {
    super(componentId, screenName, topBar);
    this.settings = settings;
  }
}
