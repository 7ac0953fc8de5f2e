const MINUTE = 60_000;

/**
 * How often something may happen before it has to pause for a minute. It counts in memory: a refused request takes
 * back what it wrote to the database.
 */
export class Quota {
  /** In the order in which they were last taken from. */
  readonly #taken = new Map<string, { count: number; lastAt: number }>();
  readonly #now: () => number;
  readonly #most: number;

  constructor(now: () => number, most: number) {
    this.#now = now;
    this.#most = most;
  }

  isUsedUp(key: string): boolean {
    this.#forgetOld();
    return (this.#taken.get(key)?.count ?? 0) >= this.#most;
  }

  take(key: string): void {
    const count = this.#taken.get(key)?.count ?? 0;
    this.#taken.delete(key);
    this.#taken.set(key, { count: count + 1, lastAt: this.#now() });
  }

  giveBack(key: string): void {
    const taken = this.#taken.get(key);
    if (taken) taken.count -= 1;
  }

  forget(isMeant: (key: string) => boolean): void {
    for (const key of this.#taken.keys()) if (isMeant(key)) this.#taken.delete(key);
  }

  #forgetOld(): void {
    for (const [key, { lastAt }] of this.#taken) {
      if (this.#now() - lastAt < MINUTE) return;
      this.#taken.delete(key);
    }
  }
}
