/*
 * Reads the game settings of the current user, or the configured defaults, and saves new ones over
 * the event bus. Saving returns at once and tells its outcome only through the optional callbacks,
 * of which either the one for success or the one for failure is called at the end.
 */
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { config } from "@/core/config/config";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { ObservableUser } from "../user/ObservableUser";
import type { ObservableUserStore } from "../user/ObservableUserStore";
import { saveUserSettings } from "./saveUserSettings";

type GameSettings = NonNullable<ObservableUser["gameSettings"]>;

interface GameSettingsCallbacks {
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

  save({ gameMode, playWithSpeak, soundEffects }: GameSettings, callbacks: GameSettingsCallbacks = {}): void {
    const settings = { [UserExtraDataName.GLOBAL_GAME_SETTINGS]: { gameMode, playWithSpeak, soundEffects } };
    // Both handlers sit in one then, so an error thrown by onSuccess does not reach onFail and
    // make a finished save look failed.
    saveUserSettings(this.eventBus, settings, { onProgress: callbacks.onSaving }).then(
      () => callbacks.onSuccess?.(),
      (caught) => callbacks.onFail?.(toFailure(caught)),
    );
  }
}
