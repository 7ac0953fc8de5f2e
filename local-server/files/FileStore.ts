import { createHash, randomUUID } from "node:crypto";
import { mkdirSync, renameSync, rmSync, type Stats, statSync, writeFileSync } from "node:fs";
import { extname, join, resolve } from "node:path";
import type { Account } from "../account/Accounts";
import type { FormFile } from "../http/FormFile";
import { mimeTypeOf } from "../http/fileReply";
import { ServerError } from "../http/ServerError";
import type { Database } from "../storage/Database";

export interface SavedFile {
  key: string;
  ext: string;
  hash: string;
  mime: string;
  name: string;
  path: string;
  size: number;
}

/** The files that the server comes with, in folders; they are public below /media/ as well. */
const ownFiles = resolve("local-server/media");

/** Uploaded files, public below /media/ under the key that their uploader chose. */
export class FileStore {
  readonly #database: Database;
  readonly #folder: string;

  constructor(database: Database, folder: string) {
    this.#database = database;
    this.#folder = folder;
    mkdirSync(folder, { recursive: true });
    database.execute(`
      CREATE TABLE IF NOT EXISTS file (
        key TEXT PRIMARY KEY,
        accountId TEXT REFERENCES account (id) ON DELETE SET NULL
      )
    `);
  }

  /** Under a name of its own, so that no picture takes the place of another. */
  saveForm(file: FormFile, account?: Account): SavedFile {
    const ext = /^\.[a-z0-9]{1,8}$/.exec(extname(file.name).toLowerCase())?.[0] ?? "";
    const key = `${randomUUID()}${ext}`;
    this.save(key, file.bytes, account?.id);
    return {
      key,
      ext,
      hash: createHash("sha256").update(file.bytes).digest("hex"),
      mime: file.type || mimeTypeOf(key),
      name: file.name,
      path: `/media/${key}`,
      size: file.bytes.length,
    };
  }

  save(key: string, bytes: Buffer, accountId: string | undefined): void {
    const path = this.#pathOf(key);
    const stored = this.#database.get<{ accountId: string | null }>(
      "SELECT accountId FROM file WHERE key = ?",
      key,
    );
    if (stored?.accountId && stored.accountId !== accountId) {
      throw new ServerError("USER__FORBIDDEN", "The key belongs to another learner's file");
    }
    // The address was signed before the account was deleted.
    if (accountId && !this.#database.get("SELECT 1 FROM account WHERE id = ?", accountId))
      throw new ServerError("USER__FORBIDDEN", "The learner's account no longer exists");
    this.#database.run("INSERT OR REPLACE INTO file (key, accountId) VALUES (?, ?)", key, accountId ?? null);
    const temporary = join(this.#folder, `~${randomUUID()}`);
    writeFileSync(temporary, bytes);
    renameSync(temporary, path);
  }

  find(key: string): { path: string; stats: Stats } | undefined {
    for (const path of [this.#pathOf(key), join(ownFiles, key)]) {
      const stats = statSync(path, { throwIfNoEntry: false });
      if (stats?.isFile()) return { path, stats };
    }
    return undefined;
  }

  deleteOf(account: Account): void {
    const files = this.#database.all<{ key: string }>("SELECT key FROM file WHERE accountId = ?", account.id);
    for (const { key } of files) rmSync(this.#pathOf(key), { force: true });
    this.#database.run("DELETE FROM file WHERE accountId = ?", account.id);
  }

  #pathOf(key: string): string {
    const sections = key.split("/");
    for (const section of sections) checkFileKey(section);
    // Without folders, no file can stand in the way of another key.
    return join(this.#folder, sections.join("~"));
  }
}

/** A plain name, or a place among the uploader's own recordings: no upload may hide one of the server's files. */
export function checkUploadKey(key: string, account: Account | undefined): void {
  const own = account && `audio/${account.id}/`;
  const sections = own && key.startsWith(own) && key.length <= 200 ? key.split("/") : [key];
  for (const section of sections) checkFileKey(section);
}

function checkFileKey(key: string): void {
  if (/^[A-Za-z0-9._-]{1,200}$/.test(key) && !/^\.+$/.test(key)) return;
  throw new ServerError("GENERAL__INVALID_DATA", 'key: only letters, digits, ".", "_" and "-"');
}
