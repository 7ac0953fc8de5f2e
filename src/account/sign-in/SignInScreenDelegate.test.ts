/*
 * Tests how the delegate signs in, with sagas in place of the server and fakes for navigator and
 * dialogs. The helper always makes one guest attempt first and returns what is needed to look at
 * its effects. The last test lets that attempt fail, then goes on with the same delegate and a
 * log-in whose answer it holds back.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { CodedError } from "@/core/utils/CodedError";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { ObservableSignInScreen, SignInScreenDelegate } from "./SignInScreenDelegate";

beforeEach(() => setFailureReporter(() => {}));

/** The server has this many of the drawn addresses already. */
async function signInAsGuest(takenAddresses: number) {
  let taken = takenAddresses;
  // Stays pending until a test resolves it, so the time between request and answer can be
  // examined.
  const signIn = Promise.withResolvers<{ user: { userId: string } }>();
  const { bus } = createTestCore({
    publicSagas: [
      () => ({
        run: () => [
          serve(
            { request: ActionType.USER__SIGN_IN_AS_GUEST, progress: ActionType.USER__SIGNING_IN_AS_GUEST },
            () => {
              // Compares before it counts down: with 2 the checks see 2, 1 and 0, so two requests
              // fail and the third succeeds. Infinity less one is still Infinity, so then every
              // request fails.
              if (taken-- > 0) throw new CodedError(ErrorCode.USER__EMAIL_ALREADY_REGISTERED);
              return { user: { userId: "1" } };
            },
          ),
          serve({ request: ActionType.USER__SIGN_IN }, () => signIn.promise),
        ],
      }),
    ],
  });
  const sent: ActionType[] = [];
  // Has to be subscribed before the delegate acts, or the first guest request would be missing
  // from the counts.
  bus.subscribe(({ action }) => sent.push(action.type));
  const count = (type: ActionType) => sent.filter((other) => other === type).length;
  const navigator = createFakeNavigator();
  const dialogs = createFakeDialogs();
  const delegate = new SignInScreenDelegate(
    createFakeScreen({
      eventBus: bus,
      observableScreen: new ObservableSignInScreen(),
      navigatorDelegate: navigator,
      dialogDelegate: dialogs,
    }),
  );
  await delegate.signInAsGuest();
  return { count, signIn, navigator, dialogs, delegate };
}

test("a guest whose first addresses are taken gets another, behind one waiting dialog", async () => {
  const { count, navigator, dialogs } = await signInAsGuest(2);
  expect(count(ActionType.USER__SIGN_IN_AS_GUEST)).toBe(3);
  // The dialog is opened on the first try only, when tries still equals GUEST_TRIES. The two
  // repeats run behind it.
  expect(dialogs.showWaiting).toHaveBeenCalledTimes(1);
  expect(navigator.resetTo).toHaveBeenCalledWith(ScreenName.SETTING_ONBOARDING_SCREEN);
});

test("a server that takes no guest is not asked for ever", async () => {
  const { count, navigator, dialogs } = await signInAsGuest(Number.POSITIVE_INFINITY);
  // tries goes 5, 4, 3, 2, 1, and at 1 the error is thrown on instead of asking again.
  expect(count(ActionType.USER__SIGN_IN_AS_GUEST)).toBe(5);
  expect(dialogs.showFailedDialog).toHaveBeenCalledTimes(1);
  expect(navigator.resetTo).not.toHaveBeenCalled();
});

test("a log-in ends with its screen, unless the account is open", async () => {
  // The failed guest attempt has reset the busy flag, so the delegate accepts a new sign-in.
  const { count, signIn, navigator, delegate } = await signInAsGuest(Number.POSITIVE_INFINITY);
  // Not awaited, since its answer is still held back. The busy flag is set before the first await,
  // so the Google log-in on the next line returns without a request.
  void delegate.loginEmail("an@example.com", "secret word");
  void delegate.loginGoogle();
  expect(count(ActionType.USER__SIGN_IN)).toBe(1);
  delegate.leave();
  expect(count(ActionType.USER__LEAVE_SIGN_IN)).toBe(1);

  // The delegate carries on only after the promise settles, hence the wait before looking at the
  // navigator.
  signIn.resolve({ user: { userId: "1" } });
  await whenIdle();
  expect(navigator.resetTo).toHaveBeenCalledWith(ScreenName.PRELOAD_SCREEN);
  // The flag was cleared on success, so this second call sends nothing and the count stays at 1.
  delegate.leave();
  expect(count(ActionType.USER__LEAVE_SIGN_IN)).toBe(1);
});
