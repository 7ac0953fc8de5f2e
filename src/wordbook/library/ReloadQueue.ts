const PAUSE = 500;

/** Reloads what has changed: at once while it is on the screen, else once when it is shown again. */
export class ReloadQueue {
  private readonly waiting = new Set<() => void>();
  /** Changes come in quick succession: after a reload, one more stands for all that follow. */
  private readonly pausing = new Set<() => void>();
  isShown = false;

  request(reload: () => void): void {
    this.waiting.add(reload);
    this.run(reload);
  }

  onShown(): void {
    this.isShown = true;
    for (const reload of [...this.waiting]) this.run(reload);
  }

  onHidden(): void {
    this.isShown = false;
  }

  private run(reload: () => void): void {
    if (!this.isShown || this.pausing.has(reload) || !this.waiting.delete(reload)) return;
    this.pausing.add(reload);
    setTimeout(() => {
      this.pausing.delete(reload);
      this.run(reload);
    }, PAUSE);
    reload();
  }
}
