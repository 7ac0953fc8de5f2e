import { observable, observableRef, runInAction } from "mobx";
import type { EventBus } from "@/core/events/EventBus";
import type { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ChoiceSetting } from "./ChoiceSetting";

export class ObservableChoiceScreen<Value> extends ObservableScreen {
  /** What the learner has picked; stored when the screen is left. */
  @observableRef accessor choice: Value;
  @observable accessor searchText = "";

  constructor(
    /** The value that is stored now. */
    readonly opening: Value,
  ) {
    super();
    this.choice = opening;
  }
}

export class ChoiceScreenDelegate<Value> {
  constructor(
    private readonly setting: ChoiceSetting<Value>,
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableChoiceScreen<Value>,
    private readonly settingSaveDelegate: SettingSaveDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  choose = (value: Value): void =>
    runInAction(() => {
      this.observableScreen.choice = value;
    });

  /** Leaving is saving. */
  save = (): void => {
    const { choice, opening } = this.observableScreen;
    const { savesAlways = false, toSettings, onSaved } = this.setting;
    if (choice === opening && !savesAlways) {
      this.navigatorDelegate.dismissScreen();
      return;
    }
    void this.settingSaveDelegate.saveAndLeave(toSettings(choice), () => onSaved?.(choice, this.eventBus));
  };
}
