/*
 * Follows one sign-out from the wait for other screens, through a refused request, to a second
 * attempt that succeeds. The stores are filled beforehand, which shows that a failure leaves them
 * alone and that success empties what belonged to the account. The steps build on each other, so
 * their order matters.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import { ScreenState } from "@/core/enums/ScreenState";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { setFailureReporter } from "@/core/utils/reportFailure";
import type { UserRecord } from "@/state/user/ObservableUser";
import { stores } from "@/stores";
import type { ScreenProps } from "@/ui-framework/containers/ScreenProps";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableScreenRegistry } from "@/ui-framework/models/ObservableScreenRegistry";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { SignOutScreenDelegate } from "./SignOutScreenDelegate";

test("signing out waits for the other screens, can be tried again, and leaves nothing of the account", async () => {
  setFailureReporter(() => {});
  const requests: string[] = [];
  // Taken from the front, one for each sign-out request: the first is refused, the second
  // accepted.
  const answers = [() => Promise.reject(new Error("busy")), () => Promise.resolve()];
  const { bus, rootStore } = createTestCore({
    stores,
    publicSagas: [
      () => ({
        run: () => [
          serve({ request: ActionType.USER__EDIT }, () => {
            requests.push("edit");
            // An answer lets the delegate go on at once, instead of waiting out its limit of 1000
            // milliseconds for the edit.
            return { user: { userId: "an" }, editedUser: {} };
          }),
          serve({ request: ActionType.USER__SIGN_OUT }, () => {
            requests.push("sign out");
            return answers.shift()?.();
          }),
          serve({ request: ActionType.USER__GET_SESSION }, () => ({ user: null })),
        ],
      }),
    ],
  });
  // Without a current user the delegate would skip the edit, and only the sign-out requests would
  // be listed.
  rootStore.userStore.setUser({ userId: "an", email: "an@example.com" } as UserRecord);
  rootStore.setStore.currentSetId = "an_en_any";
  // Describes the device and not the learner, so the reset must not touch it. The last line checks
  // this.
  rootStore.networkStore.isConnected = false;

  const registry = new ObservableScreenRegistry();
  const other = Object.assign(new ObservableScreen(), {
    componentId: "c1",
    screenName: ScreenName.MORE_SCREEN,
  });
  // A screen other than the sign-out screen holds up the sign-out until it is unmounted or gone
  // from the registry.
  other.screenState = ScreenState.MOUNTED;
  registry.add(other);
  const navigator = createFakeNavigator();
  const delegate = new SignOutScreenDelegate(
    createFakeScreen({
      eventBus: bus,
      rootStore,
      navigatorDelegate: navigator,
      props: { observableScreenRegistry: registry } as ScreenProps,
    }),
  );
  expect(delegate.didAllScreenNameUnmountedExceptSignOutScreen()).toBe(false);
  // The registry is now empty, and every() is true for an empty list.
  registry.removeByComponentId("c1");
  expect(delegate.didAllScreenNameUnmountedExceptSignOutScreen()).toBe(true);

  await delegate.signOut();
  await whenIdle();
  expect(delegate.hasFailed.get()).toBe(true);
  // The refused request ends signOut before the stores are reset, so the user is still there for
  // another try.
  expect(rootStore.userStore.currentUser?.userId).toBe("an");

  await delegate.signOut();
  await whenIdle();
  // The retry repeats the whole sequence. Each time the edit comes first, as the delegate waits
  // for it before it asks to sign out.
  expect(requests).toEqual(["edit", "sign out", "edit", "sign out"]);
  // The welcome screen is the target because signsInAgain was not set.
  expect(navigator.resetTo).toHaveBeenCalledWith(ScreenName.WELCOME_SCREEN);
  expect(rootStore.userStore.currentUser).toBeUndefined();
  expect(rootStore.setStore.currentSetId).toBeUndefined();
  expect(rootStore.networkStore.isConnected).toBe(false);
});
