import { TableName } from "@/database/facade/TableName";
import type { DatabaseHandle } from "@/platform/database/types";
import { files } from "@/platform/files";
import type { FullTranslation } from "@/state/dictionary/FullTranslation";

const FORMS = ["word_ing", "word_pl", "word_done", "word_past", "word_third", "pron_us"] as const;
const COLUMNS = ["_id", ...FORMS];
const QUERY = `SELECT * FROM ${TableName.DIC_TRANSLATE_WORD} WHERE ${COLUMNS.map((column) => `${column} IN (?, ?)`).join(" OR ")} LIMIT 1`;

type Groups = NonNullable<FullTranslation["translations"]>;
type DefinitionGroups = NonNullable<NonNullable<FullTranslation["source"]>["definitions"]>;

export type OfflineTranslation = FullTranslation & { _id: string } & Record<
    (typeof FORMS)[number],
    string | null
  >;
type Row = Record<(typeof FORMS)[number], string | null> & {
  _id: string;
  definitions: string | null;
  translations: string | null;
};

/** Finds words, by any of their forms, in a translation dictionary on the device. */
export class DictinaryTranslateModel {
  private db: DatabaseHandle | undefined;
  private lastVi = "";

  /** `path` is relative to the documents folder. False when the dictionary is not on the device. */
  async checkAndOpenDictinaryTranslate(db: DatabaseHandle, path: string, id: string): Promise<boolean> {
    if (!(await files.exists(`documents/${path}`))) return false;
    if (this.db !== db || this.lastVi !== id) {
      await db.openFileDownLoad(path, `${id}DB`);
      this.db = db;
      this.lastVi = id;
    }
    return true;
  }

  async transInfo(db: DatabaseHandle, word: string): Promise<OfflineTranslation | null> {
    const { rows } = await db.executeSql<Row>(
      QUERY,
      // The first word of a sentence has a capital letter.
      COLUMNS.flatMap(() => [word, word.toLowerCase()]),
    );
    const [row] = rows;
    if (!row) return null;
    const { definitions, translations: packed, ...forms } = row;
    const groups: { type: string; trans: Groups[number]["translations"] }[] = packed
      ? JSON.parse(await unpack(packed))
      : [];
    return {
      ...forms,
      text: groups[0]?.trans?.[0]?.[0] ?? "",
      source: { definitions: JSON.parse(definitions || "[]") as DefinitionGroups },
      translations: groups.map(({ type, trans }) => ({ type, translations: trans })),
    };
  }
}

/** Loaded when it is first needed: most learners are online. */
async function unpack(text: string): Promise<string> {
  const { default: LZUTF8 } = await import("lzutf8");
  return LZUTF8.decompress(text, { inputEncoding: "StorageBinaryString" });
}
