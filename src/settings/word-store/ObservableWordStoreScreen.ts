import { observableRef } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { WordStoreSettings } from "@/state/settings/WordStoreSettingsDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWordStoreScreen extends ObservableScreen {
  /** Stored when the screen is left. */
  @observableRef accessor settings: WordStoreSettings;

  constructor(componentId: string, settings: WordStoreSettings) {
    super(componentId, ScreenName.WORD_STORE_SETTING_SCREEN);
    this.settings = settings;
  }
}
