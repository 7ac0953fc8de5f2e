import { ActionType } from "@/core/actions/ActionType";
import { StoreReducer } from "@/core/stores/StoreReducer";
import type { ObservableUser } from "../user/ObservableUser";
import type { ObservableHistoryLoginStore } from "./ObservableHistoryLoginStore";

export class HistoryLoginStoreReducer extends StoreReducer {
  constructor(private readonly historyLoginStore: ObservableHistoryLoginStore) {
    super();
  }

  protected override readonly handlers = {
    [ActionType.APP__INITIALIZE]: () => this.historyLoginStore.load(),
    [ActionType.HISTORY__SAVE_LOGIN]: ({ user }: { user: ObservableUser }) =>
      this.historyLoginStore.add(user),
  };
}
