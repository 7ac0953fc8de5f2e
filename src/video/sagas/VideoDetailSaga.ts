/*
 * Serves what surrounds a video: its title by address, its subtitle lines, the places where a word
 * is spoken, its words, and proposals for watching and searching. `run` gathers the handlers from
 * four private methods, of which `serveAddresses` gives a single one and the others give arrays to
 * be spread. Most handlers pass their payload to `VideoApi` and wrap the result in `data`. The
 * proposals go through `load` instead, which sends a GET request that can be cancelled and has a
 * time limit.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import type { DialogLine } from "@/state/video/VideoRecord";
import type { Hit } from "@/state/word-hunt/WordHuntHit";
import { receiveHits } from "../catalogue/receiveHits";
import { VideoApi, type VideoPage, type VideoStatistic } from "../catalogue/VideoApi";
import { getYoutubeMeta } from "../catalogue/youtubeMeta";
import { parseHostVideo } from "../links/parseHostVideo";

interface SuggestPayload {
  text: string;
  /** The language of the texts, and where they are searched for. */
  hl?: string;
  gl?: string;
}

/**
 * Adds the payloads of these actions to the shared interface, for type checking only.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    /** Such as words keep of the videos in which they were looked up. */
    [ActionType.VIDEO__BY_ADDRESS_FETCH]: { address: string };
    /** Undefined for a video that is gone. */
    [ActionType.VIDEO__BY_ADDRESS_FETCH_SUCCEEDED]: { video: { videoId: string; title: string } | undefined };
    [ActionType.API_YT__GET_SUB_BY_VIDEO]: { videoId: string; lang: string };
    [ActionType.API_YT__GET_SUB_BY_VIDEO_SUCCEEDED]: { data: readonly DialogLine[] };
    [ActionType.API_VIDEO__SEARCH_WORD]: { text: string };
    [ActionType.API_VIDEO__SEARCH_WORD_SUCCEEDED]: { data: readonly Hit[] };
    /**
     * Taken from the signature of `huntWord`, so the payload follows when its parameter changes.
     * `getHits` is treated the same way below.
     */
    [ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL]: { params: Parameters<typeof VideoApi.huntWord>[0] };
    [ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL_SUCCEEDED]: { data: VideoPage<Hit> };
    [ActionType.API_VIDEO__GET_HIT_WORD_HUNT]: { params: Parameters<typeof VideoApi.getHits>[0] };
    [ActionType.API_VIDEO__GET_HIT_WORD_HUNT_SUCCEEDED]: { data: readonly DialogLine[] };
    [ActionType.API_VIDEO__GET_VIDEO_WORD_AND_STATISTIC_BY_ID]: { videoId: string };
    [ActionType.API_VIDEO__GET_VIDEO_WORD_AND_STATISTIC_BY_ID_SUCCEEDED]: { data: VideoStatistic };
    [ActionType.API_YT__RECOMMEND]: { lang: string; _limit: number; _sort: string };
    [ActionType.API_YT__RECOMMEND_SUCCEEDED]: { data: ReturnType<typeof receiveHits> };
    [ActionType.API_YT__SUGGEST]: SuggestPayload;
    [ActionType.API_YT__SUGGEST_SUCCEEDED]: { data: readonly string[] };
  }
}

/**
 * Returns the body only. `Body` is a claim of the caller that isn't checked here, so the callers
 * below treat the body as unknown and sort out its content themselves.
 */
async function load<Body>(
  base: string,
  path: string,
  query: object,
  cancelToken: AbortSignal,
  isPersonal = false,
): Promise<Body> {
  const request = createRequest("get", base, path, { query, cancelToken, hasTimeLimit: true });
  // `isPersonal` is added to the finished request and is false unless the caller asks for it; of
  // the two callers, only the recommendations do.
  return (await httpClient.request<Body>({ ...request, isPersonal })).data;
}

/** Brings subtitles, the places where a word is spoken, the words of a video, and what to watch and search next. */
export class VideoDetailSaga extends PublicSaga {
  run(env: Env, { general }: Config) {
    return [
      this.serveAddresses(),
      ...this.serveSubtitles(),
      ...this.serveWordHunt(),
      ...this.serveProposals(env, general),
    ];
  }

