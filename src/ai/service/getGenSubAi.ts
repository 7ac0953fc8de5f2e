/*
 * Posts a video's id to the server again and again, checks each reply and reports its percentage,
 * until the subtitles are finished or the server names an error.
 */
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { sleep } from "@/core/utils/sleep";
import { resolverOf } from "@/core/validator/AbstractResolver";
import { anyRecord, anyText, number } from "@/core/validator/rules";

const resolver = new (class extends resolverOf({
  percent: number,
  dataGenSub: anyRecord,
  errorMessage: anyText.nullish(),
}) {})();

const PAUSE = 1000;

/** Has the server write the subtitles of a video, and asks until they are done. */
export async function getGenSubAi(
  server: string,
  videoId: string,
  accessToken: string,
  signal: AbortSignal,
  onProgress: (progress: { percent: number }) => void,
) {
  while (true) {
    const request = createRequest("post", server, "/gen-sub", null, { videoId }, { accessToken }, signal);
    const result = resolver.resolve((await httpClient.request(request)).data, true);
    onProgress({ percent: result.percent });
    // An error text is returned like a result, not thrown, so callers must look at errorMessage.
    // With neither an error nor 100 percent, the next round follows after a second.
    if (result.percent >= 100 || result.errorMessage) return result;
    await sleep(PAUSE);
  }
}
