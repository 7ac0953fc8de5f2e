import type { Accounts } from "./account/Accounts";
import type { LanguageModel } from "./ai/LanguageModel";
import type { FileStore } from "./files/FileStore";
import type { Outbox } from "./mail/Outbox";
import type { ServerOptions } from "./ServerOptions";
import type { Database } from "./storage/Database";
import type { Secret } from "./storage/Secret";
import type { Translator } from "./translation/Translator";

/** What every service may use. */
export interface ServerContext {
  options: ServerOptions;
  database: Database;
  accounts: Accounts;
  files: FileStore;
  outbox: Outbox;
  secret: Secret;
  /** Only where whoever runs the server has named one. */
  model?: LanguageModel;
  translator?: Translator;
  /** Where others reach the server. What a caller says of that proves nothing, so links in mails begin with this. */
  address(): string;
  /** The time in milliseconds: tests set the clock. */
  now(): number;
}
