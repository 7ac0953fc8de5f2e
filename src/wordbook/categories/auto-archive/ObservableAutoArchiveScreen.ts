/*
 * Wraps a copy of the given auto-archive settings in a screen model, so edits change observable
 * fields and not the object passed in.
 */
import type { AutoArchiveSettings } from "@/database/schedulers/ArchiveDecider";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableAutoArchiveSettings } from "./ObservableAutoArchiveSettings";

export class ObservableAutoArchiveScreen extends ObservableScreen {
  readonly autoArchiveSettings: ObservableAutoArchiveSettings;

  constructor(settings: AutoArchiveSettings) {
    super();
    this.autoArchiveSettings = new ObservableAutoArchiveSettings(settings);
  }
}
