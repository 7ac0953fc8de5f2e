import { observable, runInAction, toJS } from "mobx";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { delegateStrings } from "@/ui-framework/delegates/delegateStrings";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { Choices } from "./GameSettingRow";

/** Reads and stores the settings of a screen. */
export interface SettingsKeeper<Settings> {
  getCurrentSettings(): Settings;
  saveSettings(settings: Settings, onProgress?: () => void): Promise<unknown>;
}

/** Holds what the learner has chosen so far. Nothing of it is stored before the screen is left. */
export class ObservableSettingsScreen<Settings extends object> extends ObservableScreen {
  readonly settings: Settings;

  constructor(settings: Settings) {
    super();
    this.settings = observable({ ...settings });
  }
}

interface Menu<Value> {
  title?: string;
  /** Of the row that opens it. */
  name: string;
  choices: Choices<Value>;
  selected: Value;
  getChoiceId(value: Value): string;
  onSelect(value: Value): void;
}

/** The choices stay on the screen until it is left: that saves them. */
export class GameSettingsScreenDelegate<Settings extends object> {
  private readonly settingSaveDelegate: SettingSaveDelegate;

  constructor(
    private readonly screen: OpenScreen<object, ObservableSettingsScreen<Settings>>,
    private readonly keeper: SettingsKeeper<Settings>,
    /** The screen has closed, and its settings are stored. */
    private readonly onSaved?: (settings: Settings) => void,
  ) {
    this.settingSaveDelegate = new SettingSaveDelegate(screen);
  }

  readonly save = (): void => {
    const settings = toJS(this.screen.observableScreen.settings);
    void this.settingSaveDelegate.leaveAfter(
      (onProgress) => this.keeper.saveSettings(settings, onProgress),
      () => this.onSaved?.(settings),
    );
  };

  readonly hasChanges = (): boolean => {
    const { settings } = this.screen.observableScreen;
    const stored = this.keeper.getCurrentSettings();
    return (Object.keys(settings) as (keyof Settings)[]).some((field) => settings[field] !== stored[field]);
  };

  change<Field extends keyof Settings>(field: Field, value: Settings[Field]): void {
    runInAction(() => {
      this.screen.observableScreen.settings[field] = value;
    });
  }

  showMenu<Value>({ title, name, choices, selected, getChoiceId, onSelect }: Menu<Value>): void {
    const { navigatorDelegate } = this.screen;
    const items = choices.map(([value, text]) => {
      const onPress = () => {
        onSelect(value);
        navigatorDelegate.dismissLightBox();
      };
      return [String(value), { testID: getChoiceId(value), text, onPress }] as const;
    });
    navigatorDelegate.showSelectionMenu({
      title: title ?? delegateStrings.select,
      desc: title ? undefined : name,
      items: new Map(items),
      selectedIds: [String(selected)],
    });
  }

  /** How long a term waits at each level, if level 1 waits that many hours. */
  readonly showIntervalsLightBox = (initialInterval: number): void =>
    this.screen.navigatorDelegate.showLightBox(
      ScreenName.INTERVALS_SCREEN,
      // New terms do not wait, and at the last level nothing comes back.
      { initialInterval, range: [1, config.spacedRepetition.maxLevel - 1] },
    );
}

/** What the view of a settings screen draws with. */
export type OpenSettings<Settings extends object, Passed = object> = OpenScreen<
  Passed,
  ObservableSettingsScreen<Settings>,
  GameSettingsScreenDelegate<Settings>
>;
