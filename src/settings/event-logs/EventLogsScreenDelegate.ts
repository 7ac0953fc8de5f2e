import type { ObservableEventStore } from "@/core/stores/ObservableEventStore";
import type { ReportBugDelegate } from "../contact/ReportBugDelegate";

export class EventLogsScreenDelegate {
  constructor(
    private readonly eventStore: ObservableEventStore,
    private readonly reportBugDelegate: Pick<ReportBugDelegate, "reportBug">,
  ) {}

  /** The next failure makes the list worth sending again. */
  sendLogsToDevelopers = (): void => {
    const { errorList } = this.eventStore;
    this.reportBugDelegate.reportBug("", "", JSON.stringify(errorList), "Report track bug");
    this.eventStore.isSendToDevelop = true;
  };
}
