import { runInAction, toJS } from "mobx";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { LessonScreenStyle } from "@/ui-framework/styles/LessonScreenStyle";
import type { ObservableSettingsScreen } from "./ObservableSettingsScreen";
import type { Choices } from "./SettingRow";
import type { SettingsKeeper } from "./SettingsKeeper";

/** The choices stay on the screen until it is left: that saves them. */
export class SettingsScreenDelegate<Settings extends object> {
  private isSaving = false;

  constructor(
    private readonly screen: ObservableSettingsScreen<Settings>,
    private readonly keeper: SettingsKeeper<Settings>,
    private readonly requestDialogs: RequestDialogs,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly onSaved?: (settings: Settings) => void,
  ) {}

  /** Closes the screen once all is stored. After a failure the learner may stay, with what was chosen, or leave. */
  readonly save = (): void => {
    if (this.isSaving) return;
    this.isSaving = true;
    let isWaiting = false;
    const settings = toJS(this.screen.settings);
    this.keeper.saveSettings(settings, {
      onSaving: () => {
        isWaiting = true;
        this.requestDialogs.showWaiting(delegateStrings.saving);
      },
      onSaveSucceeded: () => {
        if (isWaiting) this.requestDialogs.dismiss();
        this.navigatorDelegate.dismissScreen();
        this.onSaved?.(settings);
      },
      onSaveFailed: (failure) => {
        this.isSaving = false;
        this.requestDialogs.showNotSaved(failure, () => this.navigatorDelegate.dismissScreen());
      },
    });
  };

  change<Field extends keyof Settings>(field: Field, value: Settings[Field]): void {
    runInAction(() => {
      this.screen.settings[field] = value;
    });
  }

  showMenu<Value>(
    choices: Choices<Value>,
    selected: Value,
    getChoiceId: (value: Value) => string,
    onSelect: (value: Value) => void,
    title = delegateStrings.select,
  ): void {
    const items = choices.map(([value, text]) => {
      const onPress = () => {
        onSelect(value);
        this.navigatorDelegate.dismissLightBox();
      };
      return [String(value), { testID: getChoiceId(value), text, onPress }] as const;
    });
    this.navigatorDelegate.showSelectionMenu(
      { title, items: new Map(items), selectedIds: [String(selected)] },
      LessonScreenStyle.LIGHT_BOX_SCREEN_STYLES,
    );
  }

  /** How long a term waits at each level, if level 1 waits that many hours. */
  readonly showIntervalsLightBox = (initialInterval: number): void =>
    this.navigatorDelegate.showLightBox(
      ScreenName.INTERVALS_SCREEN,
      // New terms do not wait, and at the last level nothing comes back.
      { initialInterval, range: [1, config.spacedRepetition.maxLevel - 1] },
      LessonScreenStyle.LIGHT_BOX_SCREEN_STYLES,
    );
}
