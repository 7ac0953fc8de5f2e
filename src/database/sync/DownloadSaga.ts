import { put } from "redux-saga/effects";
import { createAction } from "@/core/actions/createAction";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { wait } from "@/core/saga/wait";
import type { DownloadTarget } from "./DownloadTarget";
import { performTask, type StepResult, type SyncStep } from "./performTask";
import type { RecordReceiver, ServerRecord } from "./RecordReceiver";
import { getSyncTime, readReply } from "./readReply";
import type { SyncConnection } from "./SyncConnection";

/** Fetches a page of the records that changed since the last download, and merges them into the learner's own. */
export class DownloadSaga implements SyncStep {
  /** The last records of the latest page, as texts: the next page repeats the second in which it ended. */
  private lastSecond: ReadonlySet<string> = new Set();

  constructor(
    private readonly target: DownloadTarget,
    private readonly receiver: RecordReceiver,
    private readonly connection: SyncConnection,
    private readonly limit: number,
  ) {}

  /** After an upload: other devices may have changed a record back to what it was before. */
  readonly forgetLastSecond = (): void => {
    this.lastSecond = new Set();
  };

  run(): SagaIterator<StepResult> {
    const { listName, actions } = this.target;
    return performTask(`Downloading ${listName}`, actions.download.failed, () => this.download());
  }

  private *download(): SagaIterator<Omit<StepResult, "success">> {
    const { path, listName, key, actions } = this.target;
    const { progress, succeeded } = actions.download;
    const start = yield* wait(this.receiver.getPosition());
    const startAt = start > 0 ? new Date(start) : null;
    if (progress) yield put(createAction(progress, { startAt }));

    const reply = yield* wait(this.connection.get(path, { startAt, softLimit: this.limit }));
    const { records, ownerIds, noMore } = readReply(reply, listName);
    // A term that moved to another set is news, too.
    const toText = (record: ServerRecord) => JSON.stringify([record, ownerIds.get(String(record?.[key]))]);
    const news = records.filter((record) => !this.lastSecond.has(toText(record)));
    yield* this.receiver.receive(
      news.sort((a, b) => getSyncTime(a) - getSyncTime(b)),
      ownerIds,
    );
    const times = records.map(getSyncTime).filter(Number.isFinite);
    const end = times.reduce((latest, time) => Math.max(latest, time), start);
    this.lastSecond = new Set(records.filter((record) => getSyncTime(record) === end).map(toText));
    this.receiver.setPosition(end);

    const hasNews = news.length > 0;
    // Word lists reload at this notice: without news it would only disturb.
    if (hasNews || progress) yield put(createAction(succeeded, { [listName]: [], noMore: true }));
    return { noMore: noMore || end <= start, hasNews };
  }
}
