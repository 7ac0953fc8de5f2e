/*
 * Answers requests for pictures that arrive as actions. Searches for the picture selector are
 * served in pages through the main server, and the chosen pictures are sent to the same server,
 * which answers with addresses. The two text searches bypass that route: one calls `getImages`,
 * the other asks the GIF service directly. `run` only builds the handlers, and what they return
 * matches the success payloads declared in `ActionPayloads`.
 */
import { ActionType } from "@/core/actions/ActionType";
import { type Env, env } from "@/core/config/env";
import { httpClient } from "@/core/request/httpClient";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { askMainServer } from "@/state/services/askMainServer";
import {
  SearchPixabayImagesResponseResolver,
  UploadPixabayImagesResponseResolver,
} from "@/validation/answers";
import type { PixabayImageResolver } from "@/validation/serviceRecords";
import { type PageRequest, servePages } from "../sagas/servePages";
import { getImages } from "./imageSearch";

interface Gif {
  images?: Record<string, { url?: string } | undefined>;
}

/**
 * Applies to the GIF request alone; calls through `askMainServer` are not given it.
 */
const TIME_LIMIT = 5000;

/** Moving pictures for a text, as the service describes them. */
async function getGifs(text: string, limit = 5): Promise<Gif[]> {
  // Carries its own key as a parameter, since this request does not pass through the main server.
  const { data } = await httpClient.request<{ data?: Gif[] }>({
    method: "get",
    url: `${env.OUTSIDE_URL}/v1/gifs/search`,
    params: { q: text, api_key: env.GIF_KEY, rating: "g", limit },
    timeout: TIME_LIMIT,
  });
  // An answer without a list counts as nothing found.
  return data.data ?? [];
}

export type FoundImage = Resolved<PixabayImageResolver>;

export interface ImageSearch {
  q: string;
  image_type: "all" | "photo" | "illustration" | "vector";
  safesearch: boolean;
}

/**
 * `start` has two meanings: the Google search passes it on to `getImages`, while the GIF search
 * uses it as the length of the list. A `start` of 10 therefore asks for ten GIFs, not for those
 * after the tenth, and leaving it out asks for five.
 */
interface TextSearch {
  text: string;
  start?: number;
}

/**
 * Merges into the shared interface, which gives these actions typed payloads wherever they are
 * requested or handled.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.IMAGE__PREPARE_SEARCH_IMAGES]: ImageSearch;
    [ActionType.IMAGE__SEARCH_IMAGES]: PageRequest<ImageSearch>;
    [ActionType.IMAGE__SEARCH_IMAGES_SUCCEEDED]: { images: readonly FoundImage[]; noMore: boolean };
    [ActionType.IMAGE__UPLOAD_IMAGES]: { images: readonly FoundImage[] };
    [ActionType.IMAGE__UPLOAD_IMAGES_SUCCEEDED]: { urls: readonly string[] };
    [ActionType.IMAGE__SEARCH_GOOGLE_IMAGES]: TextSearch;
    [ActionType.IMAGE__SEARCH_GOOGLE_IMAGES_SUCCEEDED]: readonly string[];
    [ActionType.IMAGE__SEARCH_GIPHY_IMAGES]: TextSearch;
    [ActionType.IMAGE__SEARCH_GIPHY_IMAGES_SUCCEEDED]: readonly Gif[];
  }
}

/** Finds pictures for terms, and keeps copies of the chosen ones on the app's own server. */
export class ImageSearchSaga extends ProtectedSaga {
  constructor(private readonly services: SagaServices) {
    super();
  }

  /**
   * The text searches are declared parallel, while the upload leaves the policy to `serve`.
   */
  run({ API_URL }: Env) {
    return [
      ...servePages(
        {
          prepare: ActionType.IMAGE__PREPARE_SEARCH_IMAGES,
          preparing: ActionType.IMAGE__PREPARING_SEARCH_IMAGES,
          fetch: ActionType.IMAGE__SEARCH_IMAGES,
          fetching: ActionType.IMAGE__SEARCHING_IMAGES,
          clear: ActionType.IMAGE__CLEAR_SEARCH,
        },
        // The server counts pages, not pictures.
        1,
        async (search, { offset }) => {
          // Offsets count from 0 and the server's pages from 1, so offset 0 asks for page 1 and
          // offset 2 for page 3.
          const reply = await askMainServer(this.services, {
            base: API_URL,
            path: "/search-pixabay-images",
            query: { ...search, page: offset + 1 },
          });
          const { hits } = new SearchPixabayImagesResponseResolver().resolve(reply, true);
          // Only an empty page ends the list. A short page does not, so one more request follows
          // the last pictures before the end is known.
          return { images: hits, noMore: hits.length === 0 };
        },
      ),
      serve(
        { request: ActionType.IMAGE__UPLOAD_IMAGES, progress: ActionType.IMAGE__UPLOADING_IMAGES },
        async ({ images }) => {
          const reply = await askMainServer(this.services, {
            method: "post",
            base: API_URL,
            path: "/upload-pixabay-images",
            body: { images },
          });
          // The caller gets the addresses alone, not the whole reply.
          return { urls: new UploadPixabayImagesResponseResolver().resolve(reply, true).urls };
        },
      ),
      serve(
        {
          request: ActionType.IMAGE__SEARCH_GOOGLE_IMAGES,
          progress: ActionType.IMAGE__SEARCHING_GOOLE_IMAGES,
          policy: "parallel",
        },
        ({ text, start }) => getImages(text, start),
      ),
      serve(
        {
          request: ActionType.IMAGE__SEARCH_GIPHY_IMAGES,
          progress: ActionType.IMAGE__SEARCHING_GIPHY_IMAGES,
          policy: "parallel",
        },
        // The service has no pages: whoever wants more asks for a longer list.
        ({ text, start }) => getGifs(text, start),
      ),
    ];
  }
}
