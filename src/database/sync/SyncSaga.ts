import { buffers, channel } from "redux-saga";
import { delay, put, race, take } from "redux-saga/effects";
import type { Action, ActionOf } from "@/core/actions/Action";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { SyncTask } from "@/core/enums/SyncTask";
import { appNetwork } from "@/core/request/appNetwork";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { background, type SagaIterator } from "@/core/saga/SagaLoop";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import { wait } from "@/core/saga/wait";
import { lifecycle } from "@/platform/lifecycle";
import { createSyncSteps } from "./createSyncSteps";
import type { StepResult, SyncStep } from "./performTask";
import { SyncConnection } from "./SyncConnection";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.SYNC__ADD_SYNC_TASK]: { syncTask: SyncTask };
    /** `hasFailed`: the round has come to its end, but left something undone. */
    [ActionType.SYNC__SYNC_COMPLETED]: { needUpdateMyLibraryScreen: boolean; hasFailed: boolean };
    [ActionType.SYNC__CHECK_UNSENT_SUCCEEDED]: { hasUnsent: boolean };
  }
}

/** Sets come before their terms, which need them, and downloads first: the learner soon sees what is new. */
const ALL_TASKS = [
  SyncTask.DOWNLOAD_USER,
  SyncTask.UPLOAD_USER,
  SyncTask.DOWNLOAD_SETS,
  SyncTask.DOWNLOAD_INCOMPATIBLE_SETS,
  SyncTask.UPLOAD_SETS,
  SyncTask.DOWNLOAD_VOCABULARY,
  SyncTask.DOWNLOAD_INCOMPATIBLE_VOCABULARY,
  SyncTask.UPLOAD_VOCABULARY,
  SyncTask.UPLOAD_OFFLINE_DATA,
];
const VOCABULARY_TASKS: ReadonlySet<SyncTask> = new Set([
  SyncTask.UPLOAD_VOCABULARY,
  SyncTask.DOWNLOAD_VOCABULARY,
  SyncTask.DOWNLOAD_INCOMPATIBLE_VOCABULARY,
]);

/** With these the app's stores take over what a download has brought. */
const REFRESHES = new Map<SyncTask, Action>([
  [SyncTask.DOWNLOAD_USER, createAction(ActionType.USER__FETCH)],
  [SyncTask.DOWNLOAD_SETS, createAction(ActionType.SET__FETCH_ALL, {})],
  [SyncTask.DOWNLOAD_INCOMPATIBLE_SETS, createAction(ActionType.SET__FETCH_ALL, {})],
]);
/** The server does not write a change twice. What it holds instead comes with these. */
const AFTER_REPEAT = new Map([
  [SyncTask.UPLOAD_USER, SyncTask.DOWNLOAD_USER],
  [SyncTask.UPLOAD_SETS, SyncTask.DOWNLOAD_SETS],
  [SyncTask.UPLOAD_VOCABULARY, SyncTask.DOWNLOAD_VOCABULARY],
]);
const SESSION_PAUSE = 100;

/**
 * Keeps the learner's data the same on all their devices. Anyone may ask for a task with `SYNC__ADD_SYNC_TASK`;
 * all of them run at sign-in, on return to the app and when the network comes back. Equal tasks are merged, and
 * those that fail wait for the next round, which comes later after each failure. While the session has
 * expired there are no rounds.
 */
export class SyncSaga extends ProtectedSaga {
  private readonly waiting = new Set<SyncTask>();
  /** Holds one call at most: a round runs whatever waits. */
  private readonly calls = channel<true>(buffers.sliding(1));
  private readonly subscriptions: (() => void)[] = [];
  /** Kept through rounds that fail, until the screens have been told. */
  private hasNews = false;
  /** Rounds that failed since the last good one. */
  private failures = 0;
  /** In this round the server did not take some change. Sending it again at once would not help. */
  private hasLeftovers = false;
  private isExpired = false;
  private connection?: SyncConnection;

  constructor(private readonly services: SagaServices) {
    super();
  }

  run({ API_URL }: Env, { general }: Config, { sync }: RemoteConfig) {
    return [
      background("start of synchronisation", () => this.start()),
      background("synchronisation requests", () => this.takeRequests()),
      background("session of synchronisation", () => this.followSession()),
      background("synchronisation", () => this.synchronise(API_URL, general.SSO_API, sync)),
      serve({ request: ActionType.SYNC__CHECK_UNSENT }, async () => ({ hasUnsent: await this.hasUnsent() })),
    ];
  }

