/*
 * Edits a draft of the auto-archive settings and saves it as one value. The model copies three
 * fields when it is built, so edits touch the copy and not the object passed in. The delegate's
 * setter and level menus write to that model inside MobX actions, and save reads the fields back
 * and hands them over under a single key.
 */
import { observable, runInAction } from "mobx";
import { config } from "@/core/config/config";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { AutoArchiveSettings } from "@/database/schedulers/ArchiveDecider";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import { skillStrings } from "@/state/terms/skillStrings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

/** The settings as the learner changes them; they count once they are saved. */
export class ObservableAutoArchiveScreen extends ObservableScreen implements AutoArchiveSettings {
  @observable accessor autoArchiveEnabled: boolean;
  @observable accessor spacedRepetitionLevelThreshold: number;
  @observable accessor writingLevelThreshold: number;

  constructor(settings: AutoArchiveSettings) {
    super();
    this.autoArchiveEnabled = settings.autoArchiveEnabled;
    this.spacedRepetitionLevelThreshold = settings.spacedRepetitionLevelThreshold;
    this.writingLevelThreshold = settings.writingLevelThreshold;
  }
}

/**
 * Just the two numeric settings, so showLevelMenu can read and assign either of them as a level.
 */
type Threshold = "spacedRepetitionLevelThreshold" | "writingLevelThreshold";

/** Lets the learner say when a word is known well enough to be put away. */
export class AutoArchiveScreenDelegate {
  private readonly settingSaveDelegate: SettingSaveDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableAutoArchiveScreen>) {
    this.settingSaveDelegate = new SettingSaveDelegate(screen);
  }

  /** Closes the screen once everything is saved. */
  readonly save = (): Promise<void> => {
    // The three settings are picked by name, since the model also carries what it inherits from
    // ObservableScreen, which would otherwise go along.
    const { autoArchiveEnabled, spacedRepetitionLevelThreshold, writingLevelThreshold } =
      this.screen.observableScreen;
    const autoArchive = { autoArchiveEnabled, spacedRepetitionLevelThreshold, writingLevelThreshold };
    return this.settingSaveDelegate.saveAndLeave({ [UserExtraDataName.GLOBAL_AUTO_ARCHIVE]: autoArchive });
  };

  readonly setEnabled = (isEnabled: boolean): void =>
    runInAction(() => {
      this.screen.observableScreen.autoArchiveEnabled = isEnabled;
    });

  readonly showLevelMenuForSpacedRepetition = (): void =>
    this.showLevelMenu(
      skillStrings.input,
      "spacedRepetitionLevelThreshold",
      config.spacedRepetition.maxLevel,
    );

  readonly showLevelMenuForWriting = (): void =>
    this.showLevelMenu(skillStrings.writing, "writingLevelThreshold", config.writing.maxLevel);

  private showLevelMenu(name: string, threshold: Threshold, maxLevel: number): void {
    const { navigatorDelegate, observableScreen } = this.screen;
    // Level 0 is offered too, hence one entry more than maxLevel: a maxLevel of 3 gives 0, 1, 2
    // and 3.
    const levels = Array.from({ length: maxLevel + 1 }, (_, level) => level);
    navigatorDelegate.showSelectionMenu({
      title: delegateStrings.select,
      desc: name,
      selectedIds: [observableScreen[threshold]],
      items: new Map(
        levels.map((level) => [
          level,
          {
            testID: `SELECT_LEVEL_BTN_BY_LEVEL_${level}`,
            text: formatString(strings.Level, level),
            onPress: () => {
              // The threshold is captured when the menu is built, so one handler serves both
              // skills. The choice goes into the draft before the menu closes; it is not stored
              // until save runs.
              runInAction(() => {
                observableScreen[threshold] = level;
              });
              navigatorDelegate.dismissLightBox();
            },
          },
        ]),
      ),
    });
  }
}
