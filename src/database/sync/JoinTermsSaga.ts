import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { wait } from "@/core/saga/wait";
import type { DatabaseHandle } from "@/platform/database/types";
import { ALL_FIELDS } from "@/validation/changeMarks";
import type { Vocabulary } from "../models/completeTerms";
import { joinTerms } from "../models/joinTerms";
import type { VocabularyModel } from "../models/VocabularyModel";
import type { VocabularyChange } from "../models/writeTerms";
import type { DownloadTarget } from "./DownloadTarget";
import { performTask, type StepResult, type SyncStep } from "./performTask";
import { readReply } from "./readReply";
import type { SyncConnection } from "./SyncConnection";

/**
 * A word may have been added on another device while it was added here. Before it is sent, the one that has come gets
 * what the learner wrote and reached with this one, which is deleted.
 */
export class JoinTermsSaga implements SyncStep {
  constructor(
    private readonly userDb: DatabaseHandle,
    private readonly vocabularyModel: VocabularyModel,
    private readonly connection: SyncConnection,
    private readonly target: Pick<DownloadTarget, "listName" | "specific">,
  ) {}

  *run(): SagaIterator<StepResult> {
    const result = yield* performTask("Joining new terms", undefined, () => this.join());
    // Two equal words are better than one that is never sent.
    return result.isCutOff ? result : { ...result, success: true, noMore: true };
  }

  private *join(): SagaIterator<Omit<StepResult, "success">> {
    const pairs = yield* wait(this.getPairs());
    const known = pairs.size > 0 ? yield* wait(this.getKnownIds([...pairs.keys()])) : new Set();
    // The answer to the upload of a known one was lost: other devices may have joined theirs with it by now.
    const unknown = [...pairs].filter(([newId]) => !known.has(newId));
    for (const [newId, storedId] of unknown) yield* wait(this.joinPair(newId, storedId));
    return { noMore: true, hasNews: unknown.length > 0 };
  }

  private async joinPair(newId: string, storedId: string): Promise<void> {
    const { userDb, vocabularyModel } = this;
    const terms = await vocabularyModel.getVocabularyIds(userDb, [newId, storedId]);
    const [added, stored] = [newId, storedId].map((id) => terms.find((term) => term.vocabularyId === id));
    if (!added || !stored) return;
    const now = new Date();
    const deletion = { vocabularyStatus: VocabularyStatus.DELETED, updatedStatusAt: now, updatedAt: now };
    const changes = [[createChange(stored, added)], [{ vocabularyId: newId, ...deletion }]] as const;
    // The upload follows at once.
    const options = { doNotPublishEvent: true };
    await userDb.transaction((transaction) =>
      vocabularyModel.updateMultipleVocabulary(transaction, changes, "local", options),
    );
  }

  /**
   * By the ids of unsent terms, those of the same terms that have come from the server since: whoever adds a word that
   * they have already wants both. With CROSS JOIN, SQLite starts from the few new terms.
   */
  private async getPairs(): Promise<Map<string, string>> {
    const { rows } = await this.userDb.executeSql<{ newId: string; storedId: string }>(
      `SELECT new.vocabularyId AS newId, stored.vocabularyId AS storedId
       FROM wend_dirty_vocabulary_field AS dirty
         CROSS JOIN wend_vocabulary AS new ON new.vocabularyId = dirty.vocabularyId
         CROSS JOIN wend_vocabulary_local_data AS data ON data.vocabularyId = new.vocabularyId
         CROSS JOIN wend_vocabulary_local_data AS same ON same.vocabularyTerm = data.vocabularyTerm
         CROSS JOIN wend_vocabulary AS stored ON stored.vocabularyId = same.vocabularyId
       WHERE dirty.fieldName = '${ALL_FIELDS}' AND stored.setId = new.setId AND stored.lastSyncedAt IS NOT NULL
         AND stored.vocabularyLocalId > new.vocabularyLocalId
         AND '${VocabularyStatus.DELETED}' NOT IN (stored.vocabularyStatus, new.vocabularyStatus)
         AND new.vocabularyText NOT GLOB 'category_*' AND new.vocabularyText NOT GLOB 'clipbook_*'
       ORDER BY stored.vocabularyLocalId DESC`,
    );
    return new Map(rows.map(({ newId, storedId }) => [newId, storedId]));
  }

  private async getKnownIds(ids: readonly string[]): Promise<Set<unknown>> {
    const { listName, specific } = this.target;
    const reply = await this.connection.post(specific.path, { [specific.idsName]: ids });
    const { records } = readReply(reply, listName, specific.replyResolver);
    return new Set(records.map(({ vocabularyId }) => vocabularyId));
  }
}

/** The word book stays, and so do the reviews of whichever has come further. */
function createChange(stored: Vocabulary, added: Vocabulary): VocabularyChange {
  const definitions = added.definitions.filter(
    ({ definitionStatus }) => definitionStatus === DefinitionStatus.ACTIVE,
  );
  const { level, lastLearnedAt, reviewedCount, challengePoint, writing, speaking, vocabularyStatus } = added;
  const now = new Date();
  const change = {
    ...joinTerms(stored, { ...added, definitions, category: stored.category }),
    // A word is new as an active one: that it is a favourite or known by now is the learner's work.
    ...(vocabularyStatus !== VocabularyStatus.ACTIVE && { vocabularyStatus }),
  };
  return {
    ...change,
    ...(change.vocabularyStatus && { updatedStatusAt: now }),
    ...(level > stored.level && { level, lastLearnedAt, reviewedCount }),
    ...((challengePoint ?? 0) > (stored.challengePoint ?? 0) && { challengePoint }),
    ...(writing && writing.level > (stored.writing?.level ?? 0) && { writing }),
    ...(speaking && speaking.level > (stored.speaking?.level ?? 0) && { speaking }),
    updatedAt: now,
  };
}