  override destroy(): void {
    this.connection?.close();
    for (const unsubscribe of this.subscriptions.splice(0)) unsubscribe();
  }

  private *start(): SagaIterator<void> {
    yield take(ActionType.ROOT__FORK_PROTECTED_SAGAS_SUCCEEDED);
    yield put(createAction(ActionType.SYNC__OBSERVE_LOCAL_UPDATES_FOR_SYNCING));
    this.observeDevice();
    this.add(ALL_TASKS);
  }

  private *takeRequests(): SagaIterator {
    while (true) {
      const { payload }: ActionOf<ActionType.SYNC__ADD_SYNC_TASK> = yield take(
        ActionType.SYNC__ADD_SYNC_TASK,
      );
      this.add([payload.syncTask]);
    }
  }

  private *followSession(): SagaIterator {
    while (true) {
      const { type }: Action = yield take([
        ActionType.USER__SESSION_EXPIRED,
        ActionType.USER__SESSION_RENEWED,
      ]);
      const wasExpired = this.isExpired;
      this.isExpired = type === ActionType.USER__SESSION_EXPIRED;
      if (this.isExpired) this.failures = 0;
      else if (wasExpired) this.add(ALL_TASKS);
    }
  }

  private add(tasks: readonly SyncTask[]): void {
    for (const task of tasks) this.waiting.add(task);
    // The server takes no term whose set it does not know.
    if (this.waiting.has(SyncTask.UPLOAD_VOCABULARY)) this.waiting.add(SyncTask.UPLOAD_SETS);
    this.calls.put(true);
  }

  private *synchronise(
    apiUrl: string,
    signOnUrl: string,
    { minDelay, maxDelay, incrementDelayOnError, ...limits }: RemoteConfig["sync"],
  ): SagaIterator {
    const { database, models } = this.services;
    const userId = yield* this.waitForSession();
    this.connection ??= new SyncConnection(userId, apiUrl, database.getDb("shared"), models.sessionModel);
    const steps = createSyncSteps(this.services, this.connection, { ...limits, signOnUrl });
    while (true) {
      const pause = Math.min(minDelay + this.failures * incrementDelayOnError, maxDelay);
      yield race([take(this.calls), ...(this.failures > 0 ? [delay(pause)] : [])]);
      // Changes come in quick succession, and travel together.
      yield delay(minDelay);
      const { isConnected } = yield* wait(appNetwork.getState());
      if (!isConnected || this.isExpired) {
        yield put(createAction(ActionType.SYNC__STOP));
        this.failures = 0;
        // Whoever has closed the notice and goes on must hear that their changes stay on the device.
        if (this.isExpired) yield put(createAction(ActionType.USER__SESSION_EXPIRED));
      } else if (this.waiting.size > 0) {
        // Counted beforehand: a round that breaks off is tried again as well.
        this.failures += 1;
        if (yield* this.runRound(steps)) this.failures = 0;
      }
    }
  }

  /** The sagas start before the session is stored: at first it may be missing, or still that of another learner. */
  private *waitForSession(): SagaIterator<string> {
    const { database, models } = this.services;
    while (true) {
      const userId = yield* wait(models.sessionModel.getUserId(database.getDb("shared")));
      if (userId && (yield* wait(models.userModel.userExists(database.getDb("user"), userId)))) return userId;
      yield delay(SESSION_PAUSE);
    }
  }

  private async hasUnsent(): Promise<boolean> {
    const { dirtyUserModel, dirtySetModel, dirtyVocabularyModel, lessonResultModel } = this.services.models;
    const userDb = this.services.database.getDb("user");
    for (const model of [dirtyVocabularyModel, dirtySetModel, dirtyUserModel])
      if (await model.hasUnsent(userDb)) return true;
    return (await lessonResultModel.getLessonResults(userDb, 1)).length > 0;
  }

  private observeDevice(): void {
    // Unknown: the first report costs one round more at worst.
    let wasConnected = false;
    this.subscriptions.push(
      lifecycle.subscribe((state) => {
        if (state === "foreground") this.add(ALL_TASKS);
      }),
      appNetwork.subscribe(({ isConnected }) => {
        if (isConnected && !wasConnected) this.add(ALL_TASKS);
        wasConnected = isConnected;
      }),
    );
  }

