/*
 * Times looking up a word in the translation dictionary and the general one together, as a ratio
 * to reading one row of each by its key in the bare driver. `run` first puts both files in place
 * and measures the bare reads, which are the divisor for the later times. The first look-up is
 * timed apart from the four kinds of word, because it also opens the files.
 */
import { readFileSync } from "node:fs";
import { DatabaseSync } from "node:sqlite";
import { fileURLToPath } from "node:url";
import { unzipSync } from "fflate";
import { baseConstants } from "@/core/config/baseConstants";
import { DocumentModel } from "@/dictionary/offline/DocumentModel";
import { Translator } from "@/dictionary/translation/Translator";
import { database } from "@/platform/database/index.node";
import { files } from "@/platform/files/index.node";
import { nameDicUnZip, nameTranslationDic } from "@/state/download/offlineFileNames";
import { getOfflineFile } from "../local-server/offline/offlineFiles";
import { measure } from "./tools/measure";
import { FRAME } from "./tools/Row";

export const name = "A look-up in the downloaded dictionaries, against reading a row of each by its key";

const { generalDicId } = baseConstants;
const WORDS = {
  "a head word": "day",
  "an irregular form": "went",
  "a possessive": "user's",
  "an unknown word": "zzyx",
};

/** Puts the file where a download would leave it, and opens it in the bare driver. */
async function download(id: string, path: string): Promise<DatabaseSync> {
  // Only the first entry of the archive is used, as the database itself.
  const [content] = Object.values(unzipSync(readFileSync(await getOfflineFile(`${id}.zip`))));
  await files.write(`documents/${path}`, content ?? "");
  return new DatabaseSync(fileURLToPath(await files.getUri(`documents/${path}`)));
}

export async function run() {
  const urlDic = nameTranslationDic("vi");
  const words = await download("vi", urlDic);
  const documents = await download(generalDicId, `${nameDicUnZip(generalDicId)}/${generalDicId}.db`);
  // The body is parsed here as well, so that the ratio does not charge the model for reading JSON.
  const bare = await measure(() => {
    words.prepare("SELECT * FROM word WHERE _id = ?").get("day");
    JSON.parse(String(documents.prepare("SELECT body FROM document WHERE _id = ?").get("day")?.body));
  });

  const translator = new Translator(database.createDatabase());
  const documentModel = new DocumentModel(database.createDatabase());
  const request = { sourceLanguageCode: "en", translatedToLanguageCode: "vi", idDic: "vi", urlDic };
  // Both start at once, so the time runs until the slower one has answered.
  const lookUp = (sourceText: string) =>
    Promise.all([translator.translate({ ...request, sourceText }), documentModel.getDocument(sourceText)]);
  // Has to stay the first use of both models, and runs once: a second call would find the files
  // open. Its word is not among those measured later.
  const times: [string, number][] = [
    ["the first, which opens the files", await measure(() => lookUp("water"), 1)],
  ];
  for (const [name, word] of Object.entries(WORDS))
    times.push([`${name}: ${word}`, await measure(() => lookUp(word))]);

  // The bare connections and those of the models are separate, so each side closes its own.
  words.close();
  documents.close();
  await Promise.all([translator.forget("vi"), documentModel.close()]);
  return times.map(([name, ms]) => ({ name, ms, ratio: ms / bare, goal: { ms: FRAME } }));
}
