import { isEmail } from "@/account/forms/checkCredentials";
import type { RequestDialogs } from "@/account/forms/RequestDialogs";
import type { Failure } from "@/core/actions/Failure";
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { errorConverter } from "@/core/request/ErrorConverter";
import type { ObservableEventStore } from "@/core/stores/ObservableEventStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { contactStrings } from "./contactStrings";
import type { ObservableContactUsScreen } from "./ObservableContactUsScreen";
import type { ReportBugDelegate } from "./ReportBugDelegate";
import type { SupportMailDelegate } from "./SupportMailDelegate";

export class ContactUsScreenDelegate {
  private isSending = false;

  constructor(
    private readonly observableScreen: ObservableContactUsScreen,
    private readonly eventStore: Pick<ObservableEventStore, "errorList">,
    private readonly dialogs: RequestDialogs,
    private readonly supportMailDelegate: SupportMailDelegate,
    private readonly reportBugDelegate: ReportBugDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  send = (): void => {
    const { formType, text, comment, email } = this.observableScreen;
    if (this.isSending || !this.check()) return;
    this.isSending = true;
    const message = [text.get(), comment.get()].map((part) => part.trim()).filter(Boolean);
    if (formType === ContactUsFormType.REPORT_A_BUG) {
      this.dialogs.showWaiting(contactStrings.sending);
      this.reportBugDelegate
        .send(email.get().trim(), message.join("\n\n"), JSON.stringify(this.eventStore.errorList))
        .then(this.onSent, (error) =>
          this.onFailed({ errorCode: errorConverter.getErrorCode(error), error }),
        );
    } else {
      const callbacks = {
        onSending: () => this.dialogs.showWaiting(contactStrings.sending),
        onSucceeded: this.onSent,
        onFailed: this.onFailed,
      };
      this.supportMailDelegate.send(formType, message.join("\n\n"), callbacks, email.get());
    }
  };

  private check(): boolean {
    const { text, email } = this.observableScreen;
    const address = email.get().trim();
    if (!text.get().trim()) text.reject(() => contactStrings.missing);
    else if (address && !isEmail(address)) email.reject(() => contactStrings.wrongEmail);
    else return true;
    return false;
  }

  private readonly onSent = (): void =>
    this.dialogs.showSuccess(contactStrings.sent, () => this.navigatorDelegate.dismissScreen());

  private readonly onFailed = (failure: Failure): void => {
    this.isSending = false;
    this.dialogs.showFailure(failure);
  };
}
