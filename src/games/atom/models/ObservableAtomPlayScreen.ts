/*
 * Holds the observable state of a running atom game: its flags and stats, the nucleus, what is
 * drawn around it and the current question. The constructor takes the question, the vocabulary
 * flag and an optional timer; the rest starts fresh with each instance.
 */
import { observable, observableRef } from "mobx";
import { config } from "@/core/config/config";
import type { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableAtomGameStats } from "./ObservableAtomGameStats";
import type { ObservableAtomQuestion } from "./ObservableAtomQuestion";
import { ObservableOrigin } from "./ObservableOrigin";
import type { ObservableParticle } from "./ObservableParticle";

class ObservableAtomGameState {
  /**
   * Set when the moves run out. `showResult` is for the other end, when the words do.
   */
  @observable accessor gameOver = false;
  @observable accessor waitingForFetching = false;
  @observable accessor showResult = false;
}

interface Values {
  question: ObservableAtomQuestion;
  noMoreVocabulary?: boolean;
  /** Left out where the time does not count as learning. */
  observableLearningTimer?: ObservableLearningTimer;
}

/** `Shell` and `Arc` are the models of what the game draws around the nucleus. */
export class ObservableAtomPlayScreen<Shell extends object, Arc extends object> extends ObservableScreen {
  readonly observableLearningTimer: ObservableLearningTimer | undefined;
  readonly gameState = new ObservableAtomGameState();
  readonly gameStats = new ObservableAtomGameStats();
  /**
   * Field initialisers run after `super()`, so the layout of the base class is there by now. The
   * origin must read this very layout to follow the screen.
   */
  readonly origin = new ObservableOrigin(this.screenLayout, config.atom);
  /**
   * The array itself stays for the life of the model, so change its contents. It is shallow and
   * leaves the shells as they are.
   */
  readonly shells = observable.array<Shell>([], { deep: false });
  /** Replaced whole for each term. */
  @observableRef accessor particles = observable.array<ObservableParticle>([], { deep: false });
  /** What is highlighted. */
  readonly arcs = observable.array<Arc>([], { deep: false });
  /**
   * Once the queue is empty, true ends the game with the result and false makes it wait for more
   * terms.
   */
  @observable accessor noMoreVocabulary: boolean;
  /** Reset for each term. */
  @observableRef accessor question: ObservableAtomQuestion;

  constructor({ question, noMoreVocabulary = false, observableLearningTimer }: Values) {
    super();
    this.question = question;
    this.noMoreVocabulary = noMoreVocabulary;
    this.observableLearningTimer = observableLearningTimer;
  }
}
