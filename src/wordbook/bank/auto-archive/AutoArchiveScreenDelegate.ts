import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { ObservableAutoArchiveScreen } from "./ObservableAutoArchiveScreen";

type Threshold = "spacedRepetitionLevelThreshold" | "writingLevelThreshold";

/** Lets the learner say when a word is known well enough to be put away. */
export class AutoArchiveScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableAutoArchiveScreen,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  /** Closes the screen once everything is saved. */
  readonly save = (): void => {
    const { autoArchiveEnabled, spacedRepetitionLevelThreshold, writingLevelThreshold } = this.model;
    const dataValue = { autoArchiveEnabled, spacedRepetitionLevelThreshold, writingLevelThreshold };
    const extraData = [{ dataName: UserExtraDataName.GLOBAL_AUTO_ARCHIVE, dataValue }];
    this.eventBus.pubsub(
      createAction(ActionType.USER__EDIT, { user: { extraData } }),
      group(
        on(ActionType.USER__EDITING, () => this.dialogDelegate.showSavingDialog()),
        once(ActionType.USER__EDIT_SUCCEEDED, () => {
          this.dialogDelegate.dismiss();
          this.navigatorDelegate.dismissScreen();
        }),
        once(ActionType.USER__EDIT_FAILED, (failure: Failure) => {
          this.dialogDelegate.dismiss();
          this.dialogDelegate.showSaveFailedDialog(failure);
        }),
      ),
    );
  };

  readonly setEnabled = (isEnabled: boolean): void =>
    runInAction(() => {
      this.model.autoArchiveEnabled = isEnabled;
    });

  readonly showLevelMenuForSpacedRepetition = (): void =>
    this.showLevelMenu("spacedRepetitionLevelThreshold", config.spacedRepetition.maxLevel);

  readonly showLevelMenuForWriting = (): void =>
    this.showLevelMenu("writingLevelThreshold", config.writing.maxLevel);

  private showLevelMenu(threshold: Threshold, maxLevel: number): void {
    const levels = Array.from({ length: maxLevel + 1 }, (_, level) => level);
    this.navigatorDelegate.showSelectionMenu(
      {
        title: delegateStrings.select,
        selectedIds: [this.model[threshold]],
        items: new Map(
          levels.map((level) => [
            level,
            {
              testID: `SELECT_LEVEL_BTN_BY_LEVEL_${level}`,
              text: `${strings.Level} ${level}`,
              onPress: () => {
                runInAction(() => {
                  this.model[threshold] = level;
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
