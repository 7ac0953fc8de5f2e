import type { IncomingHttpHeaders } from "node:http";
import { ServiceError } from "../http/callService";
import { Reply } from "../http/Reply";
import type { ServerContext } from "../ServerContext";

export const aiTables = `
  CREATE TABLE IF NOT EXISTS aiUse (
    accountId TEXT NOT NULL REFERENCES account (id) ON DELETE CASCADE,
    day TEXT NOT NULL,
    count INTEGER NOT NULL,
    PRIMARY KEY (accountId, day)
  ) WITHOUT ROWID;
`;

const keyLifetime = 60 * 60;
const queriesPerDay = 100;

export interface Usage {
  curQuery: number;
  maxQuery: number;
}

/** Keys of their own for the AI service, and how often it may be asked. */
export class AiKeys {
  readonly #context: ServerContext;

  constructor(context: ServerContext) {
    this.#context = context;
  }

  create(accountId: string): string {
    const expires = Math.floor(this.#context.now() / 1000) + keyLifetime;
    return [accountId, expires, this.#sign(accountId, expires)].join(".");
  }

  /** The account that a request's key was given to; nothing when the key has expired. */
  findAccountId({ authorization = "" }: IncomingHttpHeaders): string | undefined {
    const [accountId = "", expires = "", signature = ""] = authorization.replace(/^Bearer /i, "").split(".");
    const { secret, database, now } = this.#context;
    const isValid =
      secret.verify("ai key", `${accountId} ${expires}`, signature) && Number(expires) * 1000 > now();
    const account = isValid && database.get("SELECT 1 FROM account WHERE id = ? AND blocked = 0", accountId);
    return account ? accountId : undefined;
  }

  getUsage(accountId: string): Usage {
    const row = this.#context.database.get<{ count: number }>(
      "SELECT count FROM aiUse WHERE accountId = ? AND day = ?",
      accountId,
      this.#today,
    );
    return { curQuery: row?.count ?? 0, maxQuery: queriesPerDay };
  }

  /** @param change -1 takes a question back that nobody has answered */
  countQuery(accountId: string, change = 1): void {
    this.#context.database.run(
      `INSERT INTO aiUse (accountId, day, count) VALUES (?, ?, ?)
      ON CONFLICT (accountId, day) DO UPDATE SET count = count + excluded.count`,
      accountId,
      this.#today,
      change,
    );
  }

  #sign(accountId: string, expires: number): string {
    return this.#context.secret.sign("ai key", `${accountId} ${expires}`);
  }

  get #today(): string {
    return new Date(this.#context.now()).toISOString().slice(0, 10);
  }
}

const plainText = { "content-type": "text/plain" };

/** What the language model has not answered is told in words, as every refusal of the AI service. */
function refuse(failure: unknown): Reply {
  if (!(failure instanceof ServiceError)) throw failure;
  return failure.isBusy
    ? new Reply("Too Many Requests", plainText, 429)
    : new Reply("The language model doesn't answer", plainText, 502);
}

interface KeyCall {
  context: ServerContext;
  headers: IncomingHttpHeaders;
}

/** Answers the holder of a key, and says in a header how often they have asked before. */
export async function answerKey(
  { context, headers }: KeyCall,
  isQuery: boolean,
  answer: (usage: Usage) => Reply | Promise<Reply>,
): Promise<Reply> {
  const keys = new AiKeys(context);
  const accountId = keys.findAccountId(headers);
  if (!accountId) return new Reply("API key expired", plainText, 401);
  const usage = keys.getUsage(accountId);
  const limit = { "x-rate-limit": `${usage.curQuery} - ${usage.maxQuery}` };
  if (isQuery && usage.curQuery >= usage.maxQuery) {
    return new Reply("Too Many Requests", { ...plainText, ...limit }, 429);
  }
  if (isQuery) keys.countQuery(accountId);
  const { body, status, headers: own } = await Promise.resolve(answer(usage)).catch(refuse);
  if (isQuery && status > 299) keys.countQuery(accountId, -1);
  return new Reply(body, { ...own, ...limit }, status);
}
