/*
 * Holds the learner's role-play settings for the screen and saves a change as soon as it is made.
 * The model copies the settings when it is built. Toggles and time steps both end in one private
 * method, which shows the new value, waits for the save, and then either tells the opener or puts
 * the last stored value back. Field names differ between model and settings, so a table translates
 * them on the way out.
 */
import { observable, runInAction } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

interface RolePlaySettingParams {
  /** Follows each change, once the learner's settings have it. */
  onChange?(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LIGHT_BOX_ROLE_SETTING_SCREEN]: RolePlaySettingParams;
  }
}

const SMALLEST_EXTENSION = 25;

export class ObservableRolePlaySettingScreen extends ObservableScreen {
  @observable accessor hidePrepositions: boolean;
  @observable accessor hideNouns: boolean;
  @observable accessor hideVerbs: boolean;
  @observable accessor hideAllWord: boolean;
  @observable accessor isExtendTime: boolean;
  /** Per cent. */
  @observable accessor timeExtend: number;
  /** The last change could not be stored, and was taken back. */
  @observable accessor hasFailed = false;

  constructor(settings: LearnerSettings) {
    super();
    this.hidePrepositions = settings.hidePrepositions;
    this.hideNouns = settings.hideNouns;
    this.hideVerbs = settings.hideVerbs;
    this.hideAllWord = settings.hideAll;
    this.isExtendTime = settings.isExtendTime;
    // A missing extension and one of 0 both become 25, so the time steps start from a value inside
    // their range.
    this.timeExtend = settings.extendTime || SMALLEST_EXTENSION;
  }
}

/** What the fields of the model are called among the learner's settings. */
const storedNames = {
  hidePrepositions: "hidePrepositions",
  hideNouns: "hideNouns",
  hideVerbs: "hideVerbs",
  hideAllWord: "hideAll",
  isExtendTime: "isExtendTime",
  timeExtend: "extendTime",
} as const;

type Field = keyof typeof storedNames;

const LARGEST_EXTENSION = 100;

/** Every change shows, and is stored, at once. */
export class RolePlaySettingScreenDelegate {
  /** What the game uses, of the fields that were touched. */
  private readonly stored = new Map<Field, boolean | number>();

  constructor(private readonly screen: OpenScreen<RolePlaySettingParams, ObservableRolePlaySettingScreen>) {}

  toggle(setting: Exclude<Field, "timeExtend">): void {
    void this.change(setting, !this.screen.observableScreen[setting]);
  }

  readonly increaseTime = (): void => this.changeTime(SMALLEST_EXTENSION);
  readonly decreaseTime = (): void => this.changeTime(-SMALLEST_EXTENSION);

  private changeTime(step: number): void {
    const time = this.screen.observableScreen.timeExtend + step;
    // Steps of 25 give 25, 50, 75 and 100. At 100 a further step would make 125, at 25 a step down
    // would make 0, and both are dropped without a save.
    if (time >= SMALLEST_EXTENSION && time <= LARGEST_EXTENSION) void this.change("timeExtend", time);
  }

  private async change(field: Field, value: boolean | number): Promise<void> {
    const { stored } = this;
    const { eventBus, observableScreen: model, passedProps } = this.screen;
    // One action sets the value and the failure flag together, so observers don't see the one
    // without the other.
    const show = (shown: boolean | number | undefined, hasFailed: boolean) =>
      runInAction(() => Object.assign(model, { [field]: shown, hasFailed }));
    // The first touch keeps the old value. This has to come before the new one is shown, or a
    // failed save would have nothing to go back to.
    if (!stored.has(field)) stored.set(field, model[field]);
    show(value, false);
    try {
      await saveUserSettings(eventBus, { [storedNames[field]]: value });
    } catch {
      show(stored.get(field), true);
      return;
    }
    // From here on a later failure goes back to this value, not to the one the screen opened with.
    stored.set(field, value);
    passedProps.onChange?.();
  }
}
