/*
 * Writes a small SQLite dictionary with a single table, whose rows cover forms, pronunciations,
 * missing values and compressed translations.
 */
import { DatabaseSync } from "node:sqlite";
import { fileURLToPath } from "node:url";
import LZUTF8 from "lzutf8";
import { files } from "@/platform/files";

/** Puts a translation dictionary of a few words where a download would leave it. */
export async function createTestDictionary(path: string, meaningOfGo = "đi"): Promise<void> {
  await files.write(`documents/${path}`, "");
  // SQLite takes an empty file for a new database. It needs a path here, not the file URL.
  const file = new DatabaseSync(fileURLToPath(await files.getUri(`documents/${path}`)));
  file.exec(`
    CREATE TABLE word
      (_id, word_ing, word_pl, word_done, word_past, word_third, pron_us, definitions, translations, phrases)
  `);
  const insert = file.prepare("INSERT INTO word VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)");
  const definitions = [{ type: "verb", definitions: [{ definition: "to move", example: "" }] }];
  const groups = [
    {
      type: "verb",
      definition: "to move",
      trans: [
        [meaningOfGo, ["go", "walk"]],
        ["chạy", ["run"]],
      ],
    },
  ];
  // Translations are stored compressed, unlike the definitions and phrases, which are plain JSON.
  // Rows without translations hold an empty string.
  const translations = LZUTF8.compress(JSON.stringify(groups), { outputEncoding: "StorageBinaryString" });
  insert.run("read", "reading", null, "read", "read", "reads", "red", null, "", null);
  insert.run("thank", null, null, null, null, "thanks", null, null, "", null);
  // "thanks" and "red" have rows of their own, and are also the third person of "thank" and the
  // pronunciation of "read".
  for (const word of ["thanks", "red"]) insert.run(word, null, null, null, null, null, null, null, "", null);
  insert.run("big", null, null, null, null, null, null, JSON.stringify([{ type: "adjective" }]), "", null);
  // "gone" is the pronunciation here and the participle of "go" below, so a search for it can meet
  // both.
  insert.run("gown", null, null, null, null, null, "gone", null, "", null);
  insert.run(
    "go",
    "going",
    null,
    "gone",
    "went",
    "goes",
    "ɡoʊ",
    JSON.stringify(definitions),
    translations,
    JSON.stringify(["go on"]),
  );
  // The apostrophe needs no escaping, as values are bound to the statement.
  insert.run("o'clock", null, null, null, null, null, null, null, "", null);
  file.close();
}
