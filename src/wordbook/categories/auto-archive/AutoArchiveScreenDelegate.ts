import { observable, runInAction } from "mobx";
import { config } from "@/core/config/config";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import type { AutoArchiveSettings } from "@/database/schedulers/ArchiveDecider";
import type { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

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

export class ObservableAutoArchiveScreen extends ObservableScreen {
  readonly autoArchiveSettings: ObservableAutoArchiveSettings;

  constructor(settings: AutoArchiveSettings) {
    super();
    this.autoArchiveSettings = new ObservableAutoArchiveSettings(settings);
  }
}

type Threshold = "spacedRepetitionLevelThreshold" | "writingLevelThreshold";

/** Lets the learner say when a word is known well enough to be put away. */
export class AutoArchiveScreenDelegate {
  constructor(
    private readonly settings: ObservableAutoArchiveSettings,
    private readonly settingSaveDelegate: SettingSaveDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Closes the screen once everything is saved. */
  readonly save = (): Promise<void> => {
    const { autoArchiveEnabled, spacedRepetitionLevelThreshold, writingLevelThreshold } = this.settings;
    const autoArchive = { autoArchiveEnabled, spacedRepetitionLevelThreshold, writingLevelThreshold };
    return this.settingSaveDelegate.saveAndLeave({ [UserExtraDataName.GLOBAL_AUTO_ARCHIVE]: autoArchive });
  };

  readonly setEnabled = (isEnabled: boolean): void =>
    runInAction(() => {
      this.settings.autoArchiveEnabled = isEnabled;
    });

  readonly showLevelMenuForSpacedRepetition = (): void =>
    this.showLevelMenu("spacedRepetitionLevelThreshold", config.spacedRepetition.maxLevel);

  readonly showLevelMenuForWriting = (): void =>
    this.showLevelMenu("writingLevelThreshold", config.writing.maxLevel);

  private showLevelMenu(threshold: Threshold, maxLevel: number): void {
    const levels = Array.from({ length: maxLevel + 1 }, (_, level) => level);
    this.navigatorDelegate.showSelectionMenu({
      title: delegateStrings.select,
      selectedIds: [this.settings[threshold]],
      items: new Map(
        levels.map((level) => [
          level,
          {
            testID: `SELECT_LEVEL_BTN_BY_LEVEL_${level}`,
            text: `${strings.Level} ${level}`,
            onPress: () => {
              runInAction(() => {
                this.settings[threshold] = level;
              });
              this.navigatorDelegate.dismissLightBox();
            },
          },
        ]),
      ),
    });
  }
}
