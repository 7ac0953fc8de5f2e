/*
 * Asks the server again for records whose ids the device has noted as unreadable or not storable,
 * one batch per run. The ids come from the local database, the reply goes through the same
 * receiver as the ordinary download, and the receiver's position decides which records may be
 * stored. The set of ids already asked for carries over between runs, until a run finds none left
 * and ends the round.
 */
import { put } from "redux-saga/effects";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { wait } from "@/core/saga/wait";
import type { DatabaseHandle } from "@/platform/database/types";
import { currentComparableCommonVersion } from "./currentComparableCommonVersion";
import type { DownloadTarget } from "./DownloadTarget";
import { performTask, type StepResult, type SyncStep } from "./performTask";
import type { RecordReceiver } from "./RecordReceiver";
import { getSyncTime, readReply } from "./readReply";
import type { SyncConnection } from "./SyncConnection";

/** Fetches records again that an older version of the app could not read, or that had no place yet. */
export class DownloadIncompatibleSaga implements SyncStep {
  /** Asked for in this round: what the server does not send must not keep the others waiting. */
  private readonly asked = new Set<string>();

  constructor(
    private readonly target: DownloadTarget,
    private readonly receiver: RecordReceiver,
    private readonly userDb: DatabaseHandle,
    private readonly connection: SyncConnection,
    private readonly limit: number,
  ) {}

  run(): SagaIterator<StepResult> {
    const { listName, actions } = this.target;
    const { failed } = actions.downloadIncompatible;
    return performTask(`Downloading ${listName} again`, failed, () => this.download());
  }

  private *download(): SagaIterator<Omit<StepResult, "success">> {
    const { progress, succeeded } = this.target.actions.downloadIncompatible;
    if (progress) yield put(progress());
    const ids = yield* wait(this.getIds());
    const items = ids.length > 0 ? yield* this.fetch(ids) : [];
    // The round is over, so the next run may ask again for ids that the server left out this time.
    if (ids.length === 0) this.asked.clear();
    const hasNews = items.length > 0;
    if (hasNews || progress) yield put(succeeded(items));
    return { noMore: ids.length === 0, hasNews };
  }

  private async getIds(): Promise<string[]> {
    // Ids asked for in vain can still be noted and would fill the limit. With a limit of 50 and 50
    // asked, 100 are read, which leaves room for 50 others.
    const ids = await this.target.incompatibleModel.getIdsForRedownload(
      this.userDb,
      currentComparableCommonVersion,
      this.limit + this.asked.size,
    );
    return ids.filter((id) => !this.asked.has(id)).slice(0, this.limit);
  }

  private *fetch(ids: readonly string[]): SagaIterator<object[]> {
    const { listName, specific } = this.target;
    const position = yield* wait(this.receiver.getPosition());
    const reply = yield* wait(this.connection.post(specific.path, { [specific.idsName]: ids }));
    // Only after the reply: when the request throws, the ids stay unasked and the next run tries
    // them again.
    for (const id of ids) this.asked.add(id);
    const { records, ownerIds } = readReply(reply, listName, specific.replyResolver);
    // Storing a later one would make the ordinary download skip what lies between.
    const due = records.filter((record) => getSyncTime(record) <= position);
    return yield* this.receiver.receive(due, ownerIds);
  }
}
