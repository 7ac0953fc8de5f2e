/*
 * Finds the shell under a dragged letter and colours shells on the board. The lookup changes
 * nothing, while both highlight methods write highlightColor inside an action.
 */
import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import type { AtomShellType } from "../AtomShellType";
import type { Point } from "../models/Point";
import type { AtomBoard } from "./AtomBoard";
import type { ObservableShell } from "./ObservableShell";

const { particleSize } = config.atom;

export class AtomShellDelegate {
  constructor(private readonly board: AtomBoard) {}

  /** The shell on which a letter lies. Half of it may stand out on either side. */
  getShellByPosition({ x, y }: Point): ObservableShell | undefined {
    const { origin, shells } = this.board;
    const center = origin.position;
    // Both sides are measured at the centre: the letter's corner is moved by half its size, and
    // the origin is already a centre.
    const distance = Math.hypot(x + particleSize / 2 - center.x, y + particleSize / 2 - center.y);
    return shells.find(
      ({ diameter }) =>
        distance >= diameter / 2 - particleSize / 2 && distance < diameter / 2 + particleSize / 2,
    );
  }

  highlightShell(shellType: AtomShellType, color: string): void {
    runInAction(() => {
      // Other shells keep their colour, so a caller that wants one highlight clears them first.
      for (const shell of this.board.shells) if (shell.shellType === shellType) shell.highlightColor = color;
    });
  }

  unhighlightShells(): void {
    runInAction(() => {
      for (const shell of this.board.shells) shell.highlightColor = undefined;
    });
  }
}
