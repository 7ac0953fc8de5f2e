/*
 * Changes the auto-archive settings in memory and stores them when the learner leaves the screen.
 * The switch and the level menus write to the shared observable settings inside MobX actions, so
 * the view follows at once. Nothing reaches the user's stored settings before save runs, and save
 * dismisses the screen only when storing succeeded.
 */
import { runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { config } from "@/core/config/config";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { ObservableAutoArchiveSettings } from "./ObservableAutoArchiveSettings";

/**
 * The two settings that hold a level. Naming them by key lets one menu read and write either.
 */
type Threshold = "spacedRepetitionLevelThreshold" | "writingLevelThreshold";

/** Lets the learner say when a word is known well enough to be put away. */
export class AutoArchiveScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly settings: ObservableAutoArchiveSettings,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Closes the screen once everything is saved. */
  readonly save = async (): Promise<void> => {
    const { autoArchiveEnabled, spacedRepetitionLevelThreshold, writingLevelThreshold } = this.settings;
    // A plain copy of the three fields, taken before the wait, so a later change to the observable
    // settings cannot alter what is being saved.
    const autoArchive = { autoArchiveEnabled, spacedRepetitionLevelThreshold, writingLevelThreshold };
    try {
      // The saving dialog is opened from the progress callback, not before the call.
      await saveUserSettings(
        this.eventBus,
        { [UserExtraDataName.GLOBAL_AUTO_ARCHIVE]: autoArchive },
        { onProgress: () => this.dialogDelegate.showSavingDialog() },
      );
    } catch (caught) {
      // The failure dialog is handed over as a callback to the end of the waiting state. The
      // return below keeps the screen open with the learner's choices intact, so going back again
      // repeats the save.
      this.dialogDelegate.endWaiting(() => this.dialogDelegate.showSaveFailedDialog(toFailure(caught)));
      return;
    }
    this.dialogDelegate.endWaiting();
    this.navigatorDelegate.dismissScreen();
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
    // Level 0 is offered as well, hence the extra item: a maxLevel of 3 gives 0, 1, 2 and 3.
    const levels = Array.from({ length: maxLevel + 1 }, (_, level) => level);
    this.navigatorDelegate.showSelectionMenu(
      {
        title: delegateStrings.select,
        selectedIds: [this.settings[threshold]],
        items: new Map(
          levels.map((level) => [
            level,
            {
              testID: `SELECT_LEVEL_BTN_BY_LEVEL_${level}`,
              text: `${strings.Level} ${level}`,
              onPress: () => {
                // The press comes later, outside the call that built the menu, so it needs an
                // action of its own. It changes only the model.
                runInAction(() => {
                  this.settings[threshold] = level;
                });
                this.navigatorDelegate.dismissLightBox();
              },
            },
          ]),
        ),
      },
      SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES,
    );
  }
}
