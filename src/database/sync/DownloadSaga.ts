/*
 * Downloads one page per run, starting at the receiver's position, and drops records of that very
 * time whose marks show they were stored before. The rest are stored in order of time, then the
 * marks of the page's last moment are noted, and only then does the position move. While a page is
 * being stored, the next is already requested and kept for the following run.
 */
import { put } from "redux-saga/effects";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { wait } from "@/core/saga/wait";
import { mapInTurns } from "@/core/utils/mapInTurns";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DownloadTarget } from "./DownloadTarget";
import { type LastSecond, toMark } from "./LastSecond";
import { performTask, type StepResult, type SyncStep } from "./performTask";
import type { RecordReceiver, ServerRecord } from "./RecordReceiver";
import { getSyncTime, readReply } from "./readReply";
import type { SyncConnection } from "./SyncConnection";

/** Fetches a page of the records that changed since the last download, and merges them into the learner's own. */
export class DownloadSaga implements SyncStep {
  /** Asked for while the page before it was being stored. */
  private next: { start: number; reply: Promise<unknown> } | undefined;

  constructor(
    private readonly target: DownloadTarget,
    private readonly receiver: RecordReceiver,
    private readonly lastSecond: LastSecond,
    private readonly connection: SyncConnection,
    private readonly limit: number,
  ) {}

  run(): SagaIterator<StepResult> {
    const { listName, actions } = this.target;
    return performTask(`Downloading ${listName}`, actions.download.failed, () => this.download());
  }

  private *download(): SagaIterator<Omit<StepResult, "success">> {
    const { listName, key, replyResolver, actions } = this.target;
    const { progress, succeeded } = actions.download;
    const start = yield* wait(this.receiver.getPosition());
    if (progress) yield put(progress(toDate(start)));

    const { next } = this;
    this.next = undefined;
    // The page asked for ahead counts only if it begins where this run does; otherwise a new
    // request is made. The field was emptied before, so a failed reply is never awaited twice.
    const reply = yield* wait(next?.start === start ? next.reply : this.fetch(start));
    const { records, ownerIds, noMore } = readReply(reply, listName, replyResolver);
    const timed = records.map((record) => ({ record, time: getSyncTime(record) }));
    // A term that moved to another set is news, too.
    const withOwner = (record: ServerRecord) => [record, ownerIds.get(String(record?.[key]))];
    const known = yield* wait(this.lastSecond.getMarks());
    const isNews = yield* wait(
      mapInTurns(timed, ({ record, time }) => time !== start || !known.has(toMark(withOwner(record)))),
    );
    // Oldest first, because the receiver stores in the given order and the position may be read
    // from what is stored.
    const news = timed.filter((_, index) => isNews[index]).sort((a, b) => a.time - b.time);
    const hasNews = news.some(
      ({ record }) => !this.lastSecond.isReturn(String(record?.[key]), withOwner(record)),
    );
    // Begins with the start, so the position never goes back, and passes over unreadable times, as
    // one NaN would turn the maximum into NaN.
    const end = timed.reduce(
      (latest, { time }) => (Number.isFinite(time) ? Math.max(latest, time) : latest),
      start,
    );
    // A page that brings nothing later than its start would be requested again without end, so it
    // counts as the last.
    const isLast = noMore || end <= start;
    const following = isLast ? undefined : { start: end, reply: this.fetch(end) };
    // Its failure is told to whoever takes it.
    following?.reply.catch(() => undefined);
    yield* this.receiver.receive(
      news.map(({ record }) => record),
      ownerIds,
    );
    // Taken from the whole page, not just the news: if the end equals the start, records known
    // before must keep their marks.
    const last = timed.filter(({ time }) => time === end);
    yield* wait(this.lastSecond.set(last.map(({ record }) => withOwner(record))));
    if (isLast)
      yield* wait(
        this.lastSecond.save().catch((failure) => reportFailure(failure, "Noting the last download")),
      );
    this.receiver.setPosition(end);
    this.next = following;

    // Word lists reload at this notice: without news it would only disturb.
    if (hasNews || progress) yield put(succeeded());
    return { noMore: isLast, hasNews };
  }

  private fetch(start: number): Promise<unknown> {
    return this.connection.get(this.target.path, { startAt: toDate(start), softLimit: this.limit });
  }
}

const toDate = (position: number): Date | null => (position > 0 ? new Date(position) : null);
