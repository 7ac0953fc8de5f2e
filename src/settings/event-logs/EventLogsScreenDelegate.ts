import { observable } from "mobx";
import type { ObservableEventStore } from "@/core/store/ObservableEventStore";
import { strings } from "@/core/strings/strings";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { ReportBugDelegate } from "../contact/ReportBugDelegate";

export class EventLogsScreenDelegate {
  @observable accessor isSending = false;

  constructor(
    private readonly eventStore: ObservableEventStore,
    private readonly reportBugDelegate: ReportBugDelegate,
  ) {}

  /** The next failure makes the list worth sending again, also one that happens on the way. */
  sendLogsToDevelopers = async (): Promise<void> => {
    const { eventStore, reportBugDelegate } = this;
    const { errorList, isSendToDevelop } = eventStore;
    if (this.isSending || isSendToDevelop) return;
    this.isSending = true;
    try {
      await reportBugDelegate.reportBug("", "", reportBugDelegate.toLog(errorList), "Report track bug");
      eventStore.isSendToDevelop = eventStore.errorList === errorList;
      showSnackBar({ text: strings.reported });
    } catch {
      showSnackBar({ text: strings.Something_went_wrong_please });
    } finally {
      this.isSending = false;
    }
  };
}
