import { runInAction } from "mobx";
import { link } from "@/core/media/link";
import type { Observer } from "@/core/observer/Observer";
import { reportFailure } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { sound } from "@/platform/sound";
import type { ObservableRolePlayVideoGameScreen, RecordedTurn } from "./ObservableRolePlayVideoGameScreen";

/** Seconds. The player tells of a turn a moment after its start, which must not cost the first word. */
const LATE_REPORT = 0.4;

/** Speaks with the learner's voice wherever they have recorded a turn; the speakers are silent meanwhile. */
export class RolePlayPreview {
  private playback = new AbortController();

  constructor(
    private readonly screen: ObservableRolePlayVideoGameScreen,
    observer: Observer,
  ) {
    const { player } = screen.observableVideoDetailScreen;
    observer.reaction(
      () => (screen.finishRolePlay && player.isPlaying ? this.findTurn(player.time) : -1),
      (turn) => this.play(turn),
    );
  }

  stop(): void {
    this.playback.abort();
  }

  /** The first one, where two run into each other. */
  private findTurn(time: number): number {
    const turns = this.screen.recordedTurns;
    return turns.find(([, { cueStart, cueEnd }]) => cueStart < time && time < cueEnd)?.[0] ?? -1;
  }

  private play(index: number): void {
    const { player } = this.screen.observableVideoDetailScreen;
    const turn = this.screen.pathAudioArr.get(index);
    this.playback.abort();
    this.playback = new AbortController();
    player.setMuted(turn !== undefined);
    runInAction(() => {
      this.screen.currentIndexAudioPath = index;
      if (turn) this.screen.gameIdx = index;
    });
    if (turn)
      this.speak(turn, this.playback.signal).catch((failure) =>
        reportFailure(failure, "voice of a role play"),
      );
  }

  /** Goes on where the picture is. Whoever needed longer than the speaker speaks faster now. */
  private async speak({ path, audioPath, cueStart, cueEnd, currentTime }: RecordedTurn, signal: AbortSignal) {
    const { player } = this.screen.observableVideoDetailScreen;
    const pace = Math.max((currentTime * 1000) / (cueEnd - cueStart), 1);
    const passed = player.currentTime - cueStart / 1000;
    const from = passed > LATE_REPORT ? passed * pace : 0;
    // A browser would take a place behind the end for the start.
    if (from > 0 && from >= currentTime) return;
    const uri = audioPath ? await files.getUri(audioPath) : link(path);
    if (!signal.aborted) await sound.play(uri, { rate: pace * player.rate, from, signal });
  }
}