  /** Runs what waits, and what is added meanwhile. Tells whether all of it succeeded. */
  private *runRound(steps: Record<SyncTask, SyncStep[]>): SagaIterator<boolean> {
    const failed: SyncTask[] = [];
    let isCutOff = false;
    let isVocabulary = false;
    this.hasLeftovers = false;
    yield put(createAction(ActionType.SYNC__SYNCING));
    while (true) {
      const task: SyncTask | undefined = isCutOff
        ? undefined
        : ALL_TASKS.find((name) => this.waiting.has(name));
      if (isVocabulary !== (task !== undefined && VOCABULARY_TASKS.has(task))) {
        isVocabulary = !isVocabulary;
        const { SYNC__VOCABULARY_SYNCING, SYNC__VOCABULARY_SYNC_COMPLETED } = ActionType;
        yield put(createAction(isVocabulary ? SYNC__VOCABULARY_SYNCING : SYNC__VOCABULARY_SYNC_COMPLETED));
      }
      if (!task) break;
      this.waiting.delete(task);
      const result: StepResult = yield* this.runTask(task, steps);
      if (!result.success) failed.push(task);
      isCutOff = Boolean(result.isCutOff);
    }
    // Until the server can be reached again, other devices may have changed anything.
    for (const task of isCutOff ? ALL_TASKS : failed) this.waiting.add(task);
    // The server has not taken the terms of sets that it does not know.
    if (failed.includes(SyncTask.UPLOAD_SETS)) this.waiting.add(SyncTask.UPLOAD_VOCABULARY);
    const hasSucceeded = failed.length === 0;
    // One task that keeps failing must not hide from the screens what the others have brought.
    if (isCutOff || !(hasSucceeded || this.hasNews)) {
      yield put(createAction(ActionType.SYNC__STOP));
      return false;
    }
    const needUpdateMyLibraryScreen = this.hasNews;
    this.hasNews = false;
    const hasFailed = !hasSucceeded || this.hasLeftovers;
    yield put(createAction(ActionType.SYNC__SYNC_COMPLETED, { needUpdateMyLibraryScreen, hasFailed }));
    return hasSucceeded;
  }

  private *runTask(task: SyncTask, steps: Record<SyncTask, SyncStep[]>): SagaIterator<StepResult> {
    const needed = yield* wait(this.getNeededDownload(task));
    if (needed) {
      const download = yield* this.runTask(needed, steps);
      // Two equal words are better than one that is never sent.
      if (!download.success && (download.isCutOff || task !== SyncTask.UPLOAD_VOCABULARY)) return download;
      if (!download.success) this.waiting.add(needed);
    }
    for (const step of steps[task]) {
      let result: StepResult;
      do {
        result = yield* step.run();
        if (result.hasNews) this.hasNews = true;
        if (result.hasLeftovers) this.hasLeftovers = true;
        const download = result.wasRepeated && AFTER_REPEAT.get(task);
        if (download) this.waiting.add(download);
        // A set that was made meanwhile has to go before the next page, which may hold its terms.
        const goesOn = result.success && !result.noMore;
        if (goesOn && task === SyncTask.UPLOAD_VOCABULARY && this.waiting.has(SyncTask.UPLOAD_SETS)) {
          this.waiting.add(task);
          return result;
        }
      } while (result.success && !result.noMore);
      if (!result.success) return result;
    }
    const refresh = REFRESHES.get(task);
    if (refresh) yield put({ ...refresh });
    return { success: true, noMore: true };
  }

  /** What has to come before an upload, which would take the place of what other devices have added. */
  private async getNeededDownload(task: SyncTask): Promise<SyncTask | undefined> {
    const { setModel, dirtySetModel, dirtyVocabularyModel } = this.services.models;
    const userDb = this.services.database.getDb("user");
    if (task === SyncTask.UPLOAD_SETS) {
      // A new device starts with sets of its own.
      const isFirst = (await setModel.getLatestSyncTime(userDb)) === null;
      if (isFirst || (await dirtySetModel.hasUnsentList(userDb))) return SyncTask.DOWNLOAD_SETS;
    }
    if (task === SyncTask.UPLOAD_VOCABULARY && (await dirtyVocabularyModel.hasNew(userDb)))
      return SyncTask.DOWNLOAD_VOCABULARY;
    return undefined;
  }
}
