/*
 * Carries the answers of account and coin requests into the user store. Sessions, sign-ins and
 * sign-ups go through `setUser`, which can create, replace or drop the current user; the other
 * answers only change fields of a user who is already there, and do nothing while nobody is signed
 * in. Coin answers are written straight onto the user object.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { type Handlers, StoreReducer } from "@/core/store/StoreReducer";
import type { ObservableUserStore } from "./ObservableUserStore";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.COIN__SPEND_SUCCEEDED]: CoinAnswer;
  }
}

/**
 * A missing field means that the answer says nothing about it, not that the value is gone.
 */
interface CoinAnswer {
  coin?: number;
  checkedIn?: boolean;
}

export class UserStoreReducer extends StoreReducer {
  constructor(private readonly userStore: ObservableUserStore) {
    super();
  }

  /**
   * A null or undefined user empties the store, while the same `userId` keeps the user object and
   * updates it.
   */
  private readonly signIn = ({ user }: PayloadOf<ActionType.USER__GET_SESSION_SUCCEEDED>) =>
    this.userStore.setUser(user);

  private readonly update = ({ user }: PayloadOf<ActionType.USER__FETCH_SUCCEEDED>) => {
    // An answer that comes after sign-out must not bring the user back.
    if (this.userStore.currentUser?.userId === user.userId) this.userStore.currentUser.update(user);
  };

  private readonly changeEmail = ({ newEmail }: PayloadOf<ActionType.USER__CHANGE_EMAIL_SUCCEEDED>) => {
    this.userStore.currentUser?.update({ email: newEmail });
  };

  private readonly takeCoins = ({ coin, checkedIn }: CoinAnswer) => {
    const { currentUser } = this.userStore;
    if (!currentUser) return;
    // With 20 coins, `{ coin: 0 }` gives 0 and `{}` leaves 20, as `??` skips only null and
    // undefined.
    currentUser.coin = coin ?? currentUser.coin;
    currentUser.checkedIn = checkedIn ?? currentUser.checkedIn;
  };

  protected override readonly handlers: Handlers = {
    [ActionType.USER__GET_SESSION_SUCCEEDED]: this.signIn,
    [ActionType.USER__SIGN_IN_SUCCEEDED]: this.signIn,
    [ActionType.USER__SIGN_IN_AS_GUEST_SUCCEEDED]: this.signIn,
    [ActionType.USER__SIGN_UP_SUCCEEDED]: this.signIn,
    [ActionType.USER__FETCH_SUCCEEDED]: this.update,
    [ActionType.USER__EDIT_SUCCEEDED]: this.update,
    [ActionType.USER__CHANGE_EMAIL_SUCCEEDED]: this.changeEmail,
    [ActionType.USER__CHANGE_EMAIL_AND_PASSWORD_SUCCEEDED]: this.changeEmail,
    [ActionType.USER__UPDATE_LEARNING_TIME_SUCCEEDED]: ({ timeLearning }) => {
      // The user holds learning time as a Date, so the payload is converted before it goes in.
      this.userStore.currentUser?.update({ timeLearning: new Date(timeLearning) });
    },
    [ActionType.COIN__ADD_SUCCEEDED]: this.takeCoins,
    [ActionType.COIN__SPEND_SUCCEEDED]: this.takeCoins,
    [ActionType.COIN__BUY_FREEZE_STREAK_SUCCEEDED]: this.takeCoins,
    [ActionType.COIN__GET_HISTORY_SUCCEEDED]: this.takeCoins,
    // A check-in that succeeded counts as checked in even if the answer doesn't say so; an
    // explicit `false` is kept.
    [ActionType.COIN__CHECK_IN_SUCCEEDED]: (answer) =>
      this.takeCoins({ ...answer, checkedIn: answer.checkedIn ?? true }),
  };
}
