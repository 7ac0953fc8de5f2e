import { runInAction, toJS } from "mobx";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import type { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import type { Choices } from "./GameSettingRow";
import type { ObservableSettingsScreen } from "./ObservableSettingsScreen";
import type { SettingsKeeper } from "./SettingsKeeper";

/** The choices stay on the screen until it is left: that saves them. */
export class GameSettingsScreenDelegate<Settings extends object> {
  constructor(
    private readonly screen: ObservableSettingsScreen<Settings>,
    private readonly keeper: SettingsKeeper<Settings>,
    private readonly settingSaveDelegate: SettingSaveDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly onSaved?: (settings: Settings) => void,
  ) {}

  readonly save = (): void => {
    const settings = toJS(this.screen.settings);
    void this.settingSaveDelegate.leaveAfter(
      (onProgress) => this.keeper.saveSettings(settings, onProgress),
      () => this.onSaved?.(settings),
    );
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
    this.navigatorDelegate.showSelectionMenu({
      title,
      items: new Map(items),
      selectedIds: [String(selected)],
    });
  }

  /** How long a term waits at each level, if level 1 waits that many hours. */
  readonly showIntervalsLightBox = (initialInterval: number): void =>
    this.navigatorDelegate.showLightBox(
      ScreenName.INTERVALS_SCREEN,
      // New terms do not wait, and at the last level nothing comes back.
      { initialInterval, range: [1, config.spacedRepetition.maxLevel - 1] },
    );
}
