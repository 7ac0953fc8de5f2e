import { compareStructural, reaction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { on } from "@/core/events/on";
import type { RootStores } from "@/core/store/RootStores";
import type { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";
import { createAppDelegates } from "./createAppDelegates";
import { SessionNoticeDelegate } from "./SessionNoticeDelegate";

type Stores = Pick<RootStores, "userStore" | "globalVarStore" | "themeStore" | "historyLoginStore">;

/** Follows what happens to a session, and belongs to no screen. For as long as the app runs. */
export function watchSession(eventBus: EventBus, stores: Stores, lightBox: ObservableLightBox): void {
  const { dialogDelegate, rootScreenDelegate } = createAppDelegates(stores, lightBox);
  const notices = new SessionNoticeDelegate(stores, dialogDelegate, rootScreenDelegate);
  eventBus.subscribe(on(ActionType.USER__SESSION_EXPIRED, () => notices.showQuit()));
  eventBus.subscribe(on(ActionType.USER__SESSION_RENEWED, () => notices.withdraw()));
  eventBus.subscribe(on(ActionType.USER__SIGN_OUT_SUCCEEDED, () => notices.withdraw()));
  tellOfDamage(eventBus, notices);
  tellOfBlocking(eventBus, notices);
  forgetDeleted(eventBus, stores, notices);
  keepHistoryEntry(eventBus, stores);
}

/** On the way into the tabs: the screens before them would close the notice together with their own dialogs. */
function tellOfDamage(eventBus: EventBus, notices: SessionNoticeDelegate): void {
  let isUntold = false;
  eventBus.subscribe(({ action }) => {
    if (action.is(ActionType.DATABASE__CONNECT_USER_DB_SUCCEEDED)) isUntold ||= action.payload.hasLosses;
    if (!isUntold || !action.is(ActionType.HISTORY__SAVE_LOGIN)) return;
    isUntold = false;
    notices.showDamage();
  });
}

/** Once the learner is signed out: until then every screen goes away, and the notice with it. */
function tellOfBlocking(eventBus: EventBus, notices: SessionNoticeDelegate): void {
  let isBlocked = false;
  eventBus.subscribe(({ action }) => {
    if (action.is(ActionType.USER__CHECK_SUCCEEDED)) {
      isBlocked = action.payload.blocked;
      if (isBlocked) notices.clearWay();
    }
    if (!isBlocked || !action.is(ActionType.USER__SIGN_OUT_SUCCEEDED)) return;
    isBlocked = false;
    notices.showBlocked();
  });
}

/** The server no longer has the account: the learner leaves it, and then the device forgets it as well. */
function forgetDeleted(eventBus: EventBus, { userStore }: Stores, notices: SessionNoticeDelegate): void {
  let deleted: { userId: string; email: string } | undefined;
  eventBus.subscribe(({ action }) => {
    const { currentUser } = userStore;
    if (action.is(ActionType.USER__SESSION_DELETED) && currentUser) {
      const { userId, email } = currentUser;
      deleted = { userId, email };
      notices.leaveDeleted();
    }
    if (!deleted || !action.is(ActionType.USER__SIGN_OUT_SUCCEEDED)) return;
    eventBus.publish(createAction(ActionType.USER__FORGET, deleted));
    eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { cacheStatistic: undefined }));
    deleted = undefined;
    notices.showDeleted();
  });
}

/** The history offers an account under its present address and name, on whichever device they were changed. */
function keepHistoryEntry(eventBus: EventBus, { userStore, historyLoginStore }: Stores): void {
  reaction(
    () => {
      const { userId, email, username, displayName, photoURL } = userStore.currentUser ?? {};
      return { userId, email, username, displayName, photoURL };
    },
    ({ userId }, before) => {
      const user = userStore.currentUser;
      const isListed = historyLoginStore.histories.some((entry) => entry.userId === userId);
      if (user && isListed && userId === before.userId)
        eventBus.publish(createAction(ActionType.HISTORY__SAVE_LOGIN, { user }));
    },
    { equals: compareStructural },
  );
}
