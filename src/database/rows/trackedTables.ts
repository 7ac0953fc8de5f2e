/*
 * Joins the table descriptions to the two ways of following changes that still have to be
 * uploaded. Tracked tables come with a second table that notes the changed fields, so an edit to
 * one field does not hold back downloads of the others. Stateful tables carry the state in the row
 * itself, which is therefore kept or replaced as a whole.
 */
import { TableName } from "../facade/TableName";
import { StatefulTable } from "./StatefulTable";
import { TrackedTable } from "./TrackedTable";
import {
  definitionTable,
  setExtraDataTable,
  setTable,
  userExtraDataTable,
  userTable,
  vocabularyCategoryTable,
  vocabularySpeakingTable,
  vocabularyTable,
  vocabularyWritingTable,
} from "./tables";

export const users = new TrackedTable(userTable, "userId", TableName.DIRTY_USER_FIELD);
export const sets = new TrackedTable(setTable, "setId", TableName.DIRTY_SET_FIELD);
export const vocabulary = new TrackedTable(vocabularyTable, "vocabularyId", TableName.DIRTY_VOCABULARY_FIELD);
export const definitions = new TrackedTable(
  definitionTable,
  "definitionId",
  TableName.DIRTY_DEFINITION_FIELD,
);
export const writings = new TrackedTable(
  vocabularyWritingTable,
  "vocabularyId",
  TableName.DIRTY_VOCABULARY_WRITING_FIELD,
);
export const speakings = new TrackedTable(
  vocabularySpeakingTable,
  "vocabularyId",
  TableName.DIRTY_VOCABULARY_SPEAKING_FIELD,
);

/**
 * A setting is identified by its owner and name together, so writing one name again replaces that
 * setting and not its neighbours.
 */
export const userSettings = new StatefulTable(userExtraDataTable, ["userId", "dataName"]);
export const setSettings = new StatefulTable(setExtraDataTable, ["setId", "dataName"]);
export const categories = new StatefulTable(vocabularyCategoryTable, ["vocabularyId"]);
