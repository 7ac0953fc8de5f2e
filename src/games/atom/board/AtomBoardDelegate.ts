import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import type { Observer } from "@/core/observer/Observer";
import { shuffle } from "@/core/utils/shuffle";
import { ObservableElasticScaleCommand } from "@/exercises/commands/ObservableElasticScaleCommand";
import { random } from "@/platform/random";
import { getRandomInt } from "../../framework/getRandomInt";
import { AtomShellType } from "../AtomShellType";
import type { ObservableOrigin } from "../models/ObservableOrigin";
import { ObservableParticle } from "../models/ObservableParticle";
import type { Point } from "../models/Point";
import { AtomAnswerDelegate } from "./AtomAnswerDelegate";
import { AtomArcDelegate } from "./AtomArcDelegate";
import type { AtomBoard } from "./AtomBoard";
import { AtomParticleDelegate } from "./AtomParticleDelegate";
import { ObservableShell } from "./ObservableShell";

const { particleSize: atomShellDelegateParticleSize } = config.atom;

export class AtomShellDelegate {
  constructor(private readonly board: AtomBoard) {}

  /** The shell on which a letter lies. Half of it may stand out on either side. */
  getShellByPosition({ x, y }: Point): ObservableShell | undefined {
    const { origin, shells } = this.board;
    const center = origin.position;
    const distance = Math.hypot(
      x + atomShellDelegateParticleSize / 2 - center.x,
      y + atomShellDelegateParticleSize / 2 - center.y,
    );
    return shells.find(
      ({ diameter }) =>
        distance >= diameter / 2 - atomShellDelegateParticleSize / 2 &&
        distance < diameter / 2 + atomShellDelegateParticleSize / 2,
    );
  }

  highlightShell(shellType: AtomShellType, color: string): void {
    runInAction(() => {
      for (const shell of this.board.shells) if (shell.shellType === shellType) shell.highlightColor = color;
    });
  }

  unhighlightShells(): void {
    runInAction(() => {
      for (const shell of this.board.shells) shell.highlightColor = undefined;
    });
  }
}

const { innerShellDiameter, outerShellDiameter } = config.atom;

class ShellFactory {
  make(origin: ObservableOrigin): [inner: ObservableShell, outer: ObservableShell] {
    return [
      new ObservableShell(origin, AtomShellType.INNER, innerShellDiameter, undefined, 10),
      new ObservableShell(origin, AtomShellType.OUTER, outerShellDiameter, undefined, 20),
    ];
  }
}

const { particleSize } = config.atom;

class ParticleFactory {
  /** The letters lie on the nucleus until they are spread. */
  make(characters: readonly string[], originPosition: Point): ObservableParticle[] {
    const counts = { [AtomShellType.INNER]: 0, [AtomShellType.OUTER]: 0 };
    const position = {
      x: originPosition.x - particleSize / 2,
      y: originPosition.y - particleSize / 2,
    };
    return characters.map((character) => {
      const shellType = this.getBiasedRandomShellTypes();
      const index = counts[shellType]++;
      return new ObservableParticle(random.uuid(), true, character, position, shellType, index, "normal");
    });
  }

  /** The outer shell has more room. */
  getBiasedRandomShellTypes(): AtomShellType {
    return getRandomInt(0, 3) === 3 ? AtomShellType.INNER : AtomShellType.OUTER;
  }
}

class AtomOriginDelegate {
  constructor(private readonly board: AtomBoard) {}

  bounceOrigin(): void {
    const command = new ObservableElasticScaleCommand({ scaleX: 1.5, scaleY: 1.5 }, { scaleX: 1, scaleY: 1 });
    runInAction(() => this.board.origin.commandList.commands.push(command));
  }
}

/** Lets the learner put the letters of a word in order. The game and its tutorial say what comes after it. */
export abstract class AtomBoardDelegate {
  private readonly particleFactory = new ParticleFactory();
  private readonly shellFactory = new ShellFactory();
  private readonly originDelegate: AtomOriginDelegate;
  private readonly particleDelegate: AtomParticleDelegate;
  private readonly shellDelegate: AtomShellDelegate;
  private readonly answerDelegate: AtomAnswerDelegate;
  private readonly arcDelegate: AtomArcDelegate;

