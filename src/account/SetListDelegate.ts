import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SetStatus } from "@/core/enums/SetStatus";
import { SyncTask } from "@/core/enums/SyncTask";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { SetBuilder } from "@/database/builders/SetBuilder";
import type { SetRecord } from "@/state/set/ObservableSet";
import {
  NativeLanguageSettingDelegate,
  type OwnLanguageStores,
} from "@/state/settings/NativeLanguageSettingDelegate";
import { ObservableUser, type UserRecord } from "@/state/user/ObservableUser";

const { SET_CURRENT_ACTIVE, USER_COMPLETED_ONBOARD } = UserExtraDataName;

const NETWORK_LIMIT = 1000;
/** The tabs open without the sets of a server that is this slow. */
const DOWNLOAD_LIMIT = 8000;

/** Where a learner goes on. Without a set they must choose a language first; who never had one begins anew. */
export type FirstScreen = "tabs" | "languages" | "firstSettings";

/** Every screen of the tabs works on one set, so it is chosen before they open. */
export class SetListDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly stores: OwnLanguageStores,
  ) {}

  /** Selects the set that the learner used last. */
  async openLastSet(user: UserRecord): Promise<FirstScreen> {
    let setList = await this.fetchAllSets();
    if (setList.length === 0) {
      // On a new device the sets are still with the server, and so they are after a damaged database.
      const hasAll = await this.downloadSets();
      // Who has finished the first settings has sets somewhere, and goes on with English until they arrive.
      const firstSet = hasAll || !hasFirstSettings(user) ? undefined : this.buildFirstSet(user);
      setList = await this.fetchAllSets(firstSet);
      if (setList.length === 0) return "firstSettings";
    }
    const set = findLastSet(user, setList);
    if (set) this.eventBus.publish(createAction(ActionType.SET__SELECT, { setId: set.setId }));
    await this.enter(new ObservableUser(user));
    return set ? "tabs" : "languages";
  }

  /** The last step before the tabs, for a learner whose set is selected. */
  async enter(user: ObservableUser): Promise<void> {
    this.eventBus.publish(createAction(ActionType.HISTORY__SAVE_LOGIN, { user }));
    // The tabs ask for content at once, which is refused until the device has told of its connection.
    const hasTold = () => this.stores.networkStore.isConnected !== undefined;
    await when(hasTold, { timeout: NETWORK_LIMIT }).catch(() => {});
  }

  /** A learner without any set gets the given one. */
  private async fetchAllSets(set?: SetRecord): Promise<SetRecord[]> {
    return (await this.eventBus.request(ActionType.SET__FETCH_ALL, { set })).setList;
  }

  private buildFirstSet({ userId }: UserRecord): SetRecord {
    return new SetBuilder().build(userId, {
      setName: "English",
      learningLanguageCode: "en",
      translatedToLanguageCode: new NativeLanguageSettingDelegate(this.stores).getCurrentSettings(),
    });
  }

  /** Whether the server has told of all of them. */
  private downloadSets(): Promise<boolean> {
    const { SYNC__ADD_SYNC_TASK, SET__DOWNLOAD_SETS_SUCCEEDED, SET__DOWNLOAD_SETS_FAILED, SYNC__STOP } =
      ActionType;
    return new Promise((resolve) => {
      const timer = setTimeout(() => finish(false), DOWNLOAD_LIMIT);
      const ends = [SET__DOWNLOAD_SETS_SUCCEEDED, SET__DOWNLOAD_SETS_FAILED, SYNC__STOP];
      const unsubscribe = this.eventBus.subscribe(
        group(...ends.map((type) => once(type, () => finish(type === SET__DOWNLOAD_SETS_SUCCEEDED)))),
      );
      const finish = (hasAll: boolean) => {
        clearTimeout(timer);
        unsubscribe();
        resolve(hasAll);
      };
      this.eventBus.publish(createAction(SYNC__ADD_SYNC_TASK, { syncTask: SyncTask.DOWNLOAD_SETS }));
    });
  }
}

const hasFirstSettings = ({ extraData }: UserRecord): boolean =>
  extraData?.some(({ dataName, dataValue }) => dataName === USER_COMPLETED_ONBOARD && dataValue === true) ??
  false;

function findLastSet({ extraData }: UserRecord, setList: SetRecord[]): SetRecord | undefined {
  const active = setList.filter(({ setStatus }) => setStatus === SetStatus.ACTIVE);
  const last = extraData?.find(({ dataName }) => dataName === SET_CURRENT_ACTIVE);
  return (
    active.find(({ setId }) => setId === last?.dataValue) ??
    active.find(({ setId }) => setId.endsWith("_en_any")) ??
    active[0]
  );
}
