import { env } from "@/core/config/env";
import { httpClient } from "@/core/request/httpClient";

const TIME_LIMIT = 5000;

/** Moving pictures for a text, as the service describes them. */
export async function getGifs(text: string, limit = 5): Promise<unknown[]> {
  const { data } = await httpClient.request<{ data?: unknown[] }>({
    method: "get",
    url: `${env.OUTSIDE_URL}/v1/gifs/search`,
    params: { q: text, api_key: env.GIF_KEY, rating: "g", limit },
    timeout: TIME_LIMIT,
  });
  return data.data ?? [];
}
