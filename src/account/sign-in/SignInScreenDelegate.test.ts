import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import type { AuthDelegate } from "../AuthDelegate";
import { ObservableSignInScreen } from "./ObservableSignInScreen";
import { SignInScreenDelegate } from "./SignInScreenDelegate";

type Collaborators = ConstructorParameters<typeof SignInScreenDelegate>;
type GuestCallbacks = Parameters<AuthDelegate["signInAsGuest"]>[0];

/** The server has this many of the drawn addresses already. */
function signInAsGuest(takenAddresses: number) {
  let taken = takenAddresses;
  const auth = {
    signInAsGuest: jest.fn((callbacks: GuestCallbacks) => {
      callbacks.onSigningInAsGuest?.();
      const errorCode = ErrorCode.USER__EMAIL_ALREADY_REGISTERED;
      if (taken-- > 0) callbacks.onSignInAsGuestFailed({ errorCode, error: new Error() });
      else callbacks.onSignInAsGuestSucceeded({ user: { userId: "1" } });
    }),
    signIn: jest.fn(),
    leaveSignIn: jest.fn(),
  };
  const navigator = { resetTo: jest.fn() };
  const dialogs = { showWaiting: jest.fn(), dismiss: jest.fn(), showFailure: jest.fn() };
  const collaborators = [new ObservableSignInScreen(), auth, navigator, dialogs] as unknown as Collaborators;
  const delegate = new SignInScreenDelegate(...collaborators);
  delegate.signInAsGuest();
  return { auth, navigator, dialogs, delegate };
}

test("a guest whose first addresses are taken gets another, behind one waiting dialog", () => {
  const { auth, navigator, dialogs } = signInAsGuest(2);
  expect(auth.signInAsGuest).toHaveBeenCalledTimes(3);
  expect(dialogs.showWaiting).toHaveBeenCalledTimes(1);
  expect(navigator.resetTo).toHaveBeenCalledWith(ScreenName.SETTING_ONBOARDING_SCREEN);
});

test("a server that takes no guest is not asked for ever", () => {
  const { auth, navigator, dialogs } = signInAsGuest(Number.POSITIVE_INFINITY);
  expect(auth.signInAsGuest).toHaveBeenCalledTimes(5);
  expect(dialogs.showFailure).toHaveBeenCalledTimes(1);
  expect(navigator.resetTo).not.toHaveBeenCalled();
});

test("a log-in ends with its screen, unless the account is open", () => {
  const { auth, navigator, delegate } = signInAsGuest(Number.POSITIVE_INFINITY);
  delegate.loginEmail("an@example.com", "secret word");
  delegate.loginGoogle();
  expect(auth.signIn).toHaveBeenCalledTimes(1);
  delegate.leave();
  expect(auth.leaveSignIn).toHaveBeenCalledTimes(1);

  auth.signIn.mock.lastCall?.[3].onSignInSucceeded({ user: { userId: "1" } });
  expect(navigator.resetTo).toHaveBeenCalledWith(ScreenName.PRELOAD_SCREEN);
  delegate.leave();
  expect(auth.leaveSignIn).toHaveBeenCalledTimes(1);
});
