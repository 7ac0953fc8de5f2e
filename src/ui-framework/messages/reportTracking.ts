import { getInfoToTrack } from "@/core/analytics/infoToTrack";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { baseConstants } from "@/core/config/baseConstants";
import { get } from "@/core/config/remoteSettings";
import { postWebForm } from "@/core/request/postWebForm";
import { device } from "@/platform/device";
import { showReport } from "./messages";

const LOG_LENGTH = 10_000;

async function post(report: string | object): Promise<void> {
  const text = typeof report === "string" ? report : JSON.stringify(report);
  const {
    userId = "",
    courseName = "",
    unitName = "",
    lessonName = "",
    versionCourse = "",
  } = getInfoToTrack();
  const time = new Date().toISOString();
  await postWebForm(get("linkGoogleFormTrackReport"), [
    ["flfxf.254625401", device.model],
    ["entry.432127623", time],
    ["entry.531493872", baseConstants.version],
    ["entry.745178705", `c: ${courseName}-u: ${unitName}-l: ${lessonName}-v: ${versionCourse}`],
    ["entry.1060857922", text.slice(-(get("maxLenTextSendReport") || LOG_LENGTH))],
    ["entry.1210806792", userId],
    ["entry.1433638612", time],
    // The form asks for the learner's name and e-mail address, which no fault needs.
    ["entry.1642699392", ""],
    ["entry.1953068581", device.systemVersion],
    ["entry.1995857748", ""],
    ["entry.1167380371", "report track"],
  ]);
  if (!get("hiddenShowResult")) showReport(text);
}

/** Tells the makers of the content of a fault in it, if the learner shares data. A report that fails is dropped. */
export function reportTracking(report: string | object): void {
  if (RemoteLogger.analyticsEnabled && !get("hiddenReportTracking")) post(report).catch(() => {});
}
