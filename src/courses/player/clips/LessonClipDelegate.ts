/*
 * Finds the video of a clip and loads it into a line player. Each call of show first closes what
 * was there, then looks for the record and its source, and publishes the result only if no later
 * show or close has come in between. The count in latest and the wish to play in plays are shared
 * by these steps.
 */
import { observable, observableRef, runInAction } from "mobx";
import { SLOW_RATE } from "@/exercises/clips/TermClipDelegate";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { VideoDetailDelegate } from "@/video/catalogue/VideoDetailDelegate";
import { LinePlayer } from "@/video/player/LinePlayer";
import type { PlayableSource } from "@/video/player/PlayableSource";
import type { LessonClip } from "./createClip";

interface ShownVideo {
  record: VideoRecord;
  source: PlayableSource;
}

/** Plays the video of the question or card in view. */
export class LessonClipDelegate {
  readonly player = new LinePlayer();
  @observableRef accessor video: ShownVideo | undefined;
  /** The video could not be found. */
  @observable accessor hasFailed = false;
  /** Counts the videos: one that is found after its question comes too late. */
  private latest = 0;
  private plays = false;

  constructor(
    private readonly videoDetailDelegate: Pick<VideoDetailDelegate, "fetchVideoById">,
    private readonly findSource: (record: VideoRecord) => Promise<PlayableSource | undefined>,
  ) {}

  async show(clip: LessonClip, plays: boolean): Promise<void> {
    this.close();
    this.plays = plays;
    // Read after close has raised the count. If a first call holds 1 and a second raises the count
    // to 2, the first result no longer matches and is dropped.
    const { latest } = this;
    const video = await this.find(clip).catch(() => undefined);
    if (latest !== this.latest) return;
    runInAction(() => {
      this.video = video;
      this.hasFailed = !video;
      if (!video) return;
      const { dialogLines, startSec, stopSec } = video.record;
      // A clip may start at 0, but a stop of 0 means no stop. Seconds 0 and 0 over a record's 5
      // and 20 play from 0 to 20.
      const range = { start: clip.startSec ?? startSec ?? 0, end: clip.stopSec || stopSec || undefined };
      // Reads the field and not the parameter, as pauseVideo may have cleared it during the
      // search.
      this.player.load(formatDialogLines(dialogLines), range, this.plays);
    });
  }

  /** A video that is still being looked for does not start either. */
  readonly pauseVideo = (): void => {
    this.plays = false;
    this.player.pause();
  };

  readonly setToggleSlow = (): void =>
    runInAction(() => {
      this.player.rate = this.player.rate === SLOW_RATE ? 1 : SLOW_RATE;
    });

  readonly close = (): void => {
    this.latest++;
    this.pauseVideo();
    runInAction(() => Object.assign(this, { video: undefined, hasFailed: false }));
  };

  private async find({ videoId, videoDetail }: LessonClip): Promise<ShownVideo | undefined> {
    const record = videoDetail?.video ? videoDetail : await this.videoDetailDelegate.fetchVideoById(videoId);
    const source = record && (await this.findSource(record));
    return record && source && { record, source };
  }
}
