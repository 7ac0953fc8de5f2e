import { get } from "../config/remoteSettings";
import { HttpError } from "./HttpError";
import { httpClient } from "./httpClient";

const PATIENCE = 3000;

/** The address when there is something at it, or when nothing speaks against it in time; else an empty text. */
export async function checkHasLink(url: string): Promise<string> {
  if (!url) return "";
  try {
    const { status } = await httpClient.request({
      method: "head",
      url,
      timeout: get("timeForceOk") || PATIENCE,
    });
    return status === 200 ? url : "";
  } catch (failure) {
    return failure instanceof HttpError && failure.kind === "timeout" ? url : "";
  }
}
