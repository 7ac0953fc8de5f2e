import { SetResolver, VocabularyResolver } from "@/validation/entities";
import type { Account } from "../account/Accounts";
import type { ServerContext } from "../ServerContext";
import { mergeRow, mergeRows, type Row } from "../storage/mergeRow";
import { SyncedRecords } from "./SyncedRecords";

const setResolver = new SetResolver();
const vocabularyResolver = new VocabularyResolver();
/** As many terms as a device sends at once. */
const STAMPED_TOGETHER = 100;

/**
 * Uploads hold an id and the fields that changed. Answers the ids that were stored: a new record that lacks a
 * field is left out, and the device sends it again.
 */
export function storeSets({ database, accounts }: ServerContext, account: Account, sets: Row[]): string[] {
  const stored = new SyncedRecords(database, account, "set");
  const stamp = accounts.nextStamp(account);
  return sets.flatMap(({ setId, ...sent }) => {
    const id = String(setId);
    const old = stored.find(id)?.document;
    const document = {
      setId: id,
      ...mergeRow(old, sent, stamp),
      extraData: mergeRows("dataName", old?.extraData, sent.extraData, stamp),
    };
    if (!setResolver.isValid(document, false)) return [];
    stored.store({ id, setId: null, document }, stamp);
    return [id];
  });
}

/** The same for terms, each of which needs one of the learner's sets as well. */
export function storeVocabulary(
  { database, accounts }: ServerContext,
  account: Account,
  vocabulary: Row[],
  setIdPairs: (readonly [string, string])[],
): string[] {
  const sets = new SyncedRecords(database, account, "set");
  const stored = new SyncedRecords(database, account, "vocabulary");
  let stamp = "";
  const setIds = new Map(setIdPairs);
  return vocabulary.flatMap(({ vocabularyId, ...sent }, index) => {
    if (index % STAMPED_TOGETHER === 0) stamp = accounts.nextStamp(account, stored.isLastSecondFull());
    const id = String(vocabularyId);
    const old = stored.find(id);
    const setId = setIds.get(id) ?? old?.setId;
    if (!setId || !sets.find(setId)) return [];
    const document: Row = {
      extraData: [],
      vocabularyId: id,
      ...mergeRow(old?.document, sent, stamp),
      definitions: mergeRows("definitionId", old?.document.definitions, sent.definitions, stamp),
    };
    for (const part of ["category", "writing", "speaking"]) {
      if (sent[part]) document[part] = mergeRow(old?.document[part] as Row, sent[part] as Row, stamp);
    }
    if (!vocabularyResolver.isValid(document, true)) return [];
    stored.store({ id, setId, document }, stamp);
    return [id];
  });
}
