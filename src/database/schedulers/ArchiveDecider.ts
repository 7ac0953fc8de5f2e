import type { Resolved } from "@/core/validator/AbstractResolver";
import type { AutoArchiveSettingsResolver } from "@/validation/settingRecords";

export type AutoArchiveSettings = Resolved<AutoArchiveSettingsResolver>;

export interface ArchiveLevels {
  spacedRepetitionLevel: number;
  writingLevel: number;
}

export class ArchiveDecider {
  /** A term leaves the reviews once it is known well enough in both skills. */
  shouldArchive(
    { spacedRepetitionLevel, writingLevel }: ArchiveLevels,
    settings: AutoArchiveSettings,
  ): boolean {
    return (
      settings.autoArchiveEnabled &&
      spacedRepetitionLevel >= settings.spacedRepetitionLevelThreshold &&
      writingLevel >= settings.writingLevelThreshold
    );
  }
}
