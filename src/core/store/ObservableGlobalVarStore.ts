import { observable, observableShallow, runInAction } from "mobx";
import { KeyStorage } from "../names/KeyStorage";
import { KeyValueStorage } from "../storage/KeyValueStorage";
import { reportFailure } from "../utils/reportFailure";
import { ObservableStore } from "./ObservableStore";
import { StoredContent } from "./StoredContent";

/**
 * Values that a device keeps whoever is signed in. A feature names its own by declaration merging:
 * `declare module "@/core/store/ObservableGlobalVarStore" { interface GlobalData { isAllWb?: boolean } }`
 */
export interface GlobalData {
  [name: string]: unknown;
}

/** Values that features share for as long as somebody is signed in; named like those of `GlobalData`. */
export interface SharedData {
  [name: string]: unknown;
  isTokenExpired?: boolean;
}

export class ObservableGlobalVarStore extends ObservableStore {
  /** Change it with `SAVE_GLOBAL_DATA_STORAGE`, which also keeps it. */
  @observableShallow accessor dataStorage: GlobalData = {};
  @observableShallow accessor data: SharedData = {};
  /** When the app last asked for a rating. */
  @observable accessor ratingTime: string | undefined;
  @observable accessor ratingType: string | undefined;
  @observable accessor ratedApp = false;
  /** Lists may show deleted cards. */
  @observable accessor deletedCardsMode = false;
  private readonly stored = new StoredContent<GlobalData>("saveGlobalVarStore4", {
    take: (stored) => {
      this.dataStorage = { ...stored, ...this.dataStorage };
    },
    give: () => this.dataStorage,
  });

  async load(): Promise<void> {
    await Promise.all([this.stored.load(), this.loadRating()]);
  }

  save(changes: GlobalData): void {
    this.dataStorage = { ...this.dataStorage, ...changes };
    this.stored.save();
  }

  override reset(other: ObservableGlobalVarStore): void {
    this.data = other.data;
    this.deletedCardsMode = other.deletedCardsMode;
  }

  private async loadRating(): Promise<void> {
    try {
      const [time, rated, type] = await Promise.all(
        [KeyStorage.RATING_TIME, KeyStorage.RATED_APP, KeyStorage.RATING_APP_SHOW_TYPE].map(
          KeyValueStorage.getString,
        ),
      );
      runInAction(() => {
        this.ratedApp = rated === "true";
        if (time === undefined) return;
        this.ratingTime = time;
        this.ratingType = type;
      });
    } catch (failure) {
      reportFailure(failure, "storage of the rating");
    }
  }
}
