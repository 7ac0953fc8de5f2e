import { httpClient } from "@/core/request/httpClient";

const TIME_LIMIT = 10_000;
/** The longest articles have a tenth of it. */
const LONGEST = 4_000_000;

/** The page's own HTML. Fails where the site lets no app read it. */
export async function downloadPage(url: string): Promise<string> {
  const request = {
    method: "get",
    url,
    responseType: "text",
    longest: LONGEST,
    timeout: TIME_LIMIT,
  } as const;
  const { data } = await httpClient.request<string>({ ...request, headers: { Accept: "text/html" } });
  return data;
}
