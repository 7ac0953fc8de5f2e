import { observable } from "mobx";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableVideoDetailScreen } from "@/video/detail/ObservableVideoDetailScreen";
import type { ClipGame } from "../clipGameTable";
import { ObservableCongratScreen } from "../congrat/ObservableCongratScreen";

/** What every game of a clip is drawn from. */
export abstract class ObservableClipGameScreen extends ObservableScreen {
  readonly observableCongratScreen: ObservableCongratScreen;
  readonly observableLearningTimer: ObservableLearningTimer;
  @observable accessor point = 0;
  /** The part of the points that an earlier play has brought already. */
  paidPoint = 0;

  constructor(
    readonly game: ClipGame,
    /** The clip with its player, its lines and the word that is looked up. */
    readonly observableVideoDetailScreen: ObservableVideoDetailScreen,
  ) {
    super();
    this.observableCongratScreen = new ObservableCongratScreen();
    this.observableLearningTimer = new ObservableLearningTimer(0, 0, game.learningType);
  }

  /** The lines that the learner has played, of all that there are. */
  abstract get done(): number;
  abstract get total(): number;

  /** The lines that are behind the learner. */
  get passed(): number {
    return this.done;
  }

  get isComplete(): boolean {
    return this.done >= this.total;
  }

  get isLoop(): boolean {
    return this.observableVideoDetailScreen.player.repeatsLine;
  }
}
