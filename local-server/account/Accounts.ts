import { randomBytes, randomUUID } from "node:crypto";
import { UserStatus } from "@/core/enums/UserStatus";
import { UserResolver } from "@/validation/entities";
import { BlockedError } from "../http/BlockedError";
import { ServerError } from "../http/ServerError";
import type { Database } from "../storage/Database";
import { mergeRow, mergeRows } from "../storage/mergeRow";
import type { Secret } from "../storage/Secret";
import { isPassword } from "./passwords";
import { Quota } from "./Quota";
import { type Guesser, WrongPasswords } from "./WrongPasswords";

const userResolver = new UserResolver();
const day = 24 * 60 * 60;
const tokenLifetime = 60 * day;
const resetTokenLifetime = day;

/** What the learner's devices exchange of an account, as JSON keeps it: dates are ISO texts. */
export type UserFields = Record<string, unknown>;

export interface Account {
  id: string;
  email: string;
  passwordHash: string | null;
  /** Part of every token: a change of credentials raises it, and earlier tokens end. */
  tokenVersion: number;
  blocked: boolean;
  /** A temporary password was mailed, and nobody has signed in with it yet. */
  invited: boolean;
  user: UserFields;
}

interface AccountRow extends Omit<Account, "blocked" | "invited" | "user"> {
  blocked: number;
  invited: number;
  user: string;
}

export interface NewAccount {
  email: string;
  passwordHash?: string;
  provider: string;
  invited?: boolean;
  user?: UserFields;
}

// A test or a curious developer blocks an account with plain SQL: UPDATE account SET blocked = 1 WHERE email = '...'
const tables = `
  CREATE TABLE IF NOT EXISTS account (
    id TEXT PRIMARY KEY,
    email TEXT NOT NULL UNIQUE,
    passwordHash TEXT,
    tokenVersion INTEGER NOT NULL DEFAULT 1,
    blocked INTEGER NOT NULL DEFAULT 0,
    invited INTEGER NOT NULL DEFAULT 0,
    lastStamp INTEGER NOT NULL DEFAULT 0,
    user TEXT NOT NULL
  );
  CREATE TABLE IF NOT EXISTS passwordReset (
    token TEXT PRIMARY KEY,
    accountId TEXT NOT NULL REFERENCES account (id) ON DELETE CASCADE,
    expiresAt INTEGER NOT NULL
  );
`;

export class Accounts {
  readonly #database: Database;
  readonly #secret: Secret;
  readonly #now: () => number;
  readonly #wrongPasswords: WrongPasswords;
  readonly #mails: Quota;

  constructor(database: Database, secret: Secret, now: () => number) {
    this.#database = database;
    this.#secret = secret;
    this.#now = now;
    this.#wrongPasswords = new WrongPasswords(now);
    // The app offers to send it again after a few seconds, and that has to be true.
    this.#mails = new Quota(now, 3);
    database.execute(tables);
  }

  create({ email, passwordHash, provider, invited = false, user }: NewAccount): Account {
    if (this.findByEmail(email)) throw emailTaken();
    const id = randomUUID();
    const name = email.split("@")[0];
    const time = new Date(this.#now()).toISOString();
    const fields = {
      username: name,
      displayName: name,
      lang: "en",
      ...user,
      provider,
      confirmed: provider !== "guest",
      userStatus: UserStatus.ACTIVE,
      createdAt: time,
      updatedAt: time,
      firstSyncedAt: null,
      lastSyncedAt: null,
      extraData: [],
    };
    this.#database.run(
      "INSERT INTO account (id, email, passwordHash, invited, user) VALUES (?, ?, ?, ?, ?)",
      id,
      email,
      passwordHash ?? null,
      Number(invited),
      JSON.stringify(fields),
    );
    return this.#get(id);
  }

  findByEmail(email: string): Account | undefined {
    return this.#find("email", email);
  }

