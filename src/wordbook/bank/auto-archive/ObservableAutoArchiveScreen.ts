import { observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { AutoArchiveSettings } from "@/database/schedulers/ArchiveDecider";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** The settings as the learner changes them; they count once they are saved. */
export class ObservableAutoArchiveScreen extends ObservableScreen implements AutoArchiveSettings {
  @observable accessor autoArchiveEnabled: boolean;
  @observable accessor spacedRepetitionLevelThreshold: number;
  @observable accessor writingLevelThreshold: number;

  constructor(componentId: string, settings: AutoArchiveSettings) {
    super(componentId, ScreenName.AUTO_ARCHIVE_SCREEN);
    this.autoArchiveEnabled = settings.autoArchiveEnabled;
    this.spacedRepetitionLevelThreshold = settings.spacedRepetitionLevelThreshold;
    this.writingLevelThreshold = settings.writingLevelThreshold;
  }
}
