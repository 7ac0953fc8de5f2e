import { partial } from "@/core/validator/partial";
import { date, integer, list, orderedList, record, tableOf, text } from "@/core/validator/rules";
import { LessonResultResolver, SetResolver, VocabularyResolver } from "@/validation/entities";
import { route } from "../http/Route";
import type { Service } from "../Service";
import { changeMarksRule, storedChangeTable } from "./SentChanges";
import { type StoredRecord, SyncedRecords, syncedRecordTable } from "./SyncedRecords";
import { seedWordBook } from "./seedWordBook";
import { storeSets, storeVocabulary } from "./storeUploads";

const page = { startAt: date.optional(), softLimit: integer.refine((limit) => limit > 0, "must be above 0") };
const changeMarks = tableOf(changeMarksRule).optional();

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
      query: record(page),
      handle: ({ context, account, query }) => {
        const { records, noMore } = new SyncedRecords(context.database, account, "set").getPage(query);
        return { setList: records.map(({ document }) => document), noMore };
      },
    }),

    "POST /api/download-specific-sets": route({
      access: "account",
      body: record({ setIds: list(text) }),
      handle: ({ context, account, body }) => {
        const records = new SyncedRecords(context.database, account, "set").findAll(body.setIds);
        return { setList: records.map(({ document }) => document) };
      },
    }),

    "POST /api/upload-sets": route({
      access: "account",
      body: record({ setList: list(partial(record(SetResolver)).and(record({ setId: text }))), changeMarks }),
      handle: ({ context, account, body }) => storeSets(context, account, body.setList, body.changeMarks),
    }),

    "GET /api/download-vocabulary": route({
      access: "account",
      query: record({ ...page, setId: text.optional() }),
      handle: ({ context, account, query }) => {
        const { records, noMore } = new SyncedRecords(context.database, account, "vocabulary").getPage(query);
        return { ...toVocabulary(records), noMore };
      },
    }),

    "POST /api/download-specific-vocabulary": route({
      access: "account",
      body: record({ vocabularyIds: list(text) }),
      handle: ({ context, account, body }) =>
        toVocabulary(new SyncedRecords(context.database, account, "vocabulary").findAll(body.vocabularyIds)),
    }),

    "POST /api/upload-vocabulary": route({
      access: "account",
      body: record({
        vocabularyList: list(partial(record(VocabularyResolver)).and(record({ vocabularyId: text }))),
        vocabularySetIdPairs: list(orderedList(text, text)),
        changeMarks,
      }),
      handle: ({ context, account, body }) =>
        storeVocabulary(context, account, body.vocabularyList, body.vocabularySetIdPairs, body.changeMarks),
    }),

    "POST /api/upload-lesson-results": route({
      access: "account",
      body: record({ lessonResults: list(record(LessonResultResolver)) }),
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
        return { acknowledged: body.lessonResults.map(({ lessonResultId }) => lessonResultId) };
      },
    }),
  },
};

function toVocabulary(records: StoredRecord[]): object {
  return {
    vocabularyList: records.map(({ document }) => document),
    vocabularySetIdPairs: records.map(({ id, setId }) => [id, setId]),
  };
}
