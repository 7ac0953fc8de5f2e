import { ServerError } from "../http/ServerError";
import { Quota } from "./Quota";

/** Who tries a password for an address: the holder of a valid token, or a stranger who calls from somewhere. */
export type Guesser = { accountId: string } | { caller: string };

const getKey = (email: string, guesser: Guesser) =>
  JSON.stringify([email, "accountId" in guesser ? guesser.accountId : `from ${guesser.caller}`]);

/**
 * Slows down guessing, for addresses with and without an account alike. Each guesser has tries of their own, so that
 * nobody can keep the learner out. Strangers may not try many addresses either, nor one address from many places.
 */
export class WrongPasswords {
  readonly #perGuesser: Quota;
  readonly #perCaller: Quota;
  readonly #perAddress: Quota;

  constructor(now: () => number) {
    this.#perGuesser = new Quota(now, 10);
    this.#perCaller = new Quota(now, 30);
    this.#perAddress = new Quota(now, 200);
  }

  /** Answers what `isRight` says; while the guesser has to pause, throws without asking it. */
  async attempt(email: string, guesser: Guesser, isRight: () => Promise<boolean>): Promise<boolean> {
    const key = getKey(email, guesser);
    const shared: [Quota, string][] =
      "caller" in guesser
        ? [
            [this.#perCaller, guesser.caller],
            [this.#perAddress, email],
          ]
        : [];
    const all: [Quota, string][] = [[this.#perGuesser, key], ...shared];
    if (all.some(([quota, name]) => quota.isUsedUp(name)))
      throw new ServerError("USER__TOO_MANY_ATTEMPTS", "Too many wrong passwords: try again in a minute");
    // Counted before the answer is known: guesses that come side by side must not all pass for the first.
    for (const [quota, name] of all) quota.take(name);
    if (!(await isRight())) return false;
    // Whoever has an account of their own must not begin anew with each sign-in to it.
    for (const [quota, name] of shared) quota.giveBack(name);
    this.#perGuesser.forget((name) => name === key);
    return true;
  }

  forget(email: string): void {
    this.#perGuesser.forget((key) => JSON.parse(key)[0] === email);
    this.#perAddress.forget((key) => key === email);
  }
}
