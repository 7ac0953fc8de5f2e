/*
 * Builds the delegates and sounds that games share, from the event bus, store and observer of the
 * screen factory. The learning timer gets a learning info delegate with a game-styled dialog
 * delegate of its own, while sounds come as functions that look up the learner's setting.
 */
import { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { rewardSounds } from "@/gamification/rewards/rewardSounds";
import { GameSettingsDelegate } from "@/state/settings/GameSettingsDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { LearningTimerDelegate } from "../timer/LearningTimerDelegate";
import type { ObservableLearningTimer } from "../timer/ObservableLearningTimer";
import { gameScreenStyles } from "./gameScreenStyles";

/** What every game needs, whether it reviews a skill or not. */
export class GameFactory<Passed = object> extends ScreenFactory<Passed> {
  /**
   * Uses the light box styles of games in place of a choice by the caller.
   */
  createGameDialogDelegate(): DialogDelegate {
    return this.createDialogDelegate(gameScreenStyles.lightBoxes);
  }

  /**
   * The timer stays the caller's object, so what the delegate does to it can be observed there.
   */
  createLearningTimerDelegate(timer: ObservableLearningTimer): LearningTimerDelegate {
    const learningInfoDelegate = new LearningInfoDelegate(
      this.createGameDialogDelegate(),
      this.eventBus,
      this.props.rootStore,
    );
    return new LearningTimerDelegate(this.observer, timer, learningInfoDelegate);
  }

  createPlayGameWin(): () => void {
    return this.createSound("playGreatReward");
  }

  /** Silent when the learner has switched the sounds of games off. */
  protected createSound(name: keyof typeof rewardSounds): () => void {
    const settings = new GameSettingsDelegate(this.eventBus, this.props.rootStore.userStore);
    // The setting is read at each play and not when the function is made, so a switch during a
    // game takes effect. An unset value counts as on.
    return () => {
      if (settings.getCurrentSettings().soundEffects !== false) rewardSounds[name]();
    };
  }
}
