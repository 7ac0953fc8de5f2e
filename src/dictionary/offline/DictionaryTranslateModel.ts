import { TableName } from "@/database/facade/TableName";
import type { DatabaseHandle } from "@/platform/database/types";
import { files } from "@/platform/files";
import { getOtherSpellings } from "../getOtherSpellings";
import { getPossibleBases } from "../getPossibleBases";
import type { FullTranslation } from "../translation/FullTranslation";

const FORMS = ["word_ing", "word_pl", "word_done", "word_past", "word_third", "pron_us"] as const;
const isIn = (columns: readonly string[], words: string) =>
  columns.map((column) => `${column} IN (${words})`).join(" OR ");
const INFLECTED = FORMS.filter((column) => column !== "pron_us");
/** The best match first: "thanks" is a word before it is a form of "thank", and "red" before it is how "read" is said. */
const MATCHES = [
  "_id = ?1",
  "_id = ?2",
  isIn(INFLECTED, "?1, ?2"),
  // Without its apostrophe: "user's".
  "_id = ?3",
  isIn(INFLECTED, "?3"),
  // Comparatives have no column. Of other words the ending proves nothing: a corner is no corn.
  `_id IN (SELECT value FROM json_each(?4)) AND definitions LIKE '%"adjective"%'`,
  isIn(["pron_us"], "?1, ?2"),
];
/** By the head word. In older downloads it alone has an index: anything else goes through the whole dictionary. */
const FIND_HEAD_WORD = `SELECT * FROM ${TableName.DIC_TRANSLATE_WORD}
  WHERE _id IN (?1, ?2) OR _id IN (SELECT value FROM json_each(?3))
  ORDER BY _id = ?1 DESC, _id = ?2 DESC, rowid LIMIT 1`;
const FIND_ANY = `SELECT * FROM ${TableName.DIC_TRANSLATE_WORD} WHERE ${MATCHES.join(" OR ")}
  ORDER BY CASE ${MATCHES.map((match, rank) => `WHEN ${match} THEN ${rank}`).join(" ")} END, rowid LIMIT 1`;

type Groups = NonNullable<FullTranslation["translations"]>;
type PackedGroup = Omit<Groups[number], "translations"> & { trans: Groups[number]["translations"] };
type DefinitionGroups = NonNullable<NonNullable<FullTranslation["source"]>["definitions"]>;

export type OfflineTranslation = FullTranslation & { _id: string } & Record<
    (typeof FORMS)[number],
    string | null
  >;
type Row = Record<(typeof FORMS)[number], string | null> & {
  _id: string;
  definitions: string | null;
  translations: string | null;
  /** Older downloads have none. */
  phrases?: string | null;
};

/** Finds words, by any of their forms, in a translation dictionary on the device. */
export class DictionaryTranslateModel {
  private db: DatabaseHandle | undefined;
  private lastVi = "";

  /** `path` is relative to the documents folder. False when the dictionary is not on the device. */
  async checkAndOpenDictionaryTranslate(db: DatabaseHandle, path: string, id: string): Promise<boolean> {
    // A removed dictionary is closed, so the open one is there.
    if (this.db === db && this.lastVi === id) return true;
    if (!(await files.exists(`documents/${path}`))) return false;
    // Should this one not open, the last one is closed all the same.
    this.lastVi = "";
    await db.openFileDownLoad(path, `${id}DB`);
    this.db = db;
    this.lastVi = id;
    return true;
  }

  async close(id: string): Promise<void> {
    const { db } = this;
    if (this.lastVi !== id) return;
    this.db = undefined;
    this.lastVi = "";
    await db?.close();
  }

  async transInfo(db: DatabaseHandle, word: string): Promise<OfflineTranslation | null> {
    // The first word of a sentence has a capital letter.
    const small = word.toLowerCase().replaceAll("’", "'");
    const others = getOtherSpellings(small);
    const row =
      (await this.findRow(db, FIND_HEAD_WORD, [word, small, JSON.stringify(others)])) ??
      (await this.findForm(db, word, small)) ??
      (others[0] && (await this.findForm(db, others[0], others[0])));
    if (!row) return null;
    const { definitions: listed, translations: packed, phrases, ...forms } = row;
    const groups: PackedGroup[] = packed ? JSON.parse(await unpack(packed)) : [];
    const definitions: DefinitionGroups = JSON.parse(listed || "[]");
    return {
      ...forms,
      text: groups[0]?.trans?.[0]?.[0] ?? "",
      source: { _id: (groups[0] ?? definitions[0])?.headWord ?? row._id, definitions },
      translations: groups.map(({ trans, ...group }) => ({ ...group, translations: trans })),
      phrases: JSON.parse(phrases || "[]"),
    };
  }

  private findForm(db: DatabaseHandle, word: string, small: string): Promise<Row | undefined> {
    const bare = small.replace(/'(s|d|ll|re|ve)?$/, "");
    const bases = /e(r|st)$/.test(small) ? getPossibleBases(small) : [];
    return this.findRow(db, FIND_ANY, [word, small, bare, JSON.stringify(bases)]);
  }

  private async findRow(db: DatabaseHandle, query: string, values: string[]): Promise<Row | undefined> {
    const { rows } = await db.executeSql<Row>(query, values);
    return rows[0];
  }
}

/** The decompressor is no part of the start: `preloadLookup` fetches it afterwards. */
async function unpack(text: string): Promise<string> {
  const { default: LZUTF8 } = await import("lzutf8");
  return LZUTF8.decompress(text, { inputEncoding: "StorageBinaryString" });
}
