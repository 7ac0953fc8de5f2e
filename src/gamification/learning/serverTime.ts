import { get } from "@/core/config/remoteSettings";
import { httpClient } from "@/core/request/httpClient";

const format = (time: number) => new Date(time).toISOString().slice(0, 19).replace("T", " ");

/**
 * The server's time by now, from what it was and when: a learner who stays offline overnight learns on the next
 * day. Without any known time, the device's own.
 */
export function getTimeNow(timeServer: string, timeLocal: string): string {
  const known = Date.parse(`${timeServer.replace(" ", "T")}Z`);
  if (Number.isNaN(known)) return timeServer || format(Date.now());
  const passed = Date.now() - Date.parse(timeLocal);
  // A clock that was set back, or was never noted, tells nothing.
  return passed > 0 ? format(known + passed) : timeServer;
}

const DAY = 86_400_000;

/** Milliseconds until the learning day ends, which is at midnight UTC for everybody. */
export function getDayLeft(timeServer: string): number {
  const now = Date.parse(`${timeServer.replace(" ", "T")}Z`) || Date.now();
  return DAY - (now % DAY);
}

const TIME_LIMIT = 5000;

/** The server's time ("2025-01-31 08:05:00"), or an empty text when it cannot be had. */
export async function apiGetTimeServer(): Promise<string> {
  try {
    const { data } = await httpClient.request<unknown>({
      method: "get",
      url: get("learningApiUrl") + get("getTimeServer"),
      // No two questions are alike, so that no cache answers them.
      params: { v: Date.now() },
      responseType: "text",
      timeout: TIME_LIMIT,
    });
    // The log-in page of a public network is no time.
    return typeof data === "string" && /^\d{4}-\d\d-\d\d/.test(data) ? data.trim() : "";
  } catch {
    return "";
  }
}
