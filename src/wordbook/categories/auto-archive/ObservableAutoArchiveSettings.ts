import { observable } from "mobx";
import type { AutoArchiveSettings } from "@/database/schedulers/ArchiveDecider";

/** The settings as the learner changes them; they count once they are saved. */
export class ObservableAutoArchiveSettings implements AutoArchiveSettings {
  @observable accessor autoArchiveEnabled: boolean;
  @observable accessor spacedRepetitionLevelThreshold: number;
  @observable accessor writingLevelThreshold: number;

  constructor(settings: AutoArchiveSettings) {
    this.autoArchiveEnabled = settings.autoArchiveEnabled;
    this.spacedRepetitionLevelThreshold = settings.spacedRepetitionLevelThreshold;
    this.writingLevelThreshold = settings.writingLevelThreshold;
  }
}
