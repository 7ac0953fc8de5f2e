/*
 * Asks the GIF service for entries that match a text, requests at most `limit` of them and hands
 * back its list.
 */
import { env } from "@/core/config/env";
import { httpClient } from "@/core/request/httpClient";

export interface Gif {
  images?: Record<string, { url?: string } | undefined>;
}

const TIME_LIMIT = 5000;

/** Moving pictures for a text, as the service describes them. */
export async function getGifs(text: string, limit = 5): Promise<Gif[]> {
  const { data } = await httpClient.request<{ data?: Gif[] }>({
    method: "get",
    url: `${env.OUTSIDE_URL}/v1/gifs/search`,
    params: { q: text, api_key: env.GIF_KEY, rating: "g", limit },
    timeout: TIME_LIMIT,
  });
  // An answer without a list becomes an empty one; a request that rejects is passed on to the
  // caller.
  return data.data ?? [];
}
