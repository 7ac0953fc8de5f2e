import { type ChangeMarks, OWN_PART } from "@/validation/changeMarks";
import { SetResolver, VocabularyResolver } from "@/validation/entities";
import type { Account } from "../account/Accounts";
import type { ServerContext } from "../ServerContext";
import { mergeRow, mergeRows, type Row } from "../storage/mergeRow";
import { SentChanges } from "./SentChanges";
import { SyncedRecords } from "./SyncedRecords";

const setResolver = new SetResolver();
const vocabularyResolver = new VocabularyResolver();
/** As many terms as a device sends at once. */
const STAMPED_TOGETHER = 100;

type MarksPerRecord = Record<string, ChangeMarks>;

interface Receipt {
  /** The ids that were stored: a new record that lacks a field is left out, and the device sends it again. */
  acknowledged: string[];
  /** Those of them that held changes which were stored before, and are not written again. */
  repeated?: string[];
}

/** Uploads hold an id and the fields that changed. */
export function storeSets(
  { database, accounts }: ServerContext,
  account: Account,
  sets: Row[],
  marks: MarksPerRecord = {},
): Receipt {
  const stored = new SyncedRecords(database, account, "set");
  const stamp = accounts.nextStamp(account);
  const receipt: Receipt = { acknowledged: [] };
  for (const { setId, extraData, ...sent } of sets) {
    const id = String(setId);
    const old = stored.find(id)?.document;
    const changes = new SentChanges(database, account, id, marks[id], old !== undefined);
    const document = {
      setId: id,
      ...mergeRow(old, changes.getNewFields(OWN_PART, sent), stamp),
      extraData: mergeRows(
        "dataName",
        old?.extraData,
        changes.getNewRows("extraData", "dataName", extraData),
        stamp,
      ),
    };
    if (!setResolver.isValid(document, false)) continue;
    stored.store({ id, setId: null, document }, stamp);
    acknowledge(receipt, id, changes);
  }
  return receipt;
}

/** The same for terms, each of which needs one of the learner's sets as well. */
export function storeVocabulary(
  { database, accounts }: ServerContext,
  account: Account,
  vocabulary: Row[],
  setIdPairs: (readonly [string, string])[],
  marks: MarksPerRecord = {},
): Receipt {
  const sets = new SyncedRecords(database, account, "set");
  const stored = new SyncedRecords(database, account, "vocabulary");
  let stamp = "";
  const setIds = new Map(setIdPairs);
  const receipt: Receipt = { acknowledged: [] };
  for (const [index, { vocabularyId, definitions, ...sent }] of vocabulary.entries()) {
    if (index % STAMPED_TOGETHER === 0) stamp = accounts.nextStamp(account, stored.isLastSecondFull());
    const id = String(vocabularyId);
    const changes = new SentChanges(database, account, id, marks[id]);
    const old = stored.find(id);
    const setId = (changes.isNew(OWN_PART, "setId") && setIds.get(id)) || old?.setId;
    if (!setId || !sets.find(setId)) continue;
    const meanings = changes.getNewRows("definitions", "definitionId", definitions);
    const document: Row = {
      extraData: [],
      vocabularyId: id,
      ...mergeRow(old?.document, changes.getNewFields(OWN_PART, sent), stamp),
      definitions: mergeRows("definitionId", old?.document.definitions, meanings, stamp),
    };
    for (const part of ["category", "writing", "speaking"]) {
      if (sent[part])
        document[part] = mergeRow(
          old?.document[part] as Row,
          changes.getNewFields(part, sent[part] as Row),
          stamp,
        );
    }
    if (!vocabularyResolver.isValid(document, true)) continue;
    // Also where nothing was new: the device has passed over the record, and its next download must bring it again.
    stored.store({ id, setId, document }, stamp);
    acknowledge(receipt, id, changes);
  }
  return receipt;
}

function acknowledge(receipt: Receipt, id: string, changes: SentChanges): void {
  changes.remember();
  receipt.acknowledged.push(id);
  if (changes.repeatedParts.length > 0) receipt.repeated = [...(receipt.repeated ?? []), id];
}
