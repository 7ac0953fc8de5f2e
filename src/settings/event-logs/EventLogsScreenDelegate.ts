/*
 * Sends the recorded failures as a bug report and tells the user the outcome in a snack bar.
 * isSending covers the time of the request, and isSendToDevelop in the event store remembers a
 * finished one; either stops another sending.
 */
import { observable } from "mobx";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { ReportBugDelegate } from "../contact/ReportBugDelegate";

export class EventLogsScreenDelegate {
  /**
   * Observable because the button shows it as busy.
   */
  @observable accessor isSending = false;

  private readonly reportBugDelegate: ReportBugDelegate;

  constructor(private readonly screen: OpenScreen) {
    this.reportBugDelegate = new ReportBugDelegate(screen.rootStore.userStore);
  }

  /** The next failure makes the list worth sending again, also one that happens on the way. */
  sendLogsToDevelopers = async (): Promise<void> => {
    const { reportBugDelegate } = this;
    const { eventStore } = this.screen.rootStore;
    // Keeps the very array that is sent, for the comparison after the request.
    const { errorList, isSendToDevelop } = eventStore;
    if (this.isSending || isSendToDevelop) return;
    this.isSending = true;
    try {
      await reportBugDelegate.reportBug({
        status: "Report track bug",
        log: reportBugDelegate.toLog(errorList),
      });
      // Compares identity, not content: if the store has put a new array in place during the
      // request, the mark stays false and the list can be sent again.
      eventStore.isSendToDevelop = eventStore.errorList === errorList;
      showSnackBar({ text: strings.reported });
    } catch {
      showSnackBar({ text: strings.Something_went_wrong_please });
    } finally {
      // Runs after failure too, so that the button can be tried again.
      this.isSending = false;
    }
  };
}
