import { put } from "redux-saga/effects";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { wait } from "@/core/saga/wait";
import { mapInTurns } from "@/core/utils/mapInTurns";
import type { DownloadTarget } from "./DownloadTarget";
import { performTask, type StepResult, type SyncStep } from "./performTask";
import type { RecordReceiver, ServerRecord } from "./RecordReceiver";
import { getSyncTime, readReply } from "./readReply";
import type { SyncConnection } from "./SyncConnection";

/** Fetches a page of the records that changed since the last download, and merges them into the learner's own. */
export class DownloadSaga implements SyncStep {
  /** The last records of the latest page, as texts: the next page repeats the second in which it ended. */
  private lastSecond: ReadonlySet<string> = new Set();
  /** Asked for while the page before it was being stored. */
  private next: { start: number; reply: Promise<unknown> } | undefined;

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
    const { listName, key, actions } = this.target;
    const { progress, succeeded } = actions.download;
    const start = yield* wait(this.receiver.getPosition());
    if (progress) yield put(progress(toDate(start)));

    const { next } = this;
    this.next = undefined;
    const reply = yield* wait(next?.start === start ? next.reply : this.fetch(start));
    const { records, ownerIds, noMore } = readReply(reply, listName);
    const timed = records.map((record) => ({ record, time: getSyncTime(record) }));
    // A term that moved to another set is news, too.
    const toText = (record: ServerRecord) => JSON.stringify([record, ownerIds.get(String(record?.[key]))]);
    const isNews = yield* wait(
      mapInTurns(timed, ({ record, time }) => time !== start || !this.lastSecond.has(toText(record))),
    );
    const news = timed.filter((_, index) => isNews[index]).sort((a, b) => a.time - b.time);
    const end = timed.reduce(
      (latest, { time }) => (Number.isFinite(time) ? Math.max(latest, time) : latest),
      start,
    );
    const isLast = noMore || end <= start;
    const following = isLast ? undefined : { start: end, reply: this.fetch(end) };
    // Its failure is told to whoever takes it.
    following?.reply.catch(() => undefined);
    yield* this.receiver.receive(
      news.map(({ record }) => record),
      ownerIds,
    );
    const last = timed.filter(({ time }) => time === end);
    this.lastSecond = new Set(yield* wait(mapInTurns(last, ({ record }) => toText(record))));
    this.receiver.setPosition(end);
    this.next = following;

    const hasNews = news.length > 0;
    // Word lists reload at this notice: without news it would only disturb.
    if (hasNews || progress) yield put(succeeded());
    return { noMore: isLast, hasNews };
  }

  private fetch(start: number): Promise<unknown> {
    return this.connection.get(this.target.path, { startAt: toDate(start), softLimit: this.limit });
  }
}

const toDate = (position: number): Date | null => (position > 0 ? new Date(position) : null);
