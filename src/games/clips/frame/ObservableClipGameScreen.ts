import { computed, observable, observableRef } from "mobx";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableVideoDetailScreen } from "@/video/detail/ObservableVideoDetailScreen";
import type { ClipGame } from "../clipGameTable";
import { ObservableCongratScreen } from "../congrat/CongratScreenDelegate";

/** What every game of a clip is drawn from. */
export abstract class ObservableClipGameScreen extends ObservableScreen {
  readonly observableCongratScreen = new ObservableCongratScreen();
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
    this.observableLearningTimer = new ObservableLearningTimer({ learningType: game.learningType });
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

/** A game that asks one question for each line. */
export class ObservableClipQuestionScreen<Question> extends ObservableClipGameScreen {
  @observableRef accessor questions: readonly Question[] = [];
  /** The number of questions passed. */
  @observable accessor gameIdx = 0;
  /** The wrong tries at the question. */
  @observable accessor reTryTimes = 0;
  /** Whether the answer was found, once the question is over. */
  @observable accessor result: boolean | undefined;

  get done(): number {
    return this.gameIdx;
  }

  get total(): number {
    return this.questions.length;
  }

  @computed get question(): Question | undefined {
    return this.questions[this.gameIdx];
  }
}

/** A game whose questions are said aloud, and may be left out. */
export class ObservableSpokenClipScreen<Question> extends ObservableClipQuestionScreen<Question> {
  /** The questions that were answered, by their places. */
  readonly strArr = observable.set<number>();

  override get done(): number {
    return this.strArr.size;
  }

  /** With those that were left out. */
  override get passed(): number {
    return Math.max(this.gameIdx, this.done);
  }
}
