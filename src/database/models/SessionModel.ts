import { reportFailure } from "@/core/utils/reportFailure";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import { random } from "@/platform/random";
import { secureStorage } from "@/platform/secure-storage";
import { sharedQuery } from "../queries/query";
import { changeSession, getValueFromSession, upsertSession } from "./sessionValues";

interface Token {
  /** What the session row holds in place of the token. */
  mark: string;
  value: string;
}

const SECRET_KEY = "session.accessToken";
const MARK = "secure:";

/** Who is signed in on this device. The access token itself lies in the device's secure storage. */
export class SessionModel {
  // Readers meet the new row before secure storage has the new token.
  private readonly tokens = new Map<string, string>();
  private lastChange: Promise<unknown> = Promise.resolve();

  getUserId(database: DatabaseHandle): Promise<string | null> {
    return getValueFromSession(database, "userId");
  }

  async getAccessToken(database: DatabaseHandle): Promise<string | null> {
    const stored = await getValueFromSession(database, "accessToken");
    if (!stored) return null;
    if (!stored.startsWith(MARK)) return this.hideToken(database, stored);
    return this.tokens.get(stored) ?? this.readToken(stored);
  }

  /** When the session was stored, as ISO text. */
  getUpdatedTimeAccessToken(database: DatabaseHandle): Promise<string | null> {
    return getValueFromSession(database, "sessionTime");
  }

  upsertUserId(transaction: DatabaseTransaction, userId: string): void {
    upsertSession(transaction, "userId", userId);
  }

  /**
   * Puts a new token beside the one in use. Wait for it before `upsertAccessToken`: wherever the app ends between the
   * two, the row names a token that is there.
   */
  async keepAccessToken(value: string): Promise<void> {
    const token = this.createToken(value);
    await this.changeSecret(async () => writeTokens([...(await readTokens()), token]));
  }

  upsertAccessToken(transaction: DatabaseTransaction, value: string): void {
    const [mark] = [...this.tokens].findLast(([, known]) => known === value) ?? [];
    const token = mark ? { mark, value } : this.createToken(value);
    upsertSession(transaction, "accessToken", token.mark);
    transaction.onCommit(() => void this.changeSecret(() => writeTokens([token])));
  }

  upsertSessionTime(transaction: DatabaseTransaction): void {
    upsertSession(transaction, "sessionTime", new Date().toISOString());
  }

  deleteAllSessionValues(transaction: DatabaseTransaction): void {
    changeSession(transaction, sharedQuery.deleteFrom("wend_session"));
    transaction.onCommit(() => {
      this.tokens.clear();
      void this.changeSecret(() => secureStorage.delete(SECRET_KEY));
    });
  }

  private createToken(value: string): Token {
    const mark = `${MARK}${random.uuid()}`;
    this.tokens.set(mark, value);
    return { mark, value };
  }

  private async readToken(mark: string): Promise<string | null> {
    await this.lastChange;
    // A token of another session must never pass for this one's.
    const token = (await readTokens()).find((kept) => kept.mark === mark);
    if (!token) return null;
    this.tokens.set(mark, token.value);
    return token.value;
  }

  /** Earlier apps kept the token in the row, in the clear. */
  private async hideToken(database: DatabaseHandle, value: string): Promise<string> {
    const token = this.createToken(value);
    try {
      await writeTokens([token]);
      const query = sharedQuery
        .updateTable("wend_session")
        .set({ sessionValue: token.mark })
        .where("sessionKey", "=", "accessToken")
        .where("sessionValue", "=", value);
      await database.transaction((transaction) => changeSession(transaction, query));
    } catch (failure) {
      reportFailure(failure, "Moving the access token to secure storage");
    }
    return value;
  }

  private changeSecret(change: () => Promise<void>): Promise<unknown> {
    this.lastChange = this.lastChange
      .then(change)
      .catch((failure) => reportFailure(failure, "Keeping the access token"));
    return this.lastChange;
  }
}

const writeTokens = (tokens: readonly Token[]): Promise<void> =>
  secureStorage.set(SECRET_KEY, JSON.stringify(tokens));

async function readTokens(): Promise<Token[]> {
  const secret = await secureStorage.get(SECRET_KEY);
  // Earlier versions kept one, without a list.
  return secret ? [JSON.parse(secret)].flat() : [];
}
