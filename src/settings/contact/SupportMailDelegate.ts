import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

export interface MailCallbacks {
  onSending?(): void;
  onSucceeded(): void;
  onFailed(failure: Failure): void;
}

/** Writes to the people who help learners. */
export class SupportMailDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: Pick<ObservableUserStore, "existingCurrentUser">,
  ) {}

  /** The answer goes to the learner's own address unless they gave another. */
  send(subject: string, message: string, callbacks: MailCallbacks, replyToEmail = ""): void {
    this.eventBus.pubsub(
      createAction(ActionType.USER__CONTACT_ADMIN, {
        adminEmail: config.general.supportEmail,
        replyToEmail: replyToEmail.trim() || this.userStore.existingCurrentUser.email,
        subject,
        message,
      }),
      group(
        on(ActionType.USER__CONTACTING_ADMIN, () => callbacks.onSending?.()),
        once(ActionType.USER__CONTACT_ADMIN_SUCCEEDED, callbacks.onSucceeded),
        once(ActionType.USER__CONTACT_ADMIN_FAILED, callbacks.onFailed),
      ),
    );
  }
}
