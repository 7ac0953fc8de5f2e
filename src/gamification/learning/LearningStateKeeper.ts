import { runInAction } from "mobx";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DailyInfo, LearningInfo } from "@/state/learning-info/LearningInfo";

type SavedInfo = Partial<LearningInfo>;

const getKey = (userId: string) => `learningState_${userId}`;

/** What the device had for each learning state; every sign-in has a state of its own. */
const loads = new WeakMap<object, Promise<SavedInfo | undefined>>();

/** Changes the learning state, and keeps it on the device for each learner apart. */
export class LearningStateKeeper {
  constructor(private readonly rootStore: Pick<RootStores, "learningInfoStore" | "userStore">) {}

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
