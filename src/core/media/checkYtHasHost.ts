import { get } from "../config/remoteSettings";
import { checkHasLink } from "../request/checkHasLink";

/** Where a copy of the video is kept that can be reached now; an empty text when there is none. */
export async function checkYtHasHost(videoId: string): Promise<string> {
  for (const template of get("listCheckYtHasHost")) {
    const url = await checkHasLink(template.replace("{0}", () => encodeURIComponent(videoId)));
    if (url) return url;
  }
  return "";
}
