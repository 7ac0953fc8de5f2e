/** Measures how long a lesson takes, in whole seconds. */
export class CountTimeDelegate {
  private time = 0;
  private timer: ReturnType<typeof setInterval> | undefined;

  start(): void {
    this.pause();
    this.timer = setInterval(() => {
      this.time++;
    }, 1000);
  }

  startAndReset(): void {
    this.stop();
    this.start();
  }

  /** The next start counts from 0. */
  stop(): void {
    this.pause();
    this.time = 0;
  }

  pause(): void {
    clearInterval(this.timer);
    this.timer = undefined;
  }

  getTime(): number {
    return this.time;
  }
}
