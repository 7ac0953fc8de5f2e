import { baseConstants } from "@/core/config/baseConstants";
import { get } from "@/core/config/remoteSettings";
import { postWebForm } from "@/core/request/postWebForm";
import type { ErrorRecord } from "@/core/store/ObservableEventStore";
import { device } from "@/platform/device";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";

const LOG_LENGTH = 10_000;

interface Report {
  /** The kind of report. */
  status: string;
  description?: string;
  log?: string;
  /** For the answer, in place of the learner's own. */
  email?: string;
}

/** The one way in which a learner's words, and what their device has recorded, reach the makers. */
export class ReportBugDelegate {
  private readonly address = get("linkGoogleFormReportBug");
  private readonly logLength = get("maxLenTextSendReport") || LOG_LENGTH;

  constructor(private readonly userStore: Pick<ObservableUserStore, "existingCurrentUser">) {}

  /** Fails when the report did not arrive. */
  async reportBug({ status, description = "", log = "", email }: Report): Promise<void> {
    const user = this.userStore.existingCurrentUser;
    const now = new Date().toISOString();
    await postWebForm(this.address, [
      ["flfxf.254625401", device.model],
      ["entry.432127623", now],
      ["entry.531493872", baseConstants.version],
      ["entry.745178705", description],
      ["entry.1060857922", log.slice(-this.logLength)],
      ["entry.1210806792", user.userId],
      ["entry.1433638612", now],
      ["entry.1642699392", user.displayName ?? ""],
      ["entry.1953068581", device.systemVersion],
      ["entry.1995857748", email || user.email],
      ["entry.1167380371", status || "report Bug"],
    ]);
  }

  /** As many of the newest errors as a report can carry. The list begins with the newest. */
  toLog(errorList: readonly ErrorRecord[]): string {
    const entries: string[] = [];
    let length = "[".length;
    for (const record of errorList) {
      const entry = JSON.stringify(record);
      length += entry.length + ",".length;
      if (length > this.logLength && entries.length > 0) break;
      entries.push(entry);
    }
    // One error alone may be too long, and its beginning tells the most.
    return `[${entries.join(",")}]`.slice(0, this.logLength);
  }
}
