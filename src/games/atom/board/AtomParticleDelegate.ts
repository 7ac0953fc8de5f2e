import { observable, runInAction } from "mobx";
import { config } from "@/core/config/config";
import type { Observer } from "@/core/observer/Observer";
import type { AtomShellType, ObservableAtomPlayScreen, ObservableParticle } from "./ObservableAtomPlayScreen";
import type { Point } from "./ObservableOrigin";

type Ring = readonly ObservableParticle[];

const { particleSize } = config.atom;
/** Milliseconds that letters take to their places. */
export const flightTime = 400;
const FULL_TURN = 2 * Math.PI;

/** Keeps the letters of each shell at equal distances, clockwise from the top. */
export class AtomParticleDelegate {
  /** The letters are on their shells, or on their way there. */
  isSpread = false;

  constructor(
    private readonly observer: Observer,
    private readonly board: ObservableAtomPlayScreen,
  ) {}

  /** The letters of a shell in their order. */
  getRing(shellType: AtomShellType): Ring {
    return this.board.particles
      .filter((particle) => particle.shellType === shellType)
      .sort((one, other) => one.index - other.index);
  }

  /** `done` runs once all letters lie on their shells. */
  spreadParticlesByIndices(done: () => void): void {
    this.fly(true, done);
  }

  moveAllParticlesToOrigin(done: () => void): void {
    this.fly(false, done);
  }

  /** Puts a letter on a shell, between those that lie beside this place. False: it stays between the same two. */
  moveTo(particle: ObservableParticle, shellType: AtomShellType, position: Point): boolean {
    const ring = this.getRing(shellType);
    const angle = this.getAngle(position);
    const others = ring.filter((other) => other !== particle);
    const before = others.filter(({ index }) => (index / ring.length) * FULL_TURN < angle).length;
    return this.insert(particle, shellType, others, before);
  }

  /** Puts a letter right after another one. */
  moveAfter(particle: ObservableParticle, target: ObservableParticle): boolean {
    const others = this.getRing(target.shellType).filter((other) => other !== particle);
    return this.insert(particle, target.shellType, others, others.indexOf(target) + 1);
  }

  /** Brings every letter to where it belongs now. */
  settle(): void {
    const { shells, origin, particles } = this.board;
    runInAction(() => {
      if (!this.isSpread) {
        for (const particle of particles) particle.position = toCorner(origin.position);
        return;
      }
      for (const { shellType, diameter, position } of shells) {
        const ring = this.getRing(shellType);
        ring.forEach((particle, index) => {
          const angle = (index / ring.length) * FULL_TURN;
          particle.position = toCorner({
            x: position.x + (Math.sin(angle) * diameter) / 2,
            y: position.y - (Math.cos(angle) * diameter) / 2,
          });
        });
      }
    });
  }

  private fly(isSpread: boolean, done: () => void): void {
    this.isSpread = isSpread;
    this.settle();
    const hasArrived = observable.box(false);
    setTimeout(() => runInAction(() => hasArrived.set(true)), flightTime);
    // Ends with the screen.
    this.observer.when(() => hasArrived.get(), done);
  }

  private insert(
    particle: ObservableParticle,
    shellType: AtomShellType,
    others: Ring,
    place: number,
  ): boolean {
    const source = this.getRing(particle.shellType);
    const target = [...others.slice(0, place), particle, ...others.slice(place)];
    const isMoved =
      particle.shellType !== shellType ||
      startAt(source, particle).some((it, at) => it !== startAt(target, particle)[at]);
    runInAction(() => {
      if (particle.shellType !== shellType) number(source.filter((other) => other !== particle));
      particle.shellType = shellType;
      number(target);
    });
    this.settle();
    return isMoved;
  }

  /** Clockwise from the top, for the corner of a letter. */
  private getAngle(corner: Point): number {
    const { x, y } = this.board.origin.position;
    const angle = Math.atan2(corner.x + particleSize / 2 - x, y - corner.y - particleSize / 2);
    return (angle + FULL_TURN) % FULL_TURN;
  }
}

const toCorner = ({ x, y }: Point): Point => ({ x: x - particleSize / 2, y: y - particleSize / 2 });

/** A ring has no first letter: two are the same when they are so from one letter on. */
function startAt(ring: Ring, particle: ObservableParticle): Ring {
  const start = ring.indexOf(particle);
  return [...ring.slice(start), ...ring.slice(0, start)];
}

function number(ring: Ring): void {
  ring.forEach((particle, index) => {
    particle.index = index;
  });
}
