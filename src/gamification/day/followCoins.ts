import { runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableUser } from "@/state/user/ObservableUser";
import type { LearningStateKeeper } from "../learning/LearningStateKeeper";

/** The coin service may be slow or out of reach: until it answers, what it said last is shown. */
export function followCoins(observer: Observer, keeper: LearningStateKeeper, user: ObservableUser): void {
  const { state } = keeper;
  const wasCheckedIn = () => state.checkInDay !== "" && state.checkInDay === state.today;
  const keep = (changes: Parameters<LearningStateKeeper["keep"]>[0]) => {
    // Signing out empties the state.
    if (state === keeper.state) keeper.keep(changes);
  };
  runInAction(() => {
    user.coin ??= state.coin;
    user.checkedIn ??= wasCheckedIn();
  });
  const keepCheckIn = () => keep({ checkInDay: user.checkedIn ? state.today : "" });
  keepCheckIn();
  keep({ coin: user.coin });
  observer.reaction(
    () => user.coin,
    (coin) => keep({ coin }),
  );
  observer.reaction(() => user.checkedIn, keepCheckIn);
  observer.reaction(
    () => state.today,
    () => {
      user.checkedIn = wasCheckedIn();
    },
  );
}
