/*
 * Posts a text to a translation service and gives the body back as a string, so callers tell
 * success from failure by the type of the answer.
 */
import { baseConstants } from "@/core/config/baseConstants";
import { httpClient } from "@/core/request/httpClient";

/** Translates from English. Failures come as an answer too. */
export async function translateMicrosoft(
  text = "",
  language = "vi",
): Promise<string | { text: string; error: unknown }> {
  try {
    const { data } = await httpClient.request<unknown>({
      method: "post",
      url: baseConstants.microsoftTranslateUrl,
      params: { dir: `en/${language}`, provider: "microsoft", text },
      data: "",
      headers: { "Content-Type": "application/x-www-form-urlencoded" },
      timeout: 5000,
      responseType: "text",
    });
    // A missing body becomes an empty text instead of the word "null".
    return String(data ?? "");
  } catch (error) {
    return { text, error };
  }
}
