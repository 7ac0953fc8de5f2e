import { createHmac, randomBytes, timingSafeEqual } from "node:crypto";
import type { Database } from "./Database";

/** Signs texts with a key that each database makes for itself. */
export class Secret {
  readonly #key: string;

  constructor(database: Database) {
    database.execute("CREATE TABLE IF NOT EXISTS secret (key TEXT NOT NULL)");
    let row = database.get<{ key: string }>("SELECT key FROM secret");
    if (!row) {
      row = { key: randomBytes(32).toString("hex") };
      database.run("INSERT INTO secret (key) VALUES (?)", row.key);
    }
    this.#key = row.key;
  }

  /** The purpose keeps a signature of one kind from passing as another. */
  sign(purpose: string, text: string): string {
    return createHmac("sha256", this.#key).update(`${purpose}\n${text}`).digest("base64url");
  }

  verify(purpose: string, text: string, signature: string): boolean {
    const expected = Buffer.from(this.sign(purpose, text));
    const given = Buffer.from(signature);
    return expected.length === given.length && timingSafeEqual(expected, given);
  }
}
