/*
 * Checks the offline files as the app would use them: the translated dictionary is downloaded,
 * unpacked and queried, the English one is read through the app's own DocumentModel, and the
 * sentences are read as text. The English database is built here from a few words, as the complete
 * one takes long to make.
 */
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { DatabaseSync } from "node:sqlite";
import { fileURLToPath } from "node:url";
import { unzipSync } from "fflate";
import LZUTF8 from "lzutf8";
import { baseConstants } from "@/core/config/baseConstants";
import { DocumentModel } from "@/dictionary/offline/DocumentModel";
import { database as sqlite } from "@/platform/database";
import { files as deviceFiles } from "@/platform/files";
import { nameDicUnZip } from "@/state/download/offlineFileNames";
import { getDocument } from "../dictionary/getDocument";
import { startTestServer, type TestServer } from "../testing/startTestServer";
import { documentRows } from "./documentRows";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

test("the Vietnamese dictionary can be downloaded and searched by any form of a word", async () => {
  const { list_trans_dic: offer } = (await server.call("GET /settings")).body;
  // The address is put together from the settings, so the test also fails if they offer a file
  // that is not served.
  const answer = await fetch(offer.storeUrl + offer.dics[0].uri);
  expect(answer.headers.get("content-length")).toBeTruthy();
  const files = unzipSync(new Uint8Array(await answer.arrayBuffer()));

  const notices = Buffer.from(files["LICENCES.txt"] ?? []).toString();
  for (const owner of ["Princeton University", "Carnegie Mellon University", "Attribution-ShareAlike 4.0"])
    expect(notices).toContain(owner);

  const folder = mkdtempSync(join(tmpdir(), "offline-"));
  writeFileSync(join(folder, "word.db"), files["word.db"] ?? "");
  const database = new DatabaseSync(join(folder, "word.db"));
  // "went" is no head word: the row of "go" must be found through its column for the past form.
  const row = database.prepare("SELECT * FROM word WHERE word_past = ?").get("went");
  // The file has to be closed before its folder is removed, as some systems do not delete open
  // files.
  database.close();
  rmSync(folder, { recursive: true });

  expect(row).toMatchObject({
    _id: "go",
    word_ing: "going",
    word_done: "gone",
    word_third: "goes",
    pron_us: "ɡoʊ",
  });
  // This column is stored in the packed form of LZUTF8, while definitions and phrases are plain
  // JSON.
  const translations = LZUTF8.decompress(String(row?.translations), { inputEncoding: "StorageBinaryString" });
  expect(JSON.parse(translations)[0]).toMatchObject({
    type: "verb",
    headWord: "go",
    trans: expect.arrayContaining([["đi", expect.arrayContaining(["go"])]]),
  });
  expect(JSON.parse(String(row?.definitions))[0].definitions[0].definition).toBe(
    "to move or travel to a place",
  );
  expect(JSON.parse(String(row?.phrases))).toContain("go out");
  // The file is made when it is first asked for.
}, 60_000);

test("the downloaded English dictionary leads from every form to the word that the online one gives", async () => {
  const id = baseConstants.generalDicId;
  const path = `documents/${nameDicUnZip(id)}/${id}.db`;
  // Writing an empty file makes sure that the path exists before SQLite opens it. SQLite takes a
  // file of no length for a new database.
  await deviceFiles.write(path, "");
  const file = new DatabaseSync(fileURLToPath(await deviceFiles.getUri(path)));
  file.exec("CREATE TABLE document (_id TEXT PRIMARY KEY, body TEXT)");
  // The words are chosen to compete for forms: "hop" and "hope" for "hoping", "leaf" and "leave"
  // for "leaves", "us", "use" and "user" for "uses" and "users'".
  const words = "case produce user hop hope us use leaf leave see saw big child".split(" ");
  for (const row of documentRows(words)) file.prepare("INSERT INTO document VALUES (?, ?)").run(...row);
  file.close();

  const model = new DocumentModel(sqlite.createDatabase());
  // Besides endings these cover a capital letter, both kinds of apostrophe, a possessive after a
  // plural, a doubled consonant and irregular forms.
  const heads = {
    Cases: "case",
    producing: "produce",
    "user’s": "user",
    "users'": "user",
    hoping: "hope",
    hopping: "hop",
    uses: "use",
    saw: "see",
    biggest: "big",
    "children's": "child",
  };
  for (const [form, _id] of Object.entries(heads))
    expect(await model.getDocument(form)).toMatchObject({ _id });
  // "leaves" belongs to two words, so there is no single head word to expect. The whole entry must
  // equal the online one.
  expect((await model.getDocument("leaves"))?.dict).toEqual(getDocument("leaves")?.dict);
  // An unknown word gives null, even if it looks like a plural.
  expect(await model.getDocument("zorblaxes")).toBeNull();
  await model.close();
}, 30_000);

test("the sentences come as a table", async () => {
  const { body } = await server.call("GET /media/dic/locales-vi.csv");
  expect(body).toMatch(/^sourceText,transText\n/);
  // The sentence has no comma, so it stands without quotes. Only the beginning of the translation
  // is compared.
  expect(body).toContain("\nCalm down and tell me what happened.,Bình tĩnh lại");
});
