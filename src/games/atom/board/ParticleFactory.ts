/*
 * Turns a list of characters into particles stacked on the nucleus, each with a randomly chosen
 * shell and the next free index on it.
 */
import { config } from "@/core/config/config";
import { random } from "@/platform/random";
import { getRandomInt } from "../../framework/getRandomInt";
import { AtomShellType } from "../AtomShellType";
import { ObservableParticle } from "../models/ObservableParticle";
import type { Point } from "../models/Point";

const { particleSize } = config.atom;

export class ParticleFactory {
  /** The letters lie on the nucleus until they are spread. */
  make(characters: readonly string[], originPosition: Point): ObservableParticle[] {
    const counts = { [AtomShellType.INNER]: 0, [AtomShellType.OUTER]: 0 };
    // A particle is placed by its top left corner, the origin by its centre: with a size of 50, a
    // centre of (200, 575) gives (175, 550). All particles of one call share this object, so move
    // one by assigning a new point.
    const position = {
      x: originPosition.x - particleSize / 2,
      y: originPosition.y - particleSize / 2,
    };
    return characters.map((character) => {
      const shellType = this.getBiasedRandomShellTypes();
      // Each shell counts from 0 on its own: outer, inner, outer gives 0, 0, 1.
      const index = counts[shellType]++;
      return new ObservableParticle(random.uuid(), true, character, position, shellType, index, "normal");
    });
  }

  /** The outer shell has more room. */
  getBiasedRandomShellTypes(): AtomShellType {
    return getRandomInt(0, 3) === 3 ? AtomShellType.INNER : AtomShellType.OUTER;
  }
}
