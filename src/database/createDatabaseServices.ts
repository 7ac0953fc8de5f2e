import type { DatabasePlatform } from "@/platform/database/types";
import { DatabaseEventBus } from "./facade/DatabaseEventBus";
import { DatabaseFacade } from "./facade/DatabaseFacade";
import { ModelFactory, type ModelList } from "./models/ModelFactory";

declare module "@/core/saga/SagaServices" {
  interface SagaServices {
    database: DatabaseFacade;
    databaseEvents: DatabaseEventBus;
    models: ModelList;
  }
}

/**
 * The learner's data on the device. Sagas take these services; models read with a handle and write with a
 * transaction:
 *
 *     const userDb = services.database.getDb("user");
 *     const { set } = (await models.setModel.getSetById(userDb, setId, true)) ?? {};
 *     await userDb.transaction((transaction) => models.setModel.updateSet(transaction, change, "local"));
 *
 * The work of a transaction runs at once and only queues writes: read what they need before it, wait for
 * nothing inside it. Everything in it is stored, or nothing.
 *
 * How the layers stand on each other:
 * - `schema/`: the tables' SQL, one list of statements per version. `UserSchema` types them for queries.
 * - `rows/tables.ts`: one `EntityTable` per table says how each column is kept. Checks and conversions in both
 *   directions follow from it: `toRow(entity)` for writing, `toEntity(row)` for reading, each for whole entities
 *   and for parts, and `convertRows` for lists, in which a bad row never hides the good ones.
 * - `models/mendRecords.ts`: what cannot be read gets a default, until a download brings what the account has.
 * - `rows/trackedTables.ts`: writing with the bookkeeping of synchronisation. `TrackedTable` notes which columns
 *   the learner changed (sets, terms, definitions, skills, the user), `StatefulTable` marks whole rows (settings,
 *   categories). Both take "local" or "remote": a download never overwrites what the server has not yet got.
 *   Writes that go past them, with a query of their own, are never sent.
 * - `queries/query.ts`: typed queries. `run(userDb, userQuery.selectFrom("wend_set").selectAll())` gives rows,
 *   `queue(transaction, query)` adds a write, `where("setId", "in", listOf(ids))` takes lists of any length.
 * - `queries/conditions.ts`: what tells words from the terms that stand for word books and clip books.
 * - `queries/terms.ts`: choosing terms. `selectTerms(filter)` reads `wend_vocabulary_overview`, one short row per
 *   term that `writeTerms` keeps in step, so that no list or count has to join a term's parts. `vocabularyModel`
 *   gives a page, the count or the states of any such query. Write terms only through `vocabularyModel`.
 *   `wend_word_book_overview` holds the sums of each word book, and follows it by triggers.
 * - `queries/search.ts`: the word bank's search, by the index of names or, for rare words, the full-text indexes.
 * - `models/`: what the app asks for. A model keeps no connection; a new one is added to a table that
 *   `ModelFactory` joins, and appears in `ModelList`.
 * - `testing/`: `createLearner()` opens both databases of a learner with sets, terms and a year of reviews;
 *   `findFullScans` tells which queries lack an index.
 */
export function createDatabaseServices(platform: DatabasePlatform) {
  const databaseEvents = new DatabaseEventBus();
  return {
    database: new DatabaseFacade(platform),
    databaseEvents,
    models: new ModelFactory(databaseEvents).createAllModels(),
  };
}
