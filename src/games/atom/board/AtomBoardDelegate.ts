/*
 * Runs a round on the board: it deals the letters of a question onto two shells, takes the
 * learner's moves, checks the word after each and sends the letters back when it is built. The
 * base class owns the flow and leaves positions, shells, answers and arcs to helpers that share
 * one observable board. A move goes through endMove to checkAnswer, which leads to onAnswerCorrect
 * and next, or to onOutOfMoves. The question must be filled before initializeShellsAndParticles is
 * called, since that deals at once.
 */
import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { shuffle } from "@/core/utils/shuffle";
import { ObservableElasticScaleCommand } from "@/exercises/commands/ObservableCommandList";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { getRandomInt } from "../../framework/getRandomInt";
import { AtomAnswerDelegate } from "./AtomAnswerDelegate";
import { AtomArcDelegate } from "./AtomArcDelegate";
import { AtomParticleDelegate } from "./AtomParticleDelegate";
import {
  AtomShellType,
  type ObservableAtomPlayScreen,
  ObservableParticle,
  ObservableShell,
} from "./ObservableAtomPlayScreen";
import type { ObservableOrigin, Point } from "./ObservableOrigin";

const { innerShellDiameter, outerShellDiameter, particleSize } = config.atom;

export class AtomShellDelegate {
  constructor(private readonly board: ObservableAtomPlayScreen) {}

