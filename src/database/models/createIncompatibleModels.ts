/*
 * Makes two models of the same class on different tables, one keyed by setId and one by
 * vocabularyId.
 */
import { TableName } from "../facade/TableName";
import { IncompatibleModel } from "./IncompatibleModel";

export const createIncompatibleModels = () => ({
  incompatibleSetModel: new IncompatibleModel(TableName.INCOMPATIBLE_SET, "setId"),
  incompatibleVocabularyModel: new IncompatibleModel(TableName.INCOMPATIBLE_VOCABULARY, "vocabularyId"),
});
