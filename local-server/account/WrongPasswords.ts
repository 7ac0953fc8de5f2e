import { ServerError } from "../http/ServerError";

const ALLOWED = 10;
const PAUSE = 60_000;

/**
 * Slows down guessing, for addresses with and without an account alike. It counts in memory: a refused request
 * takes back what it wrote to the database.
 */
export class WrongPasswords {
  /** In the order of their last failures. */
  readonly #failures = new Map<string, { count: number; lastAt: number }>();
  readonly #now: () => number;

  constructor(now: () => number) {
    this.#now = now;
  }

  /** Answers what `isRight` says; while the address has to pause, throws without asking it. */
  async attempt(email: string, isRight: () => Promise<boolean>): Promise<boolean> {
    this.#forgetOld();
    const count = this.#failures.get(email)?.count ?? 0;
    if (count >= ALLOWED) {
      throw new ServerError("USER__TOO_MANY_ATTEMPTS", "Too many wrong passwords: try again in a minute");
    }
    this.forget(email);
    // Counted before the answer is known: guesses that come side by side must not all pass for the first.
    this.#failures.set(email, { count: count + 1, lastAt: this.#now() });
    if (!(await isRight())) return false;
    this.forget(email);
    return true;
  }

  forget(email: string): void {
    this.#failures.delete(email);
  }

  #forgetOld(): void {
    for (const [email, { lastAt }] of this.#failures) {
      if (this.#now() - lastAt < PAUSE) return;
      this.forget(email);
    }
  }
}
