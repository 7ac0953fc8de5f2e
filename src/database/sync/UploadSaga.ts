/*
 * Uploads changed records of one kind, page by page, with an `UploadSource` saying what is due and
 * how the reply is read. Each run takes one page, sends it, splitting it when the server refuses
 * it, and marks the acknowledged ids in the database. Ids that were sent but not acknowledged are
 * remembered across runs and left out of the following pages. An empty page ends the series and
 * forgets them, so the next round tries them again.
 */
import { put } from "redux-saga/effects";
import type { Action } from "@/core/actions/Action";
import type { FailedType } from "@/core/actions/getAnswerAction";
import { getStatus } from "@/core/request/getStatus";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import { wait } from "@/core/saga/wait";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DatabaseHandle, DatabaseTransaction } from "@/platform/database/types";
import type { UploadSetsResponseResolver } from "@/validation/answers";
import type { ChangeMarks } from "@/validation/changeMarks";
import { performTask, type StepResult, type SyncStep } from "./performTask";
import type { SyncConnection } from "./SyncConnection";

// biome-ignore lint/suspicious/noExplicitAny: the records of any kind; only their key is read
type SentRecord = any;

/** Where the records of one kind come from that the server has not yet got, and where they go. */
export interface UploadSource {
  path: string;
  /**
   * Serves both as the name of the list in the request body and as the label in failure reports.
   */
  listName: string;
  /**
   * The property of a record that holds its id; acknowledged ids are compared with it.
   */
  key: string;
  replyResolver: Pick<UploadSetsResponseResolver, "resolve">;
  actions?: {
    progress(list: readonly SentRecord[]): Action;
    succeeded(noMore: boolean): Action;
    failed: FailedType;
  };
  getDue(database: DatabaseHandle, limit: number): Promise<DueRecords>;
}

interface DueRecords {
  list: readonly SentRecord[];
  /** What the body holds beside the list. */
  rest?: object;
  /** For records that can be changed on other devices too. */
  getChangeMarks?(id: string): ChangeMarks;
  /**
   * Runs inside the caller's transaction and gets only the ids that the server acknowledged.
   */
  markAsSynced(transaction: DatabaseTransaction, acknowledged: readonly string[]): void;
}

interface Receipt {
  acknowledged: string[];
  wasRepeated: boolean;
}

/** Sends a page of changed records. Whatever the server does not acknowledge stays marked as unsent. */
export class UploadSaga implements SyncStep {
  /** Sent in this round without being acknowledged: they must not keep the others waiting. */
  private readonly refused = new Set<string>();

  constructor(
    private readonly source: UploadSource,
    private readonly userDb: DatabaseHandle,
    private readonly connection: SyncConnection,
    private readonly limit: number,
    private readonly onSent?: (transaction: DatabaseTransaction, ids: readonly string[]) => void,
  ) {}

  run(): SagaIterator<StepResult> {
    return performTask(`Sending ${this.source.listName}`, this.source.actions?.failed, () => this.upload());
  }

  private *upload(): SagaIterator<Omit<StepResult, "success">> {
    const { key, actions } = this.source;
    // Refused records are still due and may fill the result. With a limit of 2 and 3 refused, 5
    // are asked for, which leaves room for 2 others.
    const due = yield* wait(this.source.getDue(this.userDb, this.limit + this.refused.size));
    const list = due.list.filter((record) => !this.refused.has(record[key])).slice(0, this.limit);
    if (actions) yield put(actions.progress(list));
    // Only an empty page ends the upload. A last page that is half full is followed by one more
    // run, which finds nothing.
    const noMore = list.length === 0;
    // Has to be read before `clear` below. Refusals from this page are not counted yet; the next
    // run reports them.
    const hasLeftovers = this.refused.size > 0;
    let wasRepeated = false;
    if (noMore) {
      this.refused.clear();
    } else {
      const receipt = yield* this.send(list, due);
      const { acknowledged } = receipt;
      wasRepeated = receipt.wasRepeated;
      // Both writes share a transaction: either the records are marked and `onSent` has done its
      // part, or neither has happened.
      yield* wait(
        this.userDb.transaction((transaction) => {
          this.onSent?.(transaction, acknowledged);
          due.markAsSynced(transaction, acknowledged);
        }),
      );
      this.noteRefused(
        list.map((record) => record[key]),
        acknowledged,
      );
    }
    if (actions) yield put(actions.succeeded(noMore));
    return { noMore, hasLeftovers, wasRepeated };
  }

  private noteRefused(sent: readonly string[], acknowledged: readonly string[]): void {
    const stored = new Set(acknowledged);
    const refused = sent.filter((id) => !stored.has(id));
    if (refused.length === 0) return;
    // With a, b and c sent and a and c acknowledged, b is added here and the report says 1 of 3.
    for (const id of refused) this.refused.add(id);
    const message = `The server did not take ${refused.length} of ${sent.length}: ${refused.slice(0, 5).join(", ")}`;
    reportFailure(new Error(message), `Sending ${this.source.listName}`);
  }

  /** A server refuses a whole request for one malformed record. Sent in halves, the others get through. */
  private *send(list: readonly SentRecord[], due: DueRecords): SagaIterator<Receipt> {
    const { path, listName, key, replyResolver } = this.source;
    const { rest, getChangeMarks } = due;
    // Built from the list at hand, so after a split each half carries the marks of its own records
    // only.
    const changeMarks =
      getChangeMarks && Object.fromEntries(list.map(({ [key]: id }) => [id, getChangeMarks(id)]));
    try {
      const reply = yield* wait(this.connection.post(path, { [listName]: list, ...rest, changeMarks }));
      const { acknowledged, repeated = [] } = replyResolver.resolve(reply, true);
      return { acknowledged, wasRepeated: repeated.length > 0 };
    } catch (failure) {
      // Other failures, such as a lost network, end the whole upload. Marking waits until `send`
      // has returned, so halves that got through stay due and are sent again.
      if (!isRefusal(failure)) throw failure;
      // The split ends here. With no acknowledgement the record lands in `refused`, and the rest
      // of the page is still marked.
      if (list.length === 1) {
        reportFailure(failure, `Sending one of ${listName}`);
        return { acknowledged: [], wasRepeated: false };
      }
      // From two records on both halves hold something, so the recursion ends. Five records with a
      // bad third one go as 5, then 3, 2 and 1, then the other 2: five requests.
      const middle = Math.ceil(list.length / 2);
      const first = yield* this.send(list.slice(0, middle), due);
      const second = yield* this.send(list.slice(middle), due);
      return {
        acknowledged: [...first.acknowledged, ...second.acknowledged],
        wasRepeated: first.wasRepeated || second.wasRepeated,
      };
    }
  }
}

/**
 * Bad request, content too large and unprocessable content. A failure without a status becomes 0
 * and is no refusal.
 */
const isRefusal = (failure: unknown): boolean => [400, 413, 422].includes(getStatus(failure) ?? 0);
