import { compareStructural, computed, observable } from "mobx";
import { ObservableCommandList } from "@/exercises/commands/ObservableCommandList";
import type { ObservableScreenLayout } from "@/ui-framework/models/ObservableScreenLayout";

/** In layout units, from the top left of the play screen. */
export interface Point {
  x: number;
  y: number;
}

interface Sizes {
  bottomOffset: number;
  outerShellDiameter: number;
  particleSize: number;
}

/** The nucleus, in the middle of the shells. */
export class ObservableOrigin {
  @observable accessor bottomOffset: number;
  @observable accessor outerShellDiameter: number;
  @observable accessor particleSize: number;
  readonly commandList = new ObservableCommandList();

  constructor(
    readonly screenLayout: ObservableScreenLayout,
    { bottomOffset, outerShellDiameter, particleSize }: Sizes,
  ) {
    this.bottomOffset = bottomOffset;
    this.outerShellDiameter = outerShellDiameter;
    this.particleSize = particleSize;
  }

  /** Its centre. It follows the size of the screen. */
  @computed({ equals: compareStructural }) get position(): Point {
    const { width, height } = this.screenLayout;
    const radius = (this.outerShellDiameter + this.particleSize) / 2;
    // On a low screen the atom gives up the room below it before it loses its top.
    return { x: width / 2, y: Math.max(height - this.bottomOffset - radius, Math.min(radius, height / 2)) };
  }
}
