/*
 * Runs the three offline models against real stored files: a word database built by a helper, a
 * CSV table written in the test, and the pronunciation table. Each model is also asked before its
 * data is there, so the answer without data is fixed as well as the full one.
 */
import { database } from "@/platform/database";
import { files } from "@/platform/files";
import { nameDicUnZip } from "@/state/download/offlineFileNames";
import { createTestDictionary } from "../testing/createTestDictionary";
import { DictionaryTranslateModel } from "./DictionaryTranslateModel";
import { LocalesTranslateModel } from "./LocalesTranslateModel";
import { PronunModel } from "./PronunModel";

/**
 * This comes to "dic_from_zip5vi/vi/word.db", the place where a downloaded dictionary other than
 * the general one is unpacked.
 */
const path = `${nameDicUnZip("vi")}/word.db`;

test("a word is found in the downloaded dictionary by any of its forms", async () => {
  const model = new DictionaryTranslateModel();
  const db = database.createDatabase();
  // Must run before the file is made: opening a path without a file has to answer false, not
  // throw.
  expect(await model.checkAndOpenDictionaryTranslate(db, path, "vi")).toBe(false);
  await createTestDictionary(path);
  expect(await model.checkAndOpenDictionaryTranslate(db, path, "vi")).toBe(true);
  expect(await model.transInfo(db, "went")).toMatchObject({
    _id: "go",
    text: "đi",
    source: { definitions: [{ type: "verb", definitions: [{ definition: "to move" }] }] },
    translations: [
      {
        type: "verb",
        translations: [
          ["đi", ["go", "walk"]],
          ["chạy", ["run"]],
        ],
      },
    ],
  });
  // An entry may exist with neither text nor translations. It still counts as found, unlike an
  // unknown word, which gives null.
  expect(await model.transInfo(db, "o'clock")).toMatchObject({ text: "", translations: [] });
  // Left is what is asked, right the entry expected: capitals, a curly apostrophe, IPA letters, an
  // accent, a hyphen and full-width letters must all lead to the base word.
  const rows = {
    red: "red",
    Thanks: "thanks",
    gone: "go",
    "gown’s": "gown",
    ɡoʊ: "go",
    bigger: "big",
    réd: "red",
    "go-ing": "go",
    ｂｉｇ: "big",
  };
  for (const [word, _id] of Object.entries(rows))
    expect(await model.transInfo(db, word)).toMatchObject({ _id });
  // "goer" begins like "go", but a near match must not be passed off as the answer.
  expect(await model.transInfo(db, "goer")).toBeNull();
  await db.close();
});

test("a sentence is found whatever its case and marks, and a missing table leaves the last one", async () => {
  const model = new LocalesTranslateModel();
  expect(model.transText("Calm down.")).toBe("");
  await files.write(
    "documents/vi.csv",
    'sourceText,transText\n"Calm down, please.","Bình tĩnh,\nlàm ơn"\nHi,Chào\n',
  );
  expect(await model.checkAndOpenLocalesTranslate("vi.csv", "vi")).toBe(true);
  // There is no zh.csv, so this fails. The next question is still answered from the Vietnamese
  // table.
  expect(await model.checkAndOpenLocalesTranslate("zh.csv", "zh")).toBe(false);
  expect(model.transText("calm down please")).toBe("Bình tĩnh,\nlàm ơn");
  // Of texts that are asked for together, each stands for itself.
  expect(model.transText("hi!\n##Bye")).toBe("Chào\n##");
});

test("pronunciations come word by word from the table of the app", async () => {
  const model = new PronunModel();
  expect(model.pronunsText("run")).toEqual({});
  expect(await model.checkAndOpenPronun()).toBe(true);
  // Keys come back in capitals with a straight apostrophe. A word may have several pronunciations,
  // and an unknown one keeps its key.
  expect(model.pronunsText("Don’t read, zzyx!")).toEqual({
    "DON'T": ["doʊnt", "doʊn"],
    READ: ["riːd", "red"],
    ZZYX: "",
  });
});
