/*
 * Publishes the request for a sign-up mail and turns the answers on the event bus into three plain
 * callbacks, so a caller deals with no action types.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

interface Callbacks {
  onSending(): void;
  onSent(): void;
  onFailed(failure: Failure): void;
}

/** Has a first password sent to a new learner. */
export function requestSignUpEmail(eventBus: EventBus, email: string, callbacks: Callbacks): void {
  // Progress is listened for with `on`, the two outcomes with `once`. The failure's payload goes
  // to `onFailed` as it is.
  eventBus.pubsub(
    createAction(ActionType.USER__SIGN_UP_SEND_EMAIL, { email }),
    group(
      on(ActionType.USER__SIGN_UP_SENDING_EMAIL, callbacks.onSending),
      once(ActionType.USER__SIGN_UP_SEND_EMAIL_SUCCEEDED, callbacks.onSent),
      once(ActionType.USER__SIGN_UP_SEND_EMAIL_FAILED, callbacks.onFailed),
    ),
  );
}