  /** The shell on which a letter lies. Half of it may stand out on either side. */
  getShellByPosition({ x, y }: Point): ObservableShell | undefined {
    const { origin, shells } = this.board;
    const center = origin.position;
    // The point is the top left corner of the letter, so half its size is added to measure from
    // its centre.
    const distance = Math.hypot(x + particleSize / 2 - center.x, y + particleSize / 2 - center.y);
    // The inner edge belongs to the band and the outer one does not. With letters of 44 and a
    // radius of 85, distances from 63 up to, but not including, 107 match. Between or beyond the
    // bands the result is undefined.
    return shells.find(
      ({ diameter }) =>
        distance >= diameter / 2 - particleSize / 2 && distance < diameter / 2 + particleSize / 2,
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

class ShellFactory {
  make(origin: ObservableOrigin): [inner: ObservableShell, outer: ObservableShell] {
    return [
      new ObservableShell(origin, {
        shellType: AtomShellType.INNER,
        diameter: innerShellDiameter,
        capacity: 10,
      }),
      new ObservableShell(origin, {
        shellType: AtomShellType.OUTER,
        diameter: outerShellDiameter,
        capacity: 20,
      }),
    ];
  }
}

class ParticleFactory {
  /** The letters lie on the nucleus until they are spread. */
  make(characters: readonly string[], originPosition: Point): ObservableParticle[] {
    // Counted per shell, so the indices on each run from 0 without gaps. Letters sent outer,
    // outer, inner, outer get 0, 1, 0, 2.
    const counts = { [AtomShellType.INNER]: 0, [AtomShellType.OUTER]: 0 };
    const position = {
      x: originPosition.x - particleSize / 2,
      y: originPosition.y - particleSize / 2,
    };
    return characters.map((character) => {
      const shellType = this.getBiasedRandomShellTypes();
      return new ObservableParticle({ character, position, shellType, index: counts[shellType]++ });
    });
  }

  /** The outer shell has more room. */
  getBiasedRandomShellTypes(): AtomShellType {
    return getRandomInt(0, 3) === 3 ? AtomShellType.INNER : AtomShellType.OUTER;
  }
}

class AtomOriginDelegate {
  constructor(private readonly board: ObservableAtomPlayScreen) {}

  bounceOrigin(): void {
    const command = new ObservableElasticScaleCommand({ scaleX: 1.5, scaleY: 1.5 }, { scaleX: 1, scaleY: 1 });
    runInAction(() => this.board.origin.commandList.commands.push(command));
  }
}

/** Lets the learner put the letters of a word in order. The game and its tutorial say what comes after it. */
export abstract class AtomBoardDelegate<
  Params = object,
  Board extends ObservableAtomPlayScreen = ObservableAtomPlayScreen,
> {
  private readonly particleFactory = new ParticleFactory();
  private readonly shellFactory = new ShellFactory();
  private readonly originDelegate: AtomOriginDelegate;
  private readonly particleDelegate: AtomParticleDelegate;
  private readonly shellDelegate: AtomShellDelegate;
  private readonly answerDelegate: AtomAnswerDelegate;
  private readonly arcDelegate: AtomArcDelegate;

  constructor(protected readonly screen: OpenScreen<Params, Board>) {
    const { observableScreen, observer } = screen;
    // The order matters from here on: the answer delegate needs the particle delegate, and the arc
    // delegate needs the answer delegate.
    this.originDelegate = new AtomOriginDelegate(observableScreen);
    this.particleDelegate = new AtomParticleDelegate(observer, observableScreen);
    this.shellDelegate = new AtomShellDelegate(observableScreen);
    this.answerDelegate = new AtomAnswerDelegate(observableScreen, this.particleDelegate);
    this.arcDelegate = new AtomArcDelegate(observer, observableScreen, this.answerDelegate);
  }

  initializeShellsAndParticles(): void {
    // Shells come before the letters, because letters are placed by walking over the shells.
    runInAction(() => this.board.shells.replace(this.shellFactory.make(this.board.origin)));
    this.layOutQuestion();
    // Follows the letter being dragged through its newPosition. Once no letter has one, the value
    // turns undefined and the highlight goes out.
    this.screen.observer.reaction(
      () => this.board.particles.find(({ newPosition }) => newPosition)?.newPosition,
      (position) => this.highlightShellAt(position),
    );
  }

  autoUnhighlightArcsOnOriginPositionChange(): void {
    this.arcDelegate.autoUnhighlightArcsOnOriginPositionChange();
  }

  autoMoveParticlesOnOriginPositionChange(): void {
    this.screen.observer.reaction(
      () => this.board.origin.position,
      () => {
        // Letters settle first, since the arcs copy their positions. While the letters lie on the
        // nucleus there is nothing to join, so the arcs are left alone.
        this.particleDelegate.settle();
        if (this.particleDelegate.isSpread) this.arcDelegate.resetHighlightArcs();
      },
    );
  }

  readonly getShellByPosition = (position: Point): ObservableShell | undefined =>
    this.shellDelegate.getShellByPosition(position);

  /**
   * The two transfer methods do not ask this themselves, so whoever moves a letter to another
   * shell checks it first. pickParticle does so on its own.
   */
  readonly isMaxReached = ({ shellType, capacity }: ObservableShell): boolean =>
    this.particleDelegate.getRing(shellType).length >= capacity;

  /**
   * A letter dropped between the same two neighbours makes moveTo return false, and the move costs
   * nothing.
   */
  readonly transferParticleToSameShell = (particle: ObservableParticle, position: Point): void =>
    this.endMove(this.particleDelegate.moveTo(particle, particle.shellType, position));

  readonly transferParticleToAnotherShell = (
    particle: ObservableParticle,
    { shellType }: ObservableShell,
    position: Point,
  ): void => this.endMove(this.particleDelegate.moveTo(particle, shellType, position));

  /** The way without dragging: a first touch takes a letter, a second one puts it behind the letter touched. */
  readonly pickParticle = (particle: ObservableParticle): void => {
    const { particles, shells } = this.board;
    // The choice is kept in the colour of the letter itself. The second touch clears it, whether
    // or not a move follows, so one letter at most is picked.
    const picked = particles.find(({ color }) => color === "picked");
    runInAction(() => {
      if (picked) picked.color = "normal";
      else particle.color = "picked";
    });
    // A first touch ends here, and so does a second touch on the same letter, which just lets it
    // go.
    if (!picked || picked === particle) return;
    const shell = shells.find(({ shellType }) => shellType === particle.shellType);
    // Within one shell the number of letters stays the same, so a full shell matters only to a
    // letter from the other one. If it is full, no move is spent.
    if (picked.shellType === particle.shellType || (shell && !this.isMaxReached(shell)))
      this.endMove(this.particleDelegate.moveAfter(picked, particle));
  };

  protected layOutQuestion(): void {
    const { question, origin, particles } = this.board;
    // One action around the loop keeps rejected deals from reaching observers. The check works
    // before the letters fly, as it reads shells and indices, not positions.
    runInAction(() => {
      // A word that lies ready before the first move would be gone without its points.
      do particles.replace(this.particleFactory.make(shuffle(question.characterPool), origin.position));
      while (this.answerDelegate.isComplete());
    });
    this.particleDelegate.spreadParticlesByIndices(() => this.checkAnswer(false));
  }

  /** @param award false when the letters fell into place by themselves */
  protected checkAnswer(award: boolean): void {
    // Arcs are renewed before the outcome is known, so a finished word shows its arcs while it
    // waits to fly back.
    this.arcDelegate.resetHighlightArcs();
    // Completeness is tested before the moves. A word built with the last move still counts,
    // although remainingMoves is 0 by then.
    if (this.answerDelegate.isComplete()) {
      // Nothing enables these letters again: the next deal replaces them with new ones. The spread
      // that follows leaves them in place and serves as a pause of one flight.
      runInAction(() => {
        for (const particle of this.board.particles) particle.enabled = false;
      });
      // The arcs around the whole word are seen before it flies back.
      this.particleDelegate.spreadParticlesByIndices(() => this.onAnswerCorrect(award));
    } else if (this.board.gameStats.remainingMoves <= 0) this.onOutOfMoves();
  }

  protected onAnswerCorrect(award: boolean): void {
    const { gameStats, particles } = this.board;
    // The callback runs after the flight, while the bounce and the clearing of the arcs below
    // happen at once, as the letters leave.
    this.particleDelegate.moveAllParticlesToOrigin(() => {
      if (award)
        runInAction(() => {
          // Counts all letters handed out, extra ones included. With 9 moves left and a pool of 6
          // for cat, the learner gets 15 moves and 6 points.
          gameStats.remainingMoves += particles.length;
          gameStats.score += particles.length;
          gameStats.correctCount++;
        });
      // Comes after the points, because a new deal replaces the particles whose number is added
      // above.
      this.next();
    });
    this.originDelegate.bounceOrigin();
    this.arcDelegate.unhighlightArcs();
  }

  protected get board(): Board {
    return this.screen.observableScreen;
  }

  /**
   * Called with the letters back on the nucleus, with or without an award. To go on, a subclass
   * fills the question and then calls layOutQuestion.
   */
  protected abstract next(): void;
  protected abstract onOutOfMoves(): void;

  private endMove(isMoved: boolean): void {
    if (!isMoved) return;
    runInAction(() => {
      // The move is paid before the check, so the check sees the number that is really left.
      this.board.gameStats.remainingMoves--;
    });
    this.checkAnswer(true);
  }

  private highlightShellAt(position: Point | undefined): void {
    const shell = position && this.getShellByPosition(position);
    // Clearing first keeps the shell just left from staying coloured when the letter crosses to
    // the other one or to no shell.
    this.shellDelegate.unhighlightShells();
    if (shell) this.shellDelegate.highlightShell(shell.shellType, config.atom.primaryColor);
  }
}
