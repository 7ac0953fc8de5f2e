/*
 * Draws arcs between neighbouring letters that already form a piece of the word. The pieces come
 * from the answer delegate and are turned into pairs, whose current positions are copied into the
 * board's arcs. Arcs do not follow the letters, so they have to be reset after letters or origin
 * have moved.
 */
import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import type { Observer } from "@/core/observer/Observer";
import type { AtomAnswerDelegate } from "./AtomAnswerDelegate";
import type { ObservableAtomPlayScreen, ObservableParticle } from "./ObservableAtomPlayScreen";
import type { Point } from "./ObservableOrigin";

const RADIUS = config.atom.particleSize / 2;
const getCenter = ({ position: { x, y } }: ObservableParticle): Point => ({ x: x + RADIUS, y: y + RADIUS });

/** Joins the letters that already stand right. */
export class AtomArcDelegate {
  constructor(
    private readonly observer: Observer,
    private readonly board: ObservableAtomPlayScreen,
    private readonly answerDelegate: AtomAnswerDelegate,
  ) {}

  highlightArcs(): void {
    const { shells, arcs } = this.board;
    const found = shells.flatMap(({ shellType, diameter }) => {
      // A run c, a, t gives the pairs c-a and a-t: slice(1) shifts the run by one, so run[at] is
      // the letter before to.
      const pairs = this.answerDelegate
        .getCorrectParticleSubsetsInOneShell(shellType)
        .flatMap((run) => run.slice(1).map((to, at) => [run[at]!, to] as const));
      // Two runs may share a pair.
      const distinct = new Map(pairs.map((pair) => [pair.map(({ id }) => id).join(), pair]));
      return [...distinct.values()].map(([from, to]) => ({
        fromPosition: getCenter(from),
        toPosition: getCenter(to),
        radius: diameter / 2,
      }));
    });
    runInAction(() => arcs.push(...found));
  }

  unhighlightArcs(): void {
    runInAction(() => this.board.arcs.clear());
  }

  resetHighlightArcs(): void {
    // highlightArcs only appends, so without this the old arcs would stay beside the new ones.
    this.unhighlightArcs();
    this.highlightArcs();
  }

  autoUnhighlightArcsOnOriginPositionChange(): void {
    this.observer.reaction(
      () => this.board.origin.position,
      () => this.unhighlightArcs(),
    );
  }
}
