/** Newer versions of the app's code that come over the air, signed by its makers. */
export interface Updates {
  /** Whether a newer version waits on that channel; an empty one is the build's own. False where none can come. */
  check(channel: string): Promise<boolean>;
  /** Downloads it. The share that is done goes from 0 to 100. */
  download(onProgress: (percent: number) => void): Promise<void>;
  /** Starts the app again, with the version that was downloaded. */
  restart(): Promise<void>;
  /** Names the update that is running; nothing for the code that came with the build. */
  readonly labelLastUpdate: string | undefined;
}