  async signIn(email: string, password: string, caller: string): Promise<Account> {
    const account = this.findByEmail(email);
    if (!(await this.#tryPassword(email, { caller }, password, account)) || !account)
      throw wrongCredentials();
    if (account.blocked) throw new BlockedError();
    this.#endInvitation(account.id);
    return account;
  }

  /** Also proves who is asking where a valid token is not enough. */
  async checkPassword(account: Account, password: string): Promise<void> {
    const { id, email } = account;
    if (!(await this.#tryPassword(email, { accountId: id }, password, account))) throw wrongCredentials();
  }

  /** Whether a mail of this kind may go to the address now. Anybody can ask for them, but not for a flood. */
  mayMail(kind: "invitation" | "password reset", email: string): boolean {
    const key = `${kind} ${email}`;
    if (this.#mails.isUsedUp(key)) return false;
    this.#mails.take(key);
    return true;
  }

  /**
   * Ends every token given out so far, also that of another change which is still waiting for its password to be
   * checked.
   */
  changeCredentials(
    { id, tokenVersion }: Account,
    { email, passwordHash }: { email?: string; passwordHash?: string },
  ): Account {
    const account = this.#find("id", id);
    if (account?.tokenVersion !== tokenVersion) throw unauthorized("The access token has been revoked");
    const holder = email === undefined ? undefined : this.findByEmail(email);
    if (holder && holder.id !== account.id) throw emailTaken();
    this.#database.run(
      "UPDATE account SET email = ?, passwordHash = ?, tokenVersion = tokenVersion + 1 WHERE id = ?",
      email ?? account.email,
      passwordHash ?? account.passwordHash,
      id,
    );
    this.#database.run("DELETE FROM passwordReset WHERE accountId = ?", id);
    if (email !== undefined && account.user.provider === "guest") {
      this.#store(id, { ...account.user, provider: "local", confirmed: true });
    }
    return this.#get(id);
  }

  createPasswordReset(account: Account): string {
    const token = randomBytes(24).toString("base64url");
    this.#database.run(
      "INSERT INTO passwordReset (token, accountId, expiresAt) VALUES (?, ?, ?)",
      this.#secret.sign("password reset", token),
      account.id,
      this.#seconds() + resetTokenLifetime,
    );
    return token;
  }

  resetPassword(token: string, passwordHash: string): void {
    const reset = this.#database.get<{ accountId: string }>(
      "SELECT accountId FROM passwordReset WHERE token = ? AND expiresAt > ?",
      this.#secret.sign("password reset", token),
      this.#seconds(),
    );
    if (!reset) throw wrongCredentials();
    const { email } = this.changeCredentials(this.#get(reset.accountId), { passwordHash });
    // Whoever has chosen a password has arrived: no second invitation may replace it.
    this.#endInvitation(reset.accountId);
    // Who has guessed in vain, and then chosen a new password, need not wait.
    this.#wrongPasswords.forget(email);
  }

  createToken(account: Account): string {
    const seconds = this.#seconds();
    const claims = { sub: account.id, ver: account.tokenVersion, iat: seconds, exp: seconds + tokenLifetime };
    const content = [{ alg: "HS256", typ: "JWT" }, claims]
      .map((part) => Buffer.from(JSON.stringify(part)).toString("base64url"))
      .join(".");
    return `${content}.${this.#secret.sign("access token", content)}`;
  }

  /** The account that the token stands for; a blocked one too. */
  authenticate(token: string): Account {
    const [header = "", claims = "", signature = ""] = token.split(".");
    if (!this.#secret.verify("access token", `${header}.${claims}`, signature)) {
      throw unauthorized("The access token is missing or forged");
    }
    const { sub, ver, exp } = JSON.parse(Buffer.from(claims, "base64url").toString());
    if (exp <= this.#seconds()) throw unauthorized("The access token has expired");
    const account = this.#find("id", sub);
    if (!account) throw new ServerError("USER__DELETED", "The account no longer exists");
    if (account.tokenVersion !== ver) throw unauthorized("The access token has been revoked");
    return account;
  }

  findByToken(token: string): Account | undefined {
    try {
      return this.authenticate(token);
    } catch (error) {
      if (error instanceof ServerError) return undefined;
      throw error;
    }
  }

  /** Fields replace stored ones; extra data merges by name, and learning time only grows. */
  updateUser(account: Account, { extraData, timeLearning, ...fields }: UserFields): void {
    const stamp = this.nextStamp(account);
    const stored = this.#get(account.id).user;
    const user = {
      ...mergeRow(stored, fields, stamp),
      ...(toTime(timeLearning) > toTime(stored.timeLearning) && { timeLearning }),
      extraData: mergeRows("dataName", stored.extraData, extraData, stamp),
    };
    // No device could read a user with half a setting.
    if (!userResolver.isValid({ userId: account.id, ...user }, true)) {
      throw new ServerError("GENERAL__INVALID_DATA", "extraData: a new row needs its value");
    }
    this.#store(account.id, user);
  }

  /**
   * The time of a change, as an ISO text. Whole seconds, since phones store no more, and never earlier than the
   * learner's last one, or a device that has read up to that one would miss the change. When that second is full,
   * the next one begins.
   */
  nextStamp(account: Account, isFull = false): string {
    const row = this.#database.get<{ lastStamp: number }>(
      "UPDATE account SET lastStamp = max(lastStamp + ?, ?) WHERE id = ? RETURNING lastStamp",
      Number(isFull),
      this.#seconds(),
      account.id,
    );
    return new Date((row?.lastStamp ?? 0) * 1000).toISOString();
  }

  delete(account: Account): void {
    this.#database.run("DELETE FROM account WHERE id = ?", account.id);
  }

  #endInvitation(id: string): void {
    this.#database.run("UPDATE account SET invited = 0 WHERE id = ?", id);
  }

  #tryPassword(
    email: string,
    guesser: Guesser,
    password: string,
    account: Account | undefined,
  ): Promise<boolean> {
    return this.#wrongPasswords.attempt(email, guesser, () => isPassword(password, account?.passwordHash));
  }

  #store(id: string, user: UserFields): void {
    this.#database.run("UPDATE account SET user = ? WHERE id = ?", JSON.stringify(user), id);
  }

  #get(id: string): Account {
    const account = this.#find("id", id);
    if (!account) throw new Error("The account is gone");
    return account;
  }

  #find(column: "id" | "email", value: string): Account | undefined {
    const row = this.#database.get<AccountRow>(`SELECT * FROM account WHERE ${column} = ?`, value);
    if (!row) return undefined;
    return { ...row, blocked: row.blocked === 1, invited: row.invited === 1, user: JSON.parse(row.user) };
  }

  #seconds(): number {
    return Math.floor(this.#now() / 1000);
  }
}

const toTime = (date: unknown) => new Date((date as Date | string | null) ?? 0).getTime();
const emailTaken = () => new ServerError("USER__EMAIL_ALREADY_REGISTERED", "The e-mail address is taken");
const wrongCredentials = () => new ServerError("USER__WRONG_CREDENTIALS", "The credentials are wrong");
const unauthorized = (detail: string) => new ServerError("USER__UNAUTHORIZED", detail);
