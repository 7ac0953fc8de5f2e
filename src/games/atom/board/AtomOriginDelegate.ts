/*
 * Makes the nucleus bounce by queuing an elastic scale command, from one and a half times its size
 * to normal, on the origin's command list.
 */
import { runInAction } from "mobx";
import { ObservableElasticScaleCommand } from "@/exercises/commands/ObservableElasticScaleCommand";
import type { AtomBoard } from "./AtomBoard";

export class AtomOriginDelegate {
  constructor(private readonly board: AtomBoard) {}

  bounceOrigin(): void {
    const command = new ObservableElasticScaleCommand({ scaleX: 1.5, scaleY: 1.5 }, { scaleX: 1, scaleY: 1 });
    runInAction(() => this.board.origin.commandList.commands.push(command));
  }
}
