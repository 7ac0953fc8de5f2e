import { env } from "@/core/config/env";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { receiveHits } from "../../catalogue/receiveHits";

/** Searches the videos of the whole world. An empty page is the last one; the first has the number 1. */
export async function searchHostVideos(text: string, page: number) {
  const request = createRequest(
    "get",
    env.OUTSIDE_URL,
    "/search-videos",
    { q: text, page },
    null,
    null,
    null,
    true,
  );
  return receiveHits((await httpClient.request<{ videosSearch?: unknown }>(request)).data.videosSearch);
}
