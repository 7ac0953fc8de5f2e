import { get } from "@/core/config/remoteSettings";
import { httpClient } from "@/core/request/httpClient";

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
