/*
 * Feeds searched texts into the search history store and tells it when the signed-in learner may
 * have changed. The three ways to sign in share one handler, which passes on only the user id.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { type Handlers, StoreReducer } from "@/core/store/StoreReducer";
import type { ObservableHistorySearchStore } from "./ObservableHistorySearchStore";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.HISTORY__SEARCH]: { text: string };
  }
}

export class HistorySearchStoreReducer extends StoreReducer {
  constructor(private readonly historySearchStore: ObservableHistorySearchStore) {
    super();
  }

  /**
   * Must stay above `handlers`: class fields are initialized in order, and `handlers` reads this
   * one at once, so below it the three sign-in entries would be undefined.
   */
  private readonly welcome = ({ user }: PayloadOf<ActionType.USER__SIGN_IN_SUCCEEDED>) =>
    this.historySearchStore.welcome(user.userId);

  protected override readonly handlers: Handlers = {
    [ActionType.HISTORY__SEARCH]: ({ text }) => this.historySearchStore.add(text),
    [ActionType.APP__INITIALIZE_SUCCEEDED]: () => this.historySearchStore.load(),
    [ActionType.USER__SIGN_IN_SUCCEEDED]: this.welcome,
    [ActionType.USER__SIGN_IN_AS_GUEST_SUCCEEDED]: this.welcome,
    [ActionType.USER__SIGN_UP_SUCCEEDED]: this.welcome,
    [ActionType.USER__FORGET]: () => this.historySearchStore.clear(),
  };
}
