import { env } from "@/core/config/env";
import { get } from "@/core/config/remoteSettings";
import { httpClient } from "@/core/request/httpClient";
import { reportFailure } from "@/core/utils/reportFailure";

const SEARCH = { source: "lnms", sa: "X", gbv: "1", tbm: "isch" };

/** The addresses of pictures on a page of search results, of which remote settings say how it is written. */
function readAddresses(page: string): string[] {
  const { regImg, regSrc } = get("regexGetImgGoogle");
  const source = new RegExp(regSrc);
  return (page.match(new RegExp(regImg, "gm")) ?? [])
    .map((entry) => source.exec(entry)?.[1] ?? "")
    .filter((address) => address.startsWith("http"));
}

/** Pictures found on the web. */
export async function getImages(text: string, start = 0): Promise<string[]> {
  if (!text) return [];
  const { data } = await httpClient.request<string>({
    method: "get",
    url: `${env.OUTSIDE_URL}/search`,
    params: { ...SEARCH, q: text, start },
    responseType: "text",
  });
  return readAddresses(data);
}

/** The first of them, or an empty text: what it decorates does without. */
export async function getSingleImage(text: string): Promise<string> {
  try {
    return (await getImages(text))[0] ?? "";
  } catch (failure) {
    reportFailure(failure, "picture search");
    return "";
  }
}
