import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { once } from "@/core/events/once";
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
    this.change(setting, !this.model[setting]);
  }

  readonly increaseTime = (): void => this.changeTime(SMALLEST_EXTENSION);
  readonly decreaseTime = (): void => this.changeTime(-SMALLEST_EXTENSION);

  private changeTime(step: number): void {
    const time = this.model.extendTime + step;
    if (time >= SMALLEST_EXTENSION && time <= LARGEST_EXTENSION) this.change("extendTime", time);
  }

  /** The settings are stored under the names that the model has for them. */
  private change(dataName: Setting | "extendTime", dataValue: boolean | number): void {
    runInAction(() => Object.assign(this.model, { [dataName]: dataValue }));
    this.eventBus.pubsub(
      createAction(ActionType.USER__EDIT, { user: { extraData: [{ dataName, dataValue }] } }),
      once(ActionType.USER__EDIT_SUCCEEDED, () => this.onChange?.()),
    );
  }
}
