import { ActionType } from "@/core/actions/ActionType";
import { StoreReducer } from "@/core/stores/StoreReducer";
import type { UserRecord } from "../user/ObservableUser";
import type { ObservableHistorySearchStore } from "./ObservableHistorySearchStore";

export class HistorySearchStoreReducer extends StoreReducer {
  constructor(private readonly historySearchStore: ObservableHistorySearchStore) {
    super();
  }

  private readonly welcome = ({ user }: { user: UserRecord }) => this.historySearchStore.welcome(user.userId);

  protected override readonly handlers = {
    [ActionType.HISTORY__SEARCH]: ({ text }: { text: string }) => this.historySearchStore.add(text),
    [ActionType.APP__INITIALIZE_SUCCEEDED]: () => this.historySearchStore.load(),
    [ActionType.USER__SIGN_IN_SUCCEEDED]: this.welcome,
    [ActionType.USER__SIGN_IN_AS_GUEST_SUCCEEDED]: this.welcome,
    [ActionType.USER__SIGN_UP_SUCCEEDED]: this.welcome,
  };
}