  constructor(
    protected readonly observer: Observer,
    protected readonly screen: AtomBoard,
  ) {
    this.originDelegate = new AtomOriginDelegate(screen);
    this.particleDelegate = new AtomParticleDelegate(observer, screen);
    this.shellDelegate = new AtomShellDelegate(screen);
    this.answerDelegate = new AtomAnswerDelegate(screen, this.particleDelegate);
    this.arcDelegate = new AtomArcDelegate(observer, screen, this.answerDelegate);
  }

  initializeShellsAndParticles(): void {
    runInAction(() => this.screen.shells.replace(this.shellFactory.make(this.screen.origin)));
    this.layOutQuestion();
    this.observer.reaction(
      () => this.screen.particles.find(({ newPosition }) => newPosition)?.newPosition,
      (position) => this.highlightShellAt(position),
    );
  }

  autoUnhighlightArcsOnOriginPositionChange(): void {
    this.arcDelegate.autoUnhighlightArcsOnOriginPositionChange();
  }

  autoMoveParticlesOnOriginPositionChange(): void {
    this.observer.reaction(
      () => this.screen.origin.position,
      () => {
        this.particleDelegate.settle();
        if (this.particleDelegate.isSpread) this.arcDelegate.resetHighlightArcs();
      },
    );
  }

  readonly getShellByPosition = (position: Point): ObservableShell | undefined =>
    this.shellDelegate.getShellByPosition(position);

  readonly isMaxReached = ({ shellType, capacity }: ObservableShell): boolean =>
    this.particleDelegate.getRing(shellType).length >= capacity;

  readonly transferParticleToSameShell = (particle: ObservableParticle, position: Point): void =>
    this.endMove(this.particleDelegate.moveTo(particle, particle.shellType, position));

  readonly transferParticleToAnotherShell = (
    particle: ObservableParticle,
    { shellType }: ObservableShell,
    position: Point,
  ): void => this.endMove(this.particleDelegate.moveTo(particle, shellType, position));

  /** The way without dragging: a first touch takes a letter, a second one puts it behind the letter touched. */
  readonly pickParticle = (particle: ObservableParticle): void => {
    const { particles, shells } = this.screen;
    const picked = particles.find(({ color }) => color === "picked");
    runInAction(() => {
      if (picked) picked.color = "normal";
      else particle.color = "picked";
    });
    if (!picked || picked === particle) return;
    const shell = shells.find(({ shellType }) => shellType === particle.shellType);
    if (picked.shellType === particle.shellType || (shell && !this.isMaxReached(shell)))
      this.endMove(this.particleDelegate.moveAfter(picked, particle));
  };

  protected layOutQuestion(): void {
    const { question, origin, particles } = this.screen;
    runInAction(() => {
      // A word that lies ready before the first move would be gone without its points.
      do particles.replace(this.particleFactory.make(shuffle(question.characterPool), origin.position));
      while (this.answerDelegate.isComplete());
    });
    this.particleDelegate.spreadParticlesByIndices(() => this.checkAnswer(false));
  }

  /** @param award false when the letters fell into place by themselves */
  protected checkAnswer(award: boolean): void {
    this.arcDelegate.resetHighlightArcs();
    if (this.answerDelegate.isComplete()) {
      runInAction(() => {
        for (const particle of this.screen.particles) particle.enabled = false;
      });
      // The arcs around the whole word are seen before it flies back.
      this.particleDelegate.spreadParticlesByIndices(() => this.onAnswerCorrect(award));
    } else if (this.screen.gameStats.remainingMoves <= 0) this.onOutOfMoves();
  }

  protected onAnswerCorrect(award: boolean): void {
    const { gameStats, particles } = this.screen;
    this.particleDelegate.moveAllParticlesToOrigin(() => {
      if (award)
        runInAction(() => {
          gameStats.remainingMoves += particles.length;
          gameStats.score += particles.length;
          gameStats.correctCount++;
        });
      this.next();
    });
    this.originDelegate.bounceOrigin();
    this.arcDelegate.unhighlightArcs();
  }

  protected abstract next(): void;
  protected abstract onOutOfMoves(): void;

  private endMove(isMoved: boolean): void {
    if (!isMoved) return;
    runInAction(() => {
      this.screen.gameStats.remainingMoves--;
    });
    this.checkAnswer(true);
  }

  private highlightShellAt(position: Point | undefined): void {
    const shell = position && this.getShellByPosition(position);
    this.shellDelegate.unhighlightShells();
    if (shell) this.shellDelegate.highlightShell(shell.shellType, config.atom.primaryColor);
  }
}
