import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { InferableAction } from "@/core/actions/InferableAction";
import type { EventBus } from "@/core/events/EventBus";
import { socialSignIn } from "@/platform/social-sign-in";

type AuthAnswer = PayloadOf<ActionType.USER__SIGN_IN_SUCCEEDED>;

type OnProgress = (notice: InferableAction) => void;

/** Asks for an account's session. */
export class AuthDelegate {
  constructor(private readonly eventBus: EventBus) {}

  async signIn(account: PayloadOf<ActionType.USER__SIGN_IN>, onProgress?: OnProgress): Promise<AuthAnswer> {
    try {
      return await this.eventBus.request(ActionType.USER__SIGN_IN, account, { onProgress });
    } catch (caught) {
      // Else Google would take the same account again without asking.
      if (account.type === "google") await socialSignIn.signOut(account.type).catch(() => {});
      throw caught;
    }
  }

  signInAsGuest(onProgress?: OnProgress): Promise<AuthAnswer> {
    return this.eventBus.request(ActionType.USER__SIGN_IN_AS_GUEST, null, { onProgress });
  }

  /** Ends a sign-in that is under way, and leaves no session behind. */
  leaveSignIn(): void {
    this.eventBus.publish(createAction(ActionType.USER__LEAVE_SIGN_IN));
  }

  async signUp(account: PayloadOf<ActionType.USER__SIGN_UP>, onProgress?: OnProgress): Promise<AuthAnswer> {
    // The later stages are notices of another request, the sign-in, which `request` does not hear.
    const unsubscribe = this.eventBus.subscribe(({ action }) => {
      if (action.is(ActionType.USER__SIGNING_IN_CUSTOM)) onProgress?.(action);
    });
    return this.eventBus.request(ActionType.USER__SIGN_UP, account, { onProgress }).finally(unsubscribe);
  }
}
