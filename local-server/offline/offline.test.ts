import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { DatabaseSync } from "node:sqlite";
import { unzipSync } from "fflate";
import LZUTF8 from "lzutf8";
import { startTestServer, type TestServer } from "../testing/startTestServer";
import { documentRows } from "./documentRows";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

test("the Vietnamese dictionary can be downloaded and searched by any form of a word", async () => {
  const { list_trans_dic: offer } = (await server.call("GET /settings")).body;
  const answer = await fetch(offer.storeUrl + offer.dics[0].uri);
  expect(answer.headers.get("content-length")).toBeTruthy();
  const files = unzipSync(new Uint8Array(await answer.arrayBuffer()));

  const folder = mkdtempSync(join(tmpdir(), "offline-"));
  writeFileSync(join(folder, "word.db"), files["word.db"] ?? "");
  const database = new DatabaseSync(join(folder, "word.db"));
  const row = database.prepare("SELECT * FROM word WHERE word_past = ?").get("went");
  database.close();
  rmSync(folder, { recursive: true });

  expect(row).toMatchObject({
    _id: "go",
    word_ing: "going",
    word_done: "gone",
    word_third: "goes",
    pron_us: "ɡoʊ",
  });
  const translations = LZUTF8.decompress(String(row?.translations), { inputEncoding: "StorageBinaryString" });
  expect(JSON.parse(translations)).toEqual([{ type: "verb", trans: [["đi", ["go"]]] }]);
  expect(JSON.parse(String(row?.definitions))[0].definitions[0].definition).toContain("change location");
  // The file is made when it is first asked for.
}, 30_000);

test("the general dictionary holds documents, and the sentences come as a table", async () => {
  const rows = new Map(documentRows().take(200));
  expect(JSON.parse(rows.get("good") ?? "")).toMatchObject({
    _id: "good",
    dict: { us_dict: expect.arrayContaining([expect.objectContaining({ pos: "adjective" })]) },
  });

  const { body } = await server.call("GET /media/dic/locales-vi.csv");
  expect(body).toMatch(/^sourceText,transText\n/);
  expect(body).toContain("\nCalm down and tell me what happened.,Bình tĩnh lại");
});
