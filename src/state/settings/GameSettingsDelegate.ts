import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { ObservableUser } from "../user/ObservableUser";
import type { ObservableUserStore } from "../user/ObservableUserStore";

type GameSettings = NonNullable<ObservableUser["gameSettings"]>;

interface SaveCallbacks {
  onSaving?(): void;
  onSuccess?(): void;
  onFail?(failure: Failure): void;
}

export class GameSettingsDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: ObservableUserStore,
  ) {}

  getCurrentSettings(): GameSettings {
    return this.userStore.currentUser?.gameSettings ?? config.user.gameSettings;
  }

  save({ gameMode, playWithSpeak, soundEffects }: GameSettings, callbacks: SaveCallbacks = {}): void {
    const dataValue = { gameMode, playWithSpeak, soundEffects };
    const extraData = [{ dataName: UserExtraDataName.GLOBAL_GAME_SETTINGS, dataValue }];
    this.eventBus.pubsub(
      createAction(ActionType.USER__EDIT, { user: { extraData } }),
      group(
        on(ActionType.USER__EDITING, () => callbacks.onSaving?.()),
        once(ActionType.USER__EDIT_SUCCEEDED, () => callbacks.onSuccess?.()),
        once<Failure>(ActionType.USER__EDIT_FAILED, (failure) => callbacks.onFail?.(failure)),
      ),
    );
  }
}