  private serveAddresses() {
    // Unlike the other requests in this class, this one has no progress action, so it shows only
    // its result.
    return serve({ request: ActionType.VIDEO__BY_ADDRESS_FETCH, policy: "parallel" }, async ({ address }) => {
      const hosted = parseHostVideo(address);
      // A YouTube address is answered with the id it contains and a title from `getYoutubeMeta`,
      // without asking the catalogue. Addresses of other hosts, and those that aren't recognized,
      // are looked up as a file.
      if (hosted?.host === "youtube") {
        const { title } = await getYoutubeMeta(hosted.id);
        // A missing title becomes the empty text, because the payload promises a string.
        return { video: { videoId: hosted.id, title: title ?? "" } };
      }
      const found = await VideoApi.findByFile(address);
      // `found &&` passes a missing video on as undefined, which readers have to expect. The id in
      // the answer is the one from the catalogue, not a part of the address.
      return { video: found && { videoId: found._id, title: found.title ?? "" } };
    });
  }

  private serveSubtitles() {
    return [
      serve(
        {
          request: ActionType.API_YT__GET_SUB_BY_VIDEO,
          progress: ActionType.API_YT__GETTING_SUB_BY_VIDEO,
          policy: "parallel",
        },
        async ({ videoId, lang }) => ({
          data: await VideoApi.getLines(videoId, lang),
        }),
      ),
    ];
  }

  /**
   * Two of these handlers call `huntWord`. The short one passes just the text and keeps only the
   * list, so its readers can't page on; the full one passes all parameters and returns the whole
   * page with its cursor.
   */
  private serveWordHunt() {
    return [
      serve(
        {
          request: ActionType.API_VIDEO__SEARCH_WORD,
          progress: ActionType.API_VIDEO__SEARCHING_WORD,
          policy: "parallel",
        },
        async ({ text }) => ({ data: (await VideoApi.huntWord({ text })).list }),
      ),
      serve(
        {
          request: ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL,
          progress: ActionType.API_VIDEO__SEARCHING_WORD_HUNT_FULL,
          policy: "parallel",
        },
        async ({ params }) => ({
          data: await VideoApi.huntWord(params),
        }),
      ),
      serve(
        {
          request: ActionType.API_VIDEO__GET_HIT_WORD_HUNT,
          progress: ActionType.API_VIDEO__GETTING_HIT_WORD_HUNT,
          policy: "parallel",
        },
        async ({ params }) => ({
          data: await VideoApi.getHits(params),
        }),
      ),
      serve(
        {
          request: ActionType.API_VIDEO__GET_VIDEO_WORD_AND_STATISTIC_BY_ID,
          progress: ActionType.API_VIDEO__GETTING_VIDEO_WORD_AND_STATISTIC_BY_ID,
          policy: "parallel",
        },
        async ({ videoId }) => ({ data: await VideoApi.getWords(videoId) }),
      ),
    ];
  }

  /**
   * The two proposals come from different servers: recommendations from the `CMS_URL` of the
   * configuration, completions from the `OUTSIDE_URL` of the environment. Both hand on the signal,
   * so that a cancelled request is stopped.
   */
  private serveProposals(env: Env, { CMS_URL }: Config["general"]) {
    return [
      serve(
        {
          request: ActionType.API_YT__RECOMMEND,
          progress: ActionType.API_YT__RECOMMENDING,
          policy: "parallel",
        },
        async ({ lang, _limit, _sort }, { signal }) => {
          // The query names are sent as they stand in the payload, including the underscores of
          // `_limit` and `_sort`. The last argument marks the request as personal.
          const body = await load(CMS_URL, "/video-recommends", { lang, _limit, _sort }, signal, true);
          return { data: receiveHits(body) };
        },
      ),
      serve(
        {
          request: ActionType.API_YT__SUGGEST,
          progress: ActionType.API_YT__SUGGESTING,
          policy: "latest",
        },
        async ({ text, hl, gl }, { signal }) => {
          // This is the only request of the class with the policy "latest"; the others run in
          // parallel. `text` is sent under the name `q`, while `hl` and `gl` may be undefined.
          const body = await load<unknown>(env.OUTSIDE_URL, "/suggest", { q: text, hl, gl }, signal);
          // Anything but an array counts as no completions, and entries that aren't strings are
          // left out: ["cat", 3, null] gives ["cat"].
          return { data: Array.isArray(body) ? body.filter((entry) => typeof entry === "string") : [] };
        },
      ),
    ];
  }
}
