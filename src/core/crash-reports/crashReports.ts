/*
 * Builds the shared crash report client, which pauses ten seconds between sendings.
 */
import { rawEnv } from "../config/rawEnv";
import { CrashReportClient } from "./CrashReportClient";

export const crashReports = new CrashReportClient({
  url: rawEnv.CRASH_REPORTS_URL,
  updatesTag: rawEnv.UPDATES_TAG,
  interval: 10_000,
});
