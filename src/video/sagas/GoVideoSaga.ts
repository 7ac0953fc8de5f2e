/*
 * Answers requests for the video catalogue: searches, newest videos, videos of a category,
 * highlights, rows by category, the category list and single collections. Most handlers turn their
 * payload into one query for `VideoApi.findVideos`, with `toPage` working out the cursor and the
 * page size. The rows by category are built by `fetchByCategories`, which sends a query for each
 * row and returns ids along with a shared table of the videos. The handlers keep no state between
 * requests, so whoever asks has to send back the cursor of the page before.
 */
import { ActionType } from "@/core/actions/ActionType";
import { GoCategoryType } from "@/core/enums/GoCategoryType";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import type { ObservableGoCategory } from "@/state/video/ObservableGoCategory";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { type Collection, findCollections } from "../catalogue/findCollections";
import { VideoApi, type VideoCategory, type VideoPage, type VideoQuery } from "../catalogue/VideoApi";

interface ListPayload {
  /** The cursor behind the last page; empty for the first one. */
  lastCursor?: string;
  number?: number;
  /** How many of the wanted videos are there already. */
  pos?: number;
  options?: VideoQuery;
}

/**
 * Differs from `ListPayload` in the name of the cursor: a search passes `after`, which `toPage`
 * takes as it is, while the lists have to rename their `lastCursor`.
 */
interface SearchPayload extends Omit<ListPayload, "lastCursor"> {
  text?: string;
  after?: string;
}

interface CategoriesPayload {
  settings: {
    /** The ids of the learner's categories; without any, all of the home page are shown. */
    favorite?: readonly string[];
    level?: number | readonly number[];
    /** By row: where its next page starts; an empty text ends the row. */
    after?: Readonly<Record<string, string>>;
  };
  allCategoryList: readonly ObservableGoCategory[];
}

/**
 * Merges the payload types of these actions into the shared `ActionPayloads` interface. It exists
 * for type checking only and adds nothing at run time.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.GO_VIDEO__SEARCH]: SearchPayload;
    /** A search within categories is answered with a page for each. */
    [ActionType.GO_VIDEO__SEARCH_SUCCEEDED]: {
      data: VideoPage | (Omit<VideoPage, "hasNextPage"> & { catId: string })[];
    };
    [ActionType.GO_VIDEO__RECENTLY_FETCH]: ListPayload;
    [ActionType.GO_VIDEO__RECENTLY_FETCH_SUCCEEDED]: { data: VideoPage };
    [ActionType.GO_VIDEO__BY_CATEGORY_FETCH]: ListPayload & { id: string };
    [ActionType.GO_VIDEO__BY_CATEGORY_FETCH_SUCCEEDED]: { data: VideoPage };
    [ActionType.GO_VIDEO__HIGH_LIGHT_FETCH_SUCCEEDED]: { data: { errors: boolean; data: VideoRecord[] } };
    [ActionType.GO_VIDEO_BY_CATEGORY__FETCH]: CategoriesPayload;
    /**
     * Derived from the function itself, so a change to what `fetchByCategories` returns changes
     * the type of this payload for its readers as well.
     */
    [ActionType.GO_VIDEO_BY_CATEGORY__FETCH_SUCCEEDED]: Awaited<ReturnType<typeof fetchByCategories>>;
    [ActionType.GO_CATEGORY__FETCH_SUCCEEDED]: { categoryList: readonly VideoCategory[] };
    [ActionType.GO_COURSE_SIMPLE__BY_ID_FETCH]: { id: string };
    /** `error` stands for a collection that is gone. */
    [ActionType.GO_COURSE_SIMPLE__BY_ID_FETCH_SUCCEEDED]: {
      data: (Collection & { error?: undefined }) | { error: true };
    };
  }
}

const PAGE_SIZE = 10;
/** What fits beside others on a row is watched in one go. */
const LONGEST_CLIP = 180;
const NEWEST = { sort: "dateFirstPublished", order: -1 } as const;

/**
 * Turns what a caller wants in total into what is still to be fetched: a `number` of 30 with a
 * `pos` of 12 asks for 18. If more are there than wanted, such as 10 and 15, the result is 0 and
 * not negative. A missing cursor becomes the empty text, which stands for the first page.
 */
const toPage = ({
  after,
  number = PAGE_SIZE,
  pos = 0,
}: {
  after?: string;
  number?: number;
  pos?: number;
}) => ({
  after: after ?? "",
  number: Math.max(number - pos, 0),
});

