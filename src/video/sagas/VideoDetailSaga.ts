import { ActionType } from "@/core/actions/ActionType";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { receiveHits } from "../catalogue/receiveHits";
import { VideoApi } from "../catalogue/VideoApi";

interface RecommendPayload {
  lang: string;
  _limit: number;
  _sort: string;
}

interface SuggestPayload {
  text: string;
  /** The language of the texts, and where they are searched for. */
  hl?: string;
  gl?: string;
}

async function load<Body>(base: string, path: string, query: object, signal: AbortSignal): Promise<Body> {
  const request = createRequest("get", base, path, query, null, null, signal, true);
  return (await httpClient.request<Body>(request)).data;
}

/** Brings subtitles, the places where a word is spoken, the words of a video, and what to watch and search next. */
export class VideoDetailSaga extends PublicSaga {
  run(env: Env, { general }: Config) {
    return [...this.serveSubtitles(), ...this.serveWordHunt(), ...this.serveProposals(env, general)];
  }

  private serveSubtitles() {
    return [
      serve(
        {
          request: ActionType.API_YT__GET_SUB_BY_VIDEO,
          progress: ActionType.API_YT__GETTING_SUB_BY_VIDEO,
          policy: "parallel",
        },
        async ({ videoId, lang }: { videoId: string; lang: string }) => ({
          data: await VideoApi.getLines(videoId, lang),
        }),
      ),
    ];
  }

  private serveWordHunt() {
    return [
      serve(
        {
          request: ActionType.API_VIDEO__SEARCH_WORD,
          progress: ActionType.API_VIDEO__SEARCHING_WORD,
          policy: "parallel",
        },
        async ({ text }: { text: string }) => ({ data: (await VideoApi.huntWord({ text })).list }),
      ),
      serve(
        {
          request: ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL,
          progress: ActionType.API_VIDEO__SEARCHING_WORD_HUNT_FULL,
          policy: "parallel",
        },
        async ({ params }: { params: Parameters<typeof VideoApi.huntWord>[0] }) => ({
          data: await VideoApi.huntWord(params),
        }),
      ),
      serve(
        {
          request: ActionType.API_VIDEO__GET_HIT_WORD_HUNT,
          progress: ActionType.API_VIDEO__GETTING_HIT_WORD_HUNT,
          policy: "parallel",
        },
        async ({ params }: { params: Parameters<typeof VideoApi.getHits>[0] }) => ({
          data: await VideoApi.getHits(params),
        }),
      ),
      serve(
        {
          request: ActionType.API_VIDEO__GET_VIDEO_WORD_AND_STATISTIC_BY_ID,
          progress: ActionType.API_VIDEO__GETTING_VIDEO_WORD_AND_STATISTIC_BY_ID,
          policy: "parallel",
        },
        async ({ videoId }: { videoId: string }) => ({ data: await VideoApi.getWords(videoId) }),
      ),
    ];
  }

  private serveProposals(env: Env, { CMS_URL }: Config["general"]) {
    return [
      serve(
        {
          request: ActionType.API_YT__RECOMMEND,
          progress: ActionType.API_YT__RECOMMENDING,
          policy: "parallel",
        },
        async ({ lang, _limit, _sort }: RecommendPayload, { signal }) => {
          const body = await load(CMS_URL, "/video-recommends", { lang, _limit, _sort }, signal);
          return { data: receiveHits(body) };
        },
      ),
      serve(
        {
          request: ActionType.API_YT__SUGGEST,
          progress: ActionType.API_YT__SUGGESTING,
          policy: "latest",
        },
        async ({ text, hl, gl }: SuggestPayload, { signal }) => {
          const body = await load<unknown>(env.OUTSIDE_URL, "/suggest", { q: text, hl, gl }, signal);
          return { data: Array.isArray(body) ? body.filter((entry) => typeof entry === "string") : [] };
        },
      ),
    ];
  }
}
