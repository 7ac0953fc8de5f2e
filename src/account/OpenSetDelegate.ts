import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { SetStatus } from "@/core/enums/SetStatus";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { ObservableNetworkStore } from "@/core/stores/ObservableNetworkStore";
import { SetBuilder } from "@/database/builders/SetBuilder";
import type { SetRecord } from "@/state/set/ObservableSet";
import { ObservableUser, type UserRecord } from "@/state/user/ObservableUser";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import { FetchSetDelegate } from "./FetchSetDelegate";

const NETWORK_LIMIT = 1000;

interface Callbacks {
  onOpened(): void;
  onFailed(failure: Failure): void;
}

/** Every screen of the tabs works on one set, so it is chosen before they open. */
export class OpenSetDelegate {
  private readonly fetchSetDelegate: FetchSetDelegate;

  constructor(
    private readonly eventBus: EventBus,
    private readonly networkStore: ObservableNetworkStore,
  ) {
    this.fetchSetDelegate = new FetchSetDelegate(eventBus);
  }

  /** Selects the set that the learner used last. Who has none yet starts with English. */
  openLastSet(user: UserRecord, { onOpened, onFailed }: Callbacks): void {
    const firstSet = new SetBuilder().build(user.userId, {
      setName: "English",
      learningLanguageCode: "en",
      translatedToLanguageCode: this.networkStore.langNativeCode || "vi",
    });
    this.fetchSetDelegate.fetchAllSets(firstSet, {
      onFetchAllSucceeded: (setList) => {
        const set = findLastSet(user, setList);
        if (set) this.eventBus.publish(createAction(ActionType.SET__SELECT, { setId: set.setId }));
        this.eventBus.publish(
          createAction(ActionType.HISTORY__SAVE_LOGIN, { user: new ObservableUser(user) }),
        );
        // The tabs ask for content at once, which is refused until the device has told of its connection.
        when(() => this.networkStore.isConnected !== undefined, { timeout: NETWORK_LIMIT })
          .catch(() => {})
          .then(onOpened);
      },
      onFetchAllFailed: onFailed,
    });
  }
}

function findLastSet({ extraData }: UserRecord, setList: SetRecord[]): SetRecord | undefined {
  const active = setList.filter(({ setStatus }) => setStatus === SetStatus.ACTIVE);
  const last = extraData?.find(({ dataName }) => dataName === UserExtraDataName.SET_CURRENT_ACTIVE);
  return (
    active.find(({ setId }) => setId === last?.dataValue) ??
    active.find(({ setId }) => setId.endsWith("_en_any")) ??
    active[0]
  );
}
