import type { IObservableValue } from "mobx";
import type { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import type { ActivityState } from "@/core/enums/ActivityState";
import { LearningInfoDelegate } from "@/gamification/learning/LearningInfoDelegate";
import { LearningTimerDelegate } from "@/gamification/learning/LearningTimerDelegate";
import type { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import { AdDelegate } from "@/state/ads/AdDelegate";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { AdAfterLessonDelegate, type LessonWithAd } from "./AdAfterLessonDelegate";
import { GameSpeaker } from "./GameSpeaker";
import { type TimedScreen, TimerDelegate } from "./TimerDelegate";

/** The game mode without a countdown. */
const RELAXED: (typeof config.gameMode)[number] = "Relaxed";

/** What every game needs, whether it reviews a skill or not. */
export class GameFactory<Passed = object> extends ScreenFactory<Passed> {
  createGameDialogDelegate(): DialogDelegate {
    return this.createDialogDelegate();
  }

  createLearningTimerDelegate(timer: ObservableLearningTimer): LearningTimerDelegate {
    const learningInfoDelegate = new LearningInfoDelegate(
      this.createGameDialogDelegate(),
      this.eventBus,
      this.props.rootStore,
    );
    return new LearningTimerDelegate(this.observer, timer, learningInfoDelegate);
  }

  /** Begins at once to follow the lesson, until its screen is left. */
  createAdAfterLessonDelegate(screen: LessonWithAd, isFinished: () => boolean): AdAfterLessonDelegate {
    const delegate = new AdAfterLessonDelegate(
      this.observer,
      screen,
      new AdDelegate(this.eventBus, this.props.rootStore),
      this.createNavigatorDelegate(),
      this.createGameDialogDelegate(),
    );
    delegate.autoPrepareAd(isFinished);
    delegate.autoDisablePopGestureWhenAdRequiredToShow();
    return delegate;
  }

  /** Speaks unasked only while the learner lets games read aloud. */
  createSpeaker(speakState?: IObservableValue<ActivityState>): GameSpeaker {
    const { rootStore } = this.props;
    return new GameSpeaker(
      new SpeakDelegate(rootStore),
      rootStore.setStore,
      speakState,
      () => this.gameSettings.playWithSpeak !== false,
    );
  }

  /** Has no countdown for a learner who plays relaxed, or when it is switched off for everybody. */
  createTimerDelegate(screen: TimedScreen, isUntimed = false): TimerDelegate {
    return new TimerDelegate(
      this.observer,
      screen,
      () => !isUntimed && get("isCountdownTime") === true && this.gameSettings.gameMode !== RELAXED,
    );
  }

  private get gameSettings() {
    return this.props.rootStore.userStore.settings.gameSettings;
  }
}
