import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DatabaseHandle } from "@/platform/database/types";
import { type Mendable, mendRows } from "../rows/mendRows";
import { lessonResultTable } from "../rows/tables";
import {
  categories,
  definitions,
  setSettings,
  sets,
  speakings,
  userSettings,
  users,
  vocabulary,
  writings,
} from "../rows/trackedTables";
import { writeOverview } from "../rows/writeOverview";
import { createIncompatibleModels } from "./createIncompatibleModels";

const TERM_TABLES: readonly Mendable[] = [vocabulary, definitions, writings, speakings, categories];
/** Below every version: the next synchronisation fetches the record again. */
const SOON = "";

const { incompatibleSetModel, incompatibleVocabularyModel } = createIncompatibleModels();

/** Mends what the start cannot do without. It is little enough to be looked through each time. */
export async function mendAccount(database: DatabaseHandle): Promise<void> {
  await mendRows(database, users);
  await mendRows(database, { table: lessonResultTable });
  await mendSets(database);
  // Earlier versions stored the choice of the device's own time zone in a form that nobody could read.
  await database.transaction((transaction) =>
    transaction.executeSql(
      `UPDATE ${userSettings.table.name} SET dataValue = '":"' WHERE dataName = ? AND dataValue = '""'`,
      [UserExtraDataName.USER_TIMEZONE],
    ),
  );
  for (const { table, keys } of [setSettings, userSettings]) {
    const { rows } = await database.executeSql<{ owner: string }>(
      `SELECT ${keys[0]} AS owner FROM ${table.name} WHERE NOT json_valid(dataValue)`,
    );
    if (rows.length === 0) continue;
    reportFailure(new Error(`${rows.length} settings are damaged.`), `Reading ${table.name}`);
    // Where there is none, a download adds the account's.
    await database.transaction((transaction) => {
      transaction.executeSql(`DELETE FROM ${table.name} WHERE NOT json_valid(dataValue)`);
      const owners = rows.map(({ owner }) => owner);
      if (table === setSettings.table) incompatibleSetModel.upsertMultiple(transaction, owners, SOON);
    });
  }
}

/** Tells whether any was damaged. */
export const mendSets = (database: DatabaseHandle): Promise<boolean> =>
  mendRows(database, sets, {
    onMend: (transaction, rows) =>
      incompatibleSetModel.upsertMultiple(
        transaction,
        rows.map(({ setId }) => String(setId)),
        SOON,
      ),
  });

/** Mends these terms with all that belongs to them. Tells whether any was damaged. */
export async function mendTerms(
  database: DatabaseHandle,
  vocabularyIds: readonly string[],
): Promise<boolean> {
  const ids = JSON.stringify(vocabularyIds);
  let isMended = false;
  for (const table of TERM_TABLES) {
    const mended = await mendRows(database, table, {
      condition: "vocabularyId IN (SELECT value FROM json_each(?))",
      params: [ids],
      onMend(transaction, rows) {
        const owners = rows.map(({ vocabularyId }) => String(vocabularyId));
        writeOverview(transaction, owners);
        incompatibleVocabularyModel.upsertMultiple(transaction, owners, SOON);
      },
    });
    isMended ||= mended;
  }
  return isMended;
}
