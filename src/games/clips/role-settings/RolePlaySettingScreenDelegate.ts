import { runInAction } from "mobx";
import type { EventBus } from "@/core/events/EventBus";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { UserSettings } from "@/validation/userSettings";
import { type ObservableRoleplaySettingScreen, SMALLEST_EXTENSION } from "./ObservableRoleplaySettingScreen";

type Setting = "hidePrepositions" | "hideNouns" | "hideVerbs" | "hideAll" | "isExtendTime";

const LARGEST_EXTENSION = 100;

/** Every change shows, and is stored, at once. */
export class RolePlaySettingScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableRoleplaySettingScreen,
    private readonly onChange?: () => void,
  ) {}

  toggle(setting: Setting): void {
    void this.change({ [setting]: !this.model[setting] });
  }

  readonly increaseTime = (): void => this.changeTime(SMALLEST_EXTENSION);
  readonly decreaseTime = (): void => this.changeTime(-SMALLEST_EXTENSION);

  private changeTime(step: number): void {
    const time = this.model.extendTime + step;
    if (time >= SMALLEST_EXTENSION && time <= LARGEST_EXTENSION) void this.change({ extendTime: time });
  }

  /** The settings are stored under the names that the model has for them. */
  private async change(settings: Partial<UserSettings>): Promise<void> {
    runInAction(() => Object.assign(this.model, settings));
    try {
      await saveUserSettings(this.eventBus, settings);
    } catch {
      // The game goes on with what is stored.
      return;
    }
    this.onChange?.();
  }
}