/** Searches and lists the catalogue of videos, its categories and collections. */
export class GoVideoSaga extends PublicSaga {
  run() {
    return [
      serve(
        {
          request: ActionType.GO_VIDEO__SEARCH,
          progress: ActionType.GO_VIDEO__SEARCHING,
          policy: "parallel",
        },
        async ({ text, options = {}, ...paging }: SearchPayload) => {
          // Later spreads win, so `text` and the paging replace fields of the same name in
          // `options`.
          const query = { ...options, text, ...toPage(paging) };
          const { categories = [] } = options;
          // Without categories the answer is a single page; with them it is an array with an entry
          // per category. Readers of the payload have to tell the two forms apart.
          if (categories.length === 0) return { data: await VideoApi.findVideos(query) };
          // Each category is searched by itself, but with the same cursor and page size, so 3
          // categories at a size of 10 can bring 30 videos. `hasNextPage` is left out, as the
          // payload type demands.
          const search = async (catId: string) => {
            const { total, list, lastCursor } = await VideoApi.findVideos({ ...query, categories: [catId] });
            return { catId, total, list, lastCursor };
          };
          // Entries come in the order of `categories`, and one failed query fails the whole
          // search.
          return { data: await Promise.all(categories.map(search)) };
        },
      ),
      serve(
        {
          request: ActionType.GO_VIDEO__RECENTLY_FETCH,
          progress: ActionType.GO_VIDEO__RECENTLY_FETCHING,
          policy: "parallel",
        },
        async ({ lastCursor, options, ...paging }) => ({
          data: await VideoApi.findVideos({
            ...options,
            ...NEWEST,
            ...toPage({ ...paging, after: lastCursor }),
          }),
        }),
      ),
      serve(
        {
          request: ActionType.GO_VIDEO__BY_CATEGORY_FETCH,
          progress: ActionType.GO_VIDEO__BY_CATEGORY_FETCHING,
          policy: "parallel",
        },
        async ({ id, lastCursor, options, ...paging }) => ({
          data: await VideoApi.findVideos({
            ...options,
            categories: [id],
            ...toPage({ ...paging, after: lastCursor }),
          }),
        }),
      ),
      serve(
        {
          request: ActionType.GO_VIDEO__HIGH_LIGHT_FETCH,
          progress: ActionType.GO_VIDEO__HIGH_LIGHT_FETCHING,
          policy: "parallel",
        },
        async () => ({
          data: {
            errors: false,
            data: (await VideoApi.findVideos({ feature: true, number: PAGE_SIZE })).list,
          },
        }),
      ),
      serve(
        {
          request: ActionType.GO_VIDEO_BY_CATEGORY__FETCH,
          progress: ActionType.GO_VIDEO_BY_CATEGORY__FETCHING,
          policy: "parallel",
        },
        fetchByCategories,
      ),
      serve({ request: ActionType.GO_CATEGORY__FETCH, policy: "parallel" }, async () => ({
        categoryList: await VideoApi.getCategories(),
      })),
      serve(
        {
          request: ActionType.GO_COURSE_SIMPLE__BY_ID_FETCH,
          progress: ActionType.GO_COURSE_SIMPLE__BY_ID_FETCHING,
          policy: "parallel",
        },
        async ({ id }) => ({
          data: (await findCollections({ ids: [id] })).list[0] ?? { error: true as const },
        }),
      ),
    ];
  }
}

const onHomePage = ({ type }: ObservableGoCategory) =>
  type === GoCategoryType.HOME || type === GoCategoryType.BOTH;

/**
 * Builds the rows side by side and answers when all are there; a single failure rejects the lot.
 * Rows refer to their videos by id, and the videos themselves are in `clipsCache`.
 */
async function fetchByCategories({ settings, allCategoryList }: CategoriesPayload) {
  const { favorite = [], level = [], after = {} } = settings;
  // Rows follow the order of `allCategoryList`, not that of `favorite`, and a favorite id that
  // isn't in the list gets no row. Favorites are taken whether or not they belong on the home
  // page.
  const categories = allCategoryList.filter((category) =>
    favorite.length > 0 ? favorite.includes(category.id) : onHomePage(category),
  );
  // Shared by all rows, so a video that belongs to two categories is stored once under its `_id`.
  const clipsCache: Record<string, VideoRecord> = {};
  const fetchRow = async ({ id, display_name, displayName, prior, type }: ObservableGoCategory) => {
    // There are three cases: undefined asks for the first page, a text asks for the page behind
    // it, and the empty text marks a row that has ended. The last one sends no request, since an
    // empty `after` would bring the first page again, and answers with an empty list and a total
    // of 0.
    const cursor = after[id];
    const page: VideoPage =
      cursor === ""
        ? { total: 0, lastCursor: "", hasNextPage: false, list: [] }
        : await VideoApi.findVideos({
            ...NEWEST,
            categories: [id],
            difficulties: [level].flat(),
            minDuration: 0,
            maxDuration: LONGEST_CLIP,
            after: cursor ?? "",
            number: PAGE_SIZE,
          });
    for (const video of page.list) clipsCache[video._id] = video;
    // `after` is emptied when no page follows, so that a caller can send it back unchanged and the
    // row stays ended. Passing on `lastCursor` in that case would start another request.
    return {
      id,
      display_name,
      displayName,
      priority: prior,
      type,
      total: page.total,
      more: page.hasNextPage,
      after: page.hasNextPage ? page.lastCursor : "",
      list: page.list.map(({ _id }) => ({ _id })),
    };
  };
  return { data: await Promise.all(categories.map(fetchRow)), clipsCache };
}
