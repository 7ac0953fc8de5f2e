/*
 * Sends a mail to support as an action on the event bus, and reports its course through callbacks
 * rather than a promise.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { config } from "@/core/config/config";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";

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
    // An address of spaces counts as none, and the account's own is used.
    const mail = {
      adminEmail: config.general.supportEmail,
      replyToEmail: replyToEmail.trim() || this.userStore.existingCurrentUser.email,
      subject,
      message,
    };
    // The callbacks are handed over bare, so they must not rely on this. Since both go into one
    // then, an error thrown by onSucceeded does not reach onFailed.
    this.eventBus
      .request(ActionType.USER__CONTACT_ADMIN, mail, { onProgress: callbacks.onSending })
      .then(callbacks.onSucceeded, (caught) => callbacks.onFailed(toFailure(caught)));
  }
}
