import { get } from "@/core/config/remoteSettings";
import { httpClient } from "@/core/request/httpClient";

const TIME_LIMIT = 5000;

/**
 * The learner's time as the server has it ("2025-01-31 15:05:00+07:00"), so many minutes from universal time, or an
 * empty text when it cannot be had.
 */
export async function apiGetTimeServer(utcOffset: number): Promise<string> {
  try {
    const { data } = await httpClient.request<unknown>({
      method: "get",
      url: get("learningApiUrl") + get("getTimeServer"),
      // No two questions are alike, so that no cache answers them.
      params: { v: Date.now(), utcOffset },
      responseType: "text",
      timeout: TIME_LIMIT,
    });
    // The log-in page of a public network is no time.
    return typeof data === "string" && /^\d{4}-\d\d-\d\d/.test(data) ? data.trim() : "";
  } catch {
    return "";
  }
}
