import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { LoginProviderEnum } from "@/core/enums/LoginProviderEnum";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { socialSignIn } from "@/platform/socialSignIn";
import type { UserRecord } from "@/state/user/ObservableUser";

interface AuthAnswer {
  user: UserRecord;
}

interface AuthFailure {
  errorCode: string;
  error: Error;
}

interface SignInCallbacks {
  onSigningIn?(): void;
  /** The stage that the sign-in has reached. */
  onSigningInCustom?(caseMessage: number): void;
  onSignInSucceeded(answer: AuthAnswer): void;
  onSignInFailed(failure: AuthFailure): void;
}

interface SignInAsGuestCallbacks {
  onSigningInAsGuest?(): void;
  onSignInAsGuestSucceeded(answer: AuthAnswer): void;
  onSignInAsGuestFailed(failure: AuthFailure): void;
}

interface SignUpCallbacks {
  onSigningUpCustom?(caseMessage: number): void;
  /** A new account is signed in the ordinary way, whose stages come here. */
  onSigningInCustom?(caseMessage: number): void;
  onSignUpSucceeded(answer: AuthAnswer): void;
  onSignUpFailed(failure: AuthFailure): void;
}

interface Stage {
  caseMessage: number;
}

/** Asks for an account's session. Progress is told until the answer has come. */
export class AuthDelegate {
  constructor(private readonly eventBus: EventBus) {}

  signIn(email: string, password: string, type: `${LoginProviderEnum}`, callbacks: SignInCallbacks): void {
    this.eventBus.pubsub(
      createAction(ActionType.USER__SIGN_IN, { email, password, type }),
      group(
        on(ActionType.USER__SIGNING_IN, () => callbacks.onSigningIn?.()),
        on(ActionType.USER__SIGNING_IN_CUSTOM, ({ caseMessage }: Stage) =>
          callbacks.onSigningInCustom?.(caseMessage),
        ),
        once(ActionType.USER__SIGN_IN_SUCCEEDED, (answer: AuthAnswer) => callbacks.onSignInSucceeded(answer)),
        once(ActionType.USER__SIGN_IN_FAILED, async (failure: AuthFailure) => {
          // Else Google would take the same account again without asking.
          if (type === "google") await socialSignIn.signOut(type).catch(() => {});
          callbacks.onSignInFailed(failure);
        }),
      ),
    );
  }

  signInAsGuest(callbacks: SignInAsGuestCallbacks): void {
    this.eventBus.pubsub(
      createAction(ActionType.USER__SIGN_IN_AS_GUEST),
      group(
        on(ActionType.USER__SIGNING_IN_AS_GUEST, () => callbacks.onSigningInAsGuest?.()),
        once(ActionType.USER__SIGN_IN_AS_GUEST_SUCCEEDED, (answer: AuthAnswer) =>
          callbacks.onSignInAsGuestSucceeded(answer),
        ),
        once(ActionType.USER__SIGN_IN_AS_GUEST_FAILED, (failure: AuthFailure) =>
          callbacks.onSignInAsGuestFailed(failure),
        ),
      ),
    );
  }

  signUp(email: string, password: string, confirmPassword: string, callbacks: SignUpCallbacks): void {
    this.eventBus.pubsub(
      createAction(ActionType.USER__SIGN_UP, { email, password, confirmPassword }),
      group(
        on(ActionType.USER__SIGNING_UP_CUSTOM, ({ caseMessage }: Stage) =>
          callbacks.onSigningUpCustom?.(caseMessage),
        ),
        on(ActionType.USER__SIGNING_IN_CUSTOM, ({ caseMessage }: Stage) =>
          callbacks.onSigningInCustom?.(caseMessage),
        ),
        once(ActionType.USER__SIGN_UP_SUCCEEDED, (answer: AuthAnswer) => callbacks.onSignUpSucceeded(answer)),
        once(ActionType.USER__SIGN_UP_FAILED, (failure: AuthFailure) => callbacks.onSignUpFailed(failure)),
      ),
    );
  }
}
