import { get } from "../config/remoteSettings";
import { HttpError } from "../request/HttpError";
import { httpClient } from "../request/httpClient";

const PATIENCE = 3000;

/** The address when there is something at it, or when nothing speaks against it in time; else an empty text. */
async function checkHasLink(url: string): Promise<string> {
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

/** Where a copy of the video is kept that can be reached now; an empty text when there is none. */
export async function checkYtHasHost(videoId: string): Promise<string> {
  for (const template of get("listCheckYtHasHost")) {
    const url = await checkHasLink(template.replace("{0}", () => encodeURIComponent(videoId)));
    if (url) return url;
  }
  return "";
}
