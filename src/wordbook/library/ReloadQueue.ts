/** Reloads what has changed: at once while it is on the screen, else once when it is shown again. */
export class ReloadQueue {
  private readonly waiting = new Set<() => void>();
  isShown = false;

  request(reload: () => void): void {
    if (this.isShown) reload();
    else this.waiting.add(reload);
  }

  onShown(): void {
    this.isShown = true;
    const reloads = [...this.waiting];
    this.waiting.clear();
    for (const reload of reloads) reload();
  }

  onHidden(): void {
    this.isShown = false;
  }
}
