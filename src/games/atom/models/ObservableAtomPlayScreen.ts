import { type IObservableArray, observable, observableRef } from "mobx";
import type { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { ObservableScreenLayout } from "@/ui-framework/models/ObservableScreenLayout";
import type { ObservableAtomGameState } from "./ObservableAtomGameState";
import type { ObservableAtomGameStats } from "./ObservableAtomGameStats";
import type { ObservableAtomQuestion } from "./ObservableAtomQuestion";
import type { ObservableOrigin } from "./ObservableOrigin";
import type { ObservableParticle } from "./ObservableParticle";

/** `Shell` and `Arc` are the models of what the game draws around the nucleus. */
export class ObservableAtomPlayScreen<Shell extends object, Arc extends object> extends ObservableScreen {
  @observableRef accessor gameState: ObservableAtomGameState;
  @observableRef accessor gameStats: ObservableAtomGameStats;
  @observable accessor noMoreVocabulary: boolean;
  /** Reset for each term. */
  @observableRef accessor question: ObservableAtomQuestion;
  @observableRef accessor origin: ObservableOrigin;
  @observableRef accessor shells: IObservableArray<Shell>;
  /** Replaced whole for each term. */
  @observableRef accessor particles: IObservableArray<ObservableParticle>;
  /** What is highlighted. */
  @observableRef accessor arcs: IObservableArray<Arc>;

  /** @param screenLayout the one that the nucleus is placed in */
  constructor(
    gameState: ObservableAtomGameState,
    gameStats: ObservableAtomGameStats,
    noMoreVocabulary: boolean,
    question: ObservableAtomQuestion,
    origin: ObservableOrigin,
    shells: IObservableArray<Shell>,
    particles: IObservableArray<ObservableParticle>,
    arcs: IObservableArray<Arc>,
    componentId: string,
    screenName: ScreenName,
    screenLayout: ObservableScreenLayout,
    readonly observableLearningTimer?: ObservableLearningTimer,
  ) {
    super(componentId, screenName, null, screenLayout);
    this.gameState = gameState;
    this.gameStats = gameStats;
    this.noMoreVocabulary = noMoreVocabulary;
    this.question = question;
    this.origin = origin;
    this.shells = shells;
    this.particles = particles;
    this.arcs = arcs;
  }
}
