/*
 * Declares the routes through which the app syncs sets, vocabulary and lesson results, with the
 * tables that they need. Downloads read through a SyncedRecords made for the calling account and
 * one kind of record, "set" or "vocabulary". Uploads of sets and vocabulary go to storeSets and
 * storeVocabulary together with their change marks, while lesson results are inserted right here.
 * The app's own request resolvers supply the rules for queries and bodies, and some routes narrow
 * them further with and().
 */
import { list, record, tableOf, text } from "@/core/validator/rules";
import {
  DownloadSetsRequestResolver,
  DownloadSpecificSetsRequestResolver,
  DownloadSpecificVocabularyRequestResolver,
  DownloadVocabularyRequestResolver,
  UploadLessonResultsRequestResolver,
  UploadSetsRequestResolver,
  UploadVocabularyRequestResolver,
} from "@/validation/requests";
import { route } from "../http/Route";
import { positiveInteger } from "../http/shapes";
import type { Service } from "../Service";
import { changeMarksRule, storedChangeTable } from "./SentChanges";
import { type StoredRecord, SyncedRecords, syncedRecordTable } from "./SyncedRecords";
import { seedWordBook } from "./seedWordBook";
import { storeSets, storeVocabulary } from "./storeUploads";

// What this server needs beyond the shapes that the app states.
const page = record({ softLimit: positiveInteger });
/**
 * An upload may come without change marks, and the storing functions then receive undefined for
 * them.
 */
const changeMarks = tableOf(changeMarksRule).optional();
const namedSets = record({ setList: list(record({ setId: text })), changeMarks });
const namedTerms = record({ vocabularyList: list(record({ vocabularyId: text })), changeMarks });

/**
 * The table texts are joined with nothing between them, so each must end its own statement. Lesson
 * results are keyed by account and id together, which lets two accounts use the same id without a
 * clash.
 */
export const syncService: Service = {
  tables: `
    ${syncedRecordTable}
    ${storedChangeTable}
    CREATE TABLE IF NOT EXISTS lessonResult (
      accountId TEXT NOT NULL REFERENCES account (id) ON DELETE CASCADE,
      id TEXT NOT NULL,
      createdAt TEXT NOT NULL,
      document TEXT NOT NULL,
      PRIMARY KEY (accountId, id)
    );
  `,
  seed: seedWordBook,

  routes: {
    "GET /api/download-sets": route({
      access: "account",
      query: new DownloadSetsRequestResolver().rules.query.and(page),
      // The whole query goes to getPage, softLimit included. Of each record only the document is
      // sent, and noMore is passed on as getPage reports it.
      handle: ({ context, account, query }) => {
        const { records, noMore } = new SyncedRecords(context.database, account, "set").getPage(query);
        return { setList: records.map(({ document }) => document), noMore };
      },
    }),

    "POST /api/download-specific-sets": route({
      access: "account",
      body: new DownloadSpecificSetsRequestResolver().rules.body,
      // The ids asked for bound the answer, so there is no page and no noMore here.
      handle: ({ context, account, body }) => {
        const records = new SyncedRecords(context.database, account, "set").findAll(body.setIds);
        return { setList: records.map(({ document }) => document) };
      },
    }),

    "POST /api/upload-sets": route({
      access: "account",
      body: new UploadSetsRequestResolver().rules.body.and(namedSets),
      handle: ({ context, account, body }) => storeSets(context, account, body.setList, body.changeMarks),
    }),

    "GET /api/download-vocabulary": route({
      access: "account",
      query: new DownloadVocabularyRequestResolver().rules.query.and(page),
      handle: ({ context, account, query }) => {
        const { records, noMore } = new SyncedRecords(context.database, account, "vocabulary").getPage(query);
        return { ...toVocabulary(records), noMore };
      },
    }),

    "POST /api/download-specific-vocabulary": route({
      access: "account",
      body: new DownloadSpecificVocabularyRequestResolver().rules.body,
      handle: ({ context, account, body }) =>
        toVocabulary(new SyncedRecords(context.database, account, "vocabulary").findAll(body.vocabularyIds)),
    }),

    "POST /api/upload-vocabulary": route({
      access: "account",
      body: new UploadVocabularyRequestResolver().rules.body.and(namedTerms),
      handle: ({ context, account, body }) =>
        storeVocabulary(context, account, body.vocabularyList, body.vocabularySetIdPairs, body.changeMarks),
    }),

    "POST /api/upload-lesson-results": route({
      access: "account",
      body: new UploadLessonResultsRequestResolver().rules.body,
      // A result whose id the account has already stored is skipped by INSERT OR IGNORE, so an
      // upload can be repeated. After r1 and r2, sending r2 and r3 adds a row for r3 only, and r2
      // keeps its first document.
      handle: ({ context, account, body }) => {
        for (const result of body.lessonResults) {
          context.database.run(
            "INSERT OR IGNORE INTO lessonResult (accountId, id, createdAt, document) VALUES (?, ?, ?, ?)",
            account.id,
            result.lessonResultId,
            result.createdAt.toISOString(),
            JSON.stringify(result),
          );
        }
        // Names the ids that were sent, not the rows that were added: in the case of r2 and r3
        // both are acknowledged, though r2 was there before.
        return { acknowledged: body.lessonResults.map(({ lessonResultId }) => lessonResultId) };
      },
    }),
  },
};

/**
 * The set of a word travels beside the documents, as pairs in the same order: a record v1 of set
 * s1 gives the pair ["v1", "s1"]. Both vocabulary downloads answer in this form.
 */
function toVocabulary(records: StoredRecord[]): object {
  return {
    vocabularyList: records.map(({ document }) => document),
    vocabularySetIdPairs: records.map(({ id, setId }) => [id, setId]),
  };
}
