/*
 * Routes three actions to the login history store: app initialization loads the stored records, a
 * save adds the user from the payload, and forgetting a user removes the record with that id. The
 * module declaration gives the save action its payload type.
 */
import { ActionType } from "@/core/actions/ActionType";
import { type Handlers, StoreReducer } from "@/core/store/StoreReducer";
import type { ObservableUser } from "../user/ObservableUser";
import type { ObservableHistoryLoginStore } from "./ObservableHistoryLoginStore";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.HISTORY__SAVE_LOGIN]: { user: ObservableUser };
  }
}

export class HistoryLoginStoreReducer extends StoreReducer {
  constructor(private readonly historyLoginStore: ObservableHistoryLoginStore) {
    super();
  }

  protected override readonly handlers: Handlers = {
    [ActionType.APP__INITIALIZE]: () => this.historyLoginStore.load(),
    [ActionType.HISTORY__SAVE_LOGIN]: ({ user }) => this.historyLoginStore.add(user),
    [ActionType.USER__FORGET]: ({ userId }) => this.historyLoginStore.remove(userId),
  };
}
