/*
 * Holds the state of the auto-archive screen: the passed settings are wrapped in one observable
 * object, which the view reads and the delegate edits in place until it saves them.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { AutoArchiveSettings } from "@/database/schedulers/ArchiveDecider";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableAutoArchiveSettings } from "./ObservableAutoArchiveSettings";

export class ObservableAutoArchiveScreen extends ObservableScreen {
  readonly autoArchiveSettings: ObservableAutoArchiveSettings;

  constructor(componentId: string, settings: AutoArchiveSettings) {
    super(componentId, ScreenName.AUTO_ARCHIVE_SCREEN);
    this.autoArchiveSettings = new ObservableAutoArchiveSettings(settings);
  }
}
