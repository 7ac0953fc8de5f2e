import { action, type IObservableArray, observable, observableRef } from "mobx";
import { config } from "@/core/config/config";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import { random } from "@/platform/random";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableOrigin, type Point } from "./ObservableOrigin";

export enum AtomShellType {
  INNER = "INNER",
  OUTER = "OUTER",
}

/** One of the two circles on which the letters lie. */
export class ObservableShell {
  readonly shellType: AtomShellType;
  readonly diameter: number;
  /** How many letters it takes. */
  readonly capacity: number;
  @observable accessor highlightColor: string | undefined;

  constructor(
    private readonly origin: ObservableOrigin,
    { shellType, diameter, capacity }: Pick<ObservableShell, "shellType" | "diameter" | "capacity">,
  ) {
    this.shellType = shellType;
    this.diameter = diameter;
    this.capacity = capacity;
  }

  /** Its centre. */
  get position(): Point {
    return this.origin.position;
  }
}

/** One letter to drag. */
export class ObservableParticle {
  readonly id = random.uuid();
  readonly character: string;
  @observable accessor enabled = true;
  /** Its top left corner. */
  @observableRef accessor position: Point;
  /** Where it is dragged to. */
  @observableRef accessor newPosition: Point | undefined;
  @observable accessor shellType: AtomShellType;
  /** Its place among the particles of its shell. */
  @observable accessor index: number;
  @observable accessor color: "normal" | "picked" = "normal";

  constructor({
    character,
    position,
    shellType,
    index,
  }: Pick<ObservableParticle, "character" | "position" | "shellType" | "index">) {
    this.character = character;
    this.position = position;
    this.shellType = shellType;
    this.index = index;
  }
}

/** Joins two letters that belong together, along their shell. */
export interface Arc {
  fromPosition: Point;
  toPosition: Point;
  radius: number;
}

export class ObservableAtomQuestion {
  /**
   * The text with the answer replaced by as many underscores as it has characters. Underscores of the text itself
   * are escaped with a backslash.
   */
  @observable accessor textWithUnderscores = "";
  @observable accessor answer = "";
  /** Shown under the gap. */
  @observable accessor hint = "";
  /** The characters handed out: those of the answer, and maybe more. */
  @observableRef accessor characterPool: IObservableArray<string> = observable.array();

  /** All at once, so that a view never shows a new text with the old answer's length. */
  @action reset(
    textWithUnderscores: string,
    answer: string,
    hint: string,
    characterPool: IObservableArray<string>,
  ): void {
    this.textWithUnderscores = textWithUnderscores;
    this.answer = answer;
    this.hint = hint;
    this.characterPool = characterPool;
  }
}

export class ObservableAtomGameStats {
  /** Shown on the nucleus. A term built right brings as many new moves as it has letters. */
  @observable accessor remainingMoves = 10;
  @observable accessor score = 0;
  /** Terms built right. */
  @observable accessor correctCount = 0;
}

class ObservableAtomGameState {
  @observable accessor gameOver = false;
  @observable accessor waitingForFetching = false;
  @observable accessor showResult = false;
}

/** What is played on, in the game and in its tutorial. */
export class ObservableAtomPlayScreen extends ObservableScreen {
  readonly observableLearningTimer = new ObservableLearningTimer({ maxTime: config.maxTime.atom });
  readonly gameState = new ObservableAtomGameState();
  readonly gameStats = new ObservableAtomGameStats();
  readonly question = new ObservableAtomQuestion();
  readonly origin = new ObservableOrigin(this.screenLayout, config.atom);
  readonly shells = observable.array<ObservableShell>([], { deep: false });
  /** Replaced whole for each term. */
  readonly particles = observable.array<ObservableParticle>([], { deep: false });
  /** What is highlighted. */
  readonly arcs = observable.array<Arc>([], { deep: false });
  @observable accessor noMoreVocabulary = false;
}
