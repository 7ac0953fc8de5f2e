import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Failure } from "@/core/actions/Failure";
import type { InferableAction } from "@/core/actions/InferableAction";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { socialSignIn } from "@/platform/social-sign-in";
import type { LoginProviderEnum } from "./LoginProviderEnum";

type AuthAnswer = PayloadOf<ActionType.USER__SIGN_IN_SUCCEEDED>;

interface SignInCallbacks {
  onSigningIn?(): void;
  /** The stage that the sign-in has reached. */
  onSigningInCustom?(caseMessage: number): void;
  onSignInSucceeded(answer: AuthAnswer): void;
  onSignInFailed(failure: Failure): void;
}

interface SignInAsGuestCallbacks {
  onSigningInAsGuest?(): void;
  onSignInAsGuestSucceeded(answer: AuthAnswer): void;
  onSignInAsGuestFailed(failure: Failure): void;
}

interface SignUpCallbacks {
  onSigningUpCustom?(caseMessage: number): void;
  /** A new account is signed in the ordinary way, whose stages come here. */
  onSigningInCustom?(caseMessage: number): void;
  onSignUpSucceeded(answer: AuthAnswer): void;
  onSignUpFailed(failure: Failure): void;
}

/** Asks for an account's session. Progress is told until the answer has come. */
export class AuthDelegate {
  constructor(private readonly eventBus: EventBus) {}

  signIn(email: string, password: string, type: `${LoginProviderEnum}`, callbacks: SignInCallbacks): void {
    const onProgress = (notice: InferableAction) => {
      if (notice.is(ActionType.USER__SIGNING_IN_CUSTOM))
        callbacks.onSigningInCustom?.(notice.payload.caseMessage);
      else callbacks.onSigningIn?.();
    };
    this.eventBus
      .request(ActionType.USER__SIGN_IN, { email, password, type }, { onProgress })
      .then(callbacks.onSignInSucceeded, async (caught) => {
        // Else Google would take the same account again without asking.
        if (type === "google") await socialSignIn.signOut(type).catch(() => {});
        callbacks.onSignInFailed(toFailure(caught));
      });
  }

  signInAsGuest(callbacks: SignInAsGuestCallbacks): void {
    this.eventBus
      .request(ActionType.USER__SIGN_IN_AS_GUEST, null, {
        onProgress: () => callbacks.onSigningInAsGuest?.(),
      })
      .then(callbacks.onSignInAsGuestSucceeded, (caught) =>
        callbacks.onSignInAsGuestFailed(toFailure(caught)),
      );
  }

  /** Ends a sign-in that is under way, and leaves no session behind. */
  leaveSignIn(): void {
    this.eventBus.publish(createAction(ActionType.USER__LEAVE_SIGN_IN));
  }

  signUp(email: string, password: string, confirmPassword: string, callbacks: SignUpCallbacks): void {
    // The later stages are notices of another request, the sign-in, which `request` does not hear.
    this.eventBus.pubsub(
      createAction(ActionType.USER__SIGN_UP, { email, password, confirmPassword }),
      group(
        on(ActionType.USER__SIGNING_UP_CUSTOM, ({ caseMessage }) =>
          callbacks.onSigningUpCustom?.(caseMessage),
        ),
        on(ActionType.USER__SIGNING_IN_CUSTOM, ({ caseMessage }) =>
          callbacks.onSigningInCustom?.(caseMessage),
        ),
        once(ActionType.USER__SIGN_UP_SUCCEEDED, callbacks.onSignUpSucceeded),
        once(ActionType.USER__SIGN_UP_FAILED, callbacks.onSignUpFailed),
      ),
    );
  }
}
