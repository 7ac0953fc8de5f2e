/*
 * Puts the whole server together: it opens the database, builds the shared context, creates each
 * service's tables and routes, seeds an empty database and only then starts to listen. Requests
 * therefore never meet missing tables or half-made sample data. Closing runs the other way, with
 * the network first and the storage after it.
 */
import { mkdtempSync, rmSync } from "node:fs";
import { createServer as createHttpServer } from "node:http";
import type { AddressInfo } from "node:net";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { Accounts } from "./account/Accounts";
import { hashPassword } from "./account/passwords";
import { LanguageModel } from "./ai/LanguageModel";
import { ModelTranslator } from "./ai/ModelTranslator";
import { FileStore } from "./files/FileStore";
import { createRequestListener } from "./http/createRequestListener";
import { Router } from "./http/Router";
import { Outbox } from "./mail/Outbox";
import type { ServerContext } from "./ServerContext";
import type { ServerOptions } from "./ServerOptions";
import { sampleAccount } from "./sampleAccount";
import { services } from "./services";
import { Database } from "./storage/Database";
import { Secret } from "./storage/Secret";
import { OutsideTranslator } from "./translation/OutsideTranslator";

export interface RunningServer {
  url: string;
  sampleAccount: { email: string; password: string };
  close(): Promise<void>;
}

/** Answers everything that the app asks of its servers, and serves the built web app, on one port. */
export async function createServer(options: ServerOptions = {}): Promise<RunningServer> {
  // An empty host counts as none and falls back to this machine only.
  const host = options.host || "127.0.0.1";
  const { database: file = ":memory:" } = options;
  // A database in memory gets a temporary folder for its files; one on disk keeps them beside it,
  // in a folder named after it.
  const temporary = file === ":memory:" ? mkdtempSync(join(tmpdir(), "local-server-")) : undefined;
  const database = new Database(file);
  let url = "";
  // A function, because the port is known only after listening. Until then it gives an empty text
  // unless publicUrl is set, so seeds can't count on it.
  const address = () => options.publicUrl?.replace(/\/$/, "") || url;
  const context = { ...createContext(options, database, temporary ?? `${file}-files`), address };

  const router = new Router();
  for (const service of services) {
    database.execute(service.tables ?? "");
    router.add(service.routes);
  }
  // Waits until all tables exist, since the services' seeds write to them.
  await seed(context);

  const server = createHttpServer(createRequestListener(context, router));
  // A failure to listen, such as a port in use, rejects the promise. Port 0 lets the system choose
  // a free one.
  await new Promise<void>((resolve, reject) => {
    server.once("error", reject);
    server.listen(options.port ?? 0, host, resolve);
  });

  // An IPv6 host needs brackets in an address: "::1" becomes "[::1]".
  url = `http://${host.includes(":") ? `[${host}]` : host}:${(server.address() as AddressInfo).port}`;
  return {
    url,
    sampleAccount,
    close: async () => {
      const closed = new Promise((resolve) => server.close(resolve));
      // Open connections would keep the close above waiting, so they are ended before it is
      // awaited. The database closes after that.
      server.closeAllConnections();
      await closed;
      database.close();
      if (temporary) rmSync(temporary, { recursive: true, force: true });
    },
  };
}

function createContext(options: ServerOptions, database: Database, folder: string) {
  const now = options.now ?? Date.now;
  const secret = new Secret(database);
  const model = options.ai && new LanguageModel(options.ai);
  return {
    options,
    database,
    secret,
    accounts: new Accounts(database, secret, now),
    files: new FileStore(database, folder),
    outbox: new Outbox(database),
    model,
    translator: options.translator
      ? new OutsideTranslator(options.translator)
      : model && new ModelTranslator(model),
    now,
  };
}

async function seed(context: ServerContext): Promise<void> {
  const { accounts, database } = context;
  // One existing account is enough to skip all seeding, so a restart leaves a used database as it
  // is.
  if (database.get("SELECT 1 FROM account LIMIT 1")) return;
  const { email, password } = sampleAccount;
  // Hashed beforehand, because the callback of the transaction is synchronous and can't wait.
  const passwordHash = await hashPassword(password);
  database.transaction(() => {
    const user = { displayName: "Linh" };
    const learner = accounts.create({ email, passwordHash, provider: "local", user });
    accounts.updateUser(learner, {
      extraData: [{ dataName: UserExtraDataName.USER_NATIVE_LANGUAGE, dataValue: "vi" }],
    });
    // Runs after the account is created, since seeds look it up. Their results aren't awaited, so
    // a seed must finish synchronously.
    for (const service of services) service.seed?.(context);
  });
}
