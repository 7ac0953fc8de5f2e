import { baseConstants } from "@/core/config/baseConstants";
import { get } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { postWebForm } from "@/courses/rating/postWebForm";
import { device } from "@/platform/device";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { showSnackBar } from "@/ui-framework/messages/messages";

const LOG_LENGTH = 10_000;

/** Sends reports with a log to the developers. */
export class ReportBugDelegate {
  private readonly address = get("linkGoogleFormReportBug");
  private readonly logLength = get("maxLenTextSendReport") || LOG_LENGTH;

  constructor(private readonly userStore: Pick<ObservableUserStore, "existingCurrentUser">) {}

  /** Thanks the learner when the report has arrived, and else stays silent. */
  reportBug = (email: string, description: string, log: string, status: string): void => {
    this.send(email, description, log, status).then(
      () => showSnackBar({ text: strings.reported }),
      () => {},
    );
  };

  /** Of a long log only the end is sent. Fails when the report did not arrive. */
  async send(email: string, description: string, log: string, status = ""): Promise<void> {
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
}
