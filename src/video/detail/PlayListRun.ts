/** The way through a play list, around the videos that cannot be played. A single video is a list of one. */
export class PlayListRun {
  /** Since a video was last watched to its end, the earliest first. */
  private failed: string[] = [];

  constructor(
    public videoId: string,
    private readonly ids: readonly string[] = [],
    private readonly loops = false,
  ) {}

  /** The video was watched to its end. False when the list is over. */
  goOn(): boolean {
    this.failed = [];
    return this.move();
  }

  /** The video cannot be played. False when no other one is left to try. */
  skip(): boolean {
    this.failed.push(this.videoId);
    return this.move();
  }

  /** The reason may have been the connection, so all that failed get another chance. */
  retry(): void {
    this.videoId = this.failed[0] ?? this.videoId;
    this.failed = [];
  }

  private move(): boolean {
    const { ids } = this;
    const after = ids.indexOf(this.videoId) + 1;
    const coming = [...ids.slice(after), ...(this.loops ? ids.slice(0, after) : [])];
    const next = coming.find((id) => !this.failed.includes(id));
    this.videoId = next ?? this.videoId;
    return next !== undefined;
  }
}
