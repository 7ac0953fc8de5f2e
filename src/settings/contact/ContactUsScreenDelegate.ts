import { isEmail } from "@/account/forms/checkCredentials";
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { errorConverter } from "@/core/request/ErrorConverter";
import type { ObservableEventStore } from "@/core/store/ObservableEventStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { FormField } from "@/ui-framework/forms/FormField";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { askBeforeLosing } from "./askBeforeLosing";
import { contactStrings } from "./contactStrings";
import type { ReportBugDelegate } from "./ReportBugDelegate";

export class ObservableContactUsScreen extends ObservableScreen {
  readonly text: FormField;
  readonly email: FormField;
  readonly comment = new FormField();

  constructor(
    readonly formType: ContactUsFormType,
    private readonly opening: string,
    email: string,
  ) {
    super();
    this.text = new FormField(opening);
    this.email = new FormField(email);
  }

  /** The learner has written something of their own. */
  get isWritten(): boolean {
    const text = this.text.get().trim();
    return Boolean(this.comment.get().trim()) || (text !== "" && text !== this.opening.trim());
  }
}

export class ContactUsScreenDelegate {
  private isSending = false;

  constructor(
    private readonly observableScreen: ObservableContactUsScreen,
    private readonly eventStore: Pick<ObservableEventStore, "errorList">,
    private readonly dialogs: RequestDialogs,
    private readonly reportBugDelegate: ReportBugDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  leave = (): void => {
    const close = () => this.navigatorDelegate.dismissScreen();
    if (!this.observableScreen.isWritten) close();
    else this.dialogs.showEnd((dialogDelegate) => askBeforeLosing(dialogDelegate, close));
  };

  send = async (): Promise<void> => {
    const { formType, text, comment, email } = this.observableScreen;
    if (this.isSending || !this.check()) return;
    this.isSending = true;
    const message = [text.get(), comment.get()].map((part) => part.trim()).filter(Boolean);
    // Only the form for bugs tells the learner that the log goes with it.
    const log =
      formType === ContactUsFormType.REPORT_A_BUG
        ? this.reportBugDelegate.toLog(this.eventStore.errorList)
        : "";
    this.dialogs.showWaiting(contactStrings.sending);
    try {
      await this.reportBugDelegate.reportBug(email.get().trim(), message.join("\n\n"), log, formType);
    } catch (error) {
      this.isSending = false;
      this.dialogs.showFailure({ errorCode: errorConverter.getErrorCode(error), error });
      return;
    }
    this.dialogs.showSuccess(contactStrings.sent, () => this.navigatorDelegate.dismissScreen());
  };

  private check(): boolean {
    const { text, email } = this.observableScreen;
    const address = email.get().trim();
    if (!text.get().trim()) text.reject(() => contactStrings.missing);
    else if (address && !isEmail(address)) email.reject(() => contactStrings.wrongEmail);
    else return true;
    return false;
  }
}
