/*
 * Holds what a learner writes to the makers and sends it as a report. The model keeps the fields
 * and knows whether anything would be lost; the delegate checks the fields, sends them through
 * ReportBugDelegate and shows the progress in dialogs. Leaving asks first if something is written,
 * while a report that has arrived closes the screen without that question.
 */
import { isEmail } from "@/account/forms/checkCredentials";
import { ContactUsFormType } from "@/core/enums/ContactUsFormType";
import { errorConverter } from "@/core/request/ErrorConverter";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { FormField } from "@/ui-framework/forms/FormField";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { askBeforeLosing } from "./askBeforeLosing";
import { contactStrings } from "./contactStrings";
import { ReportBugDelegate } from "./ReportBugDelegate";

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
    // Spaces do not count, nor does the opening text left as it was. With the opening "Hi", the
    // text "Hi " is not written, "Hi there" is, and an emptied field is not. A comment counts by
    // itself.
    const text = this.text.get().trim();
    return Boolean(this.comment.get().trim()) || (text !== "" && text !== this.opening.trim());
  }
}

export class ContactUsScreenDelegate {
  /**
   * Set back after a failure, so that the learner can try again, but not after success: a further
   * press then sends nothing twice.
   */
  private isSending = false;
  private readonly dialogs: RequestDialogs;
  private readonly reportBugDelegate: ReportBugDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableContactUsScreen>) {
    this.dialogs = new RequestDialogs(screen.dialogDelegate);
    this.reportBugDelegate = new ReportBugDelegate(screen.rootStore.userStore);
  }

  leave = (): void => {
    const close = () => this.screen.navigatorDelegate.dismissScreen();
    if (!this.screen.observableScreen.isWritten) close();
    else this.dialogs.showEnd((dialogDelegate) => askBeforeLosing(dialogDelegate, close));
  };

  send = async (): Promise<void> => {
    const { formType, text, comment, email } = this.screen.observableScreen;
    // The running send is looked at first, so a second press neither posts again nor marks a
    // field.
    if (this.isSending || !this.check()) return;
    // Must be set before the first await, or two presses in quick succession would both get
    // through.
    this.isSending = true;
    // Blank parts drop out, so no stray empty lines are sent: "Hello" with the comment "typo"
    // gives two paragraphs, " More tea " without one gives "More tea".
    const message = [text.get(), comment.get()].map((part) => part.trim()).filter(Boolean);
    // Only the form for bugs tells the learner that the log goes with it.
    const log =
      formType === ContactUsFormType.REPORT_A_BUG
        ? this.reportBugDelegate.toLog(this.screen.rootStore.eventStore.errorList)
        : "";
    this.dialogs.showWaiting(contactStrings.sending);
    try {
      await this.reportBugDelegate.reportBug({
        status: formType,
        description: message.join("\n\n"),
        log,
        email: email.get().trim(),
      });
    } catch (error) {
      this.isSending = false;
      this.dialogs.showFailure({ errorCode: errorConverter.getErrorCode(error), error });
      return;
    }
    this.dialogs.showSuccess(contactStrings.sent, () => this.screen.navigatorDelegate.dismissScreen());
  };

  private check(): boolean {
    const { text, email } = this.screen.observableScreen;
    // An empty address is accepted, since the report then carries the one of the account. The text
    // is checked first, and one attempt marks one field at most.
    const address = email.get().trim();
    if (!text.get().trim()) text.reject(() => contactStrings.missing);
    else if (address && !isEmail(address)) email.reject(() => contactStrings.wrongEmail);
    else return true;
    return false;
  }
}
