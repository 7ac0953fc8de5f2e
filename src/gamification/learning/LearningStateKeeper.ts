import { runInAction } from "mobx";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import { reportFailure } from "@/core/utils/reportFailure";
import { LearnerClock } from "@/state/learning-info/LearnerClock";
import type { DailyInfo, LearningInfo } from "@/state/learning-info/LearningInfo";
import { findShortDays } from "./findShortDays";

const DAYS_IN_WEEK = 7;

type SavedInfo = Partial<LearningInfo>;

const getKey = (userId: string) => `learningState_${userId}`;

/** What the device had for each learning state; every sign-in has a state of its own. */
const loads = new WeakMap<object, Promise<SavedInfo | undefined>>();

/** Changes the learning state, and keeps it on the device for each learner apart. */
export class LearningStateKeeper {
  readonly clock: LearnerClock;

  constructor(private readonly rootStore: Pick<RootStores, "learningInfoStore" | "userStore">) {
    this.clock = new LearnerClock(rootStore);
  }

  get state() {
    return this.rootStore.learningInfoStore.learningState;
  }

  get userId(): string | undefined {
    return this.rootStore.userStore.currentUser?.userId;
  }

  change(changes: SavedInfo & { checkMatchDay?: boolean }): void {
    runInAction(() => Object.assign(this.state, changes));
  }

  /** Changes the state and stores it. */
  keep(changes: SavedInfo): void {
    this.change(changes);
    this.save();
  }

  /** Moves on to the service's time, or without one to that of the learner's clock. */
  setTime(time = this.clock.time): void {
    const { state, clock } = this;
    const shortDays = findShortDays(state.timeServer, time, clock.getUtcOffset);
    runInAction(() => {
      const known = state.shortDays.filter((day) => !shortDays.includes(day));
      if (shortDays.length > 0) state.shortDays = [...known, ...shortDays].slice(-DAYS_IN_WEEK);
      state.setTimeServer(time);
    });
  }

  /** Puts the record in the place of the day's old one. A day that is not there is not added. */
  replaceDay(record: DailyInfo): void {
    const dailyInfos = this.state.dailyInfos.map((day) => (day.dayNum === record.dayNum ? record : day));
    this.change({ dailyInfos });
  }

  /** Takes over what was saved, once, and gives it. Nothing may be learned before: it would take its place. */
  load(): Promise<SavedInfo | undefined> {
    const { state, userId } = this;
    if (!userId) return Promise.resolve(undefined);
    const loading = loads.get(state) ?? this.read(userId);
    loads.set(state, loading);
    return loading;
  }

  save(): void {
    if (this.userId && loads.has(this.state))
      KeyValueStorage.saveObj(getKey(this.userId), this.state.toRaw());
  }

  private async read(userId: string): Promise<SavedInfo | undefined> {
    const { state } = this;
    try {
      const saved = await KeyValueStorage.getObject<SavedInfo>(getKey(userId));
      runInAction(() => Object.assign(state, saved));
      return saved;
    } catch (failure) {
      loads.delete(state);
      reportFailure(failure, "storage of the learning state");
      return undefined;
    }
  }
}
