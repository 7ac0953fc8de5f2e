import { runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import { reportFailure } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { sound } from "@/platform/sound";
import type { ObservableRolePlayScreen } from "./ObservableRolePlayScreen";
import type { RecordedTurn } from "./RecordedTurn";

/** Speaks with the learner's voice wherever they have recorded a turn; the speakers are silent meanwhile. */
export class RolePlayPreview {
  private playback = new AbortController();

  constructor(
    private readonly screen: ObservableRolePlayScreen,
    observer: Observer,
  ) {
    const { player } = screen.observableVideoDetailScreen;
    observer.reaction(
      () => (screen.finishRolePlay && player.isPlaying ? this.findTurn(player.currentTime * 1000) : -1),
      (turn) => this.play(turn),
    );
  }

  /** The first one, where two run into each other. */
  private findTurn(time: number): number {
    const turns = [...this.screen.recordings].sort(([first], [second]) => first - second);
    return turns.find(([, { cueStart, cueEnd }]) => cueStart < time && time < cueEnd)?.[0] ?? -1;
  }

  private play(index: number): void {
    const { player } = this.screen.observableVideoDetailScreen;
    const turn = this.screen.recordings.get(index);
    this.playback.abort();
    this.playback = new AbortController();
    player.setMuted(turn !== undefined);
    runInAction(() => {
      this.screen.playingTurn = index;
    });
    if (turn)
      this.speak(turn, this.playback.signal).catch((failure) =>
        reportFailure(failure, "voice of a role play"),
      );
  }

  /** Whoever needed longer than the speaker speaks faster now. */
  private async speak({ path, cueStart, cueEnd, currentTime }: RecordedTurn, signal: AbortSignal) {
    const rate = Math.max((currentTime * 1000) / (cueEnd - cueStart), 1);
    const uri = await files.getUri(path);
    if (!signal.aborted) await sound.play(uri, { rate, signal });
  }
}
