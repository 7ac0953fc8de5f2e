import type { z } from "zod";
import { postGraphQL } from "@/core/request/postGraphQL";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import type { Hit } from "@/state/word-hunt/WordHuntHit";
import { videoAnswers } from "./videoAnswers";

/** What the words of a video are like. */
export interface VideoStatistic {
  /** By word: its class, and how rare it is, from 1 to 5. */
  wordsInfo: Readonly<Record<string, { pos?: string; level?: number } | null>>;
  /** Counts by word class and by frequency, and all of them as `total`. */
  statisticData: { statistic?: Readonly<Record<string, number>> };
}

export interface VideoPage<Item = VideoRecord> {
  total: number;
  lastCursor: string;
  hasNextPage: boolean;
  list: Item[];
}

/** What to find in the catalogue. What is left out does not narrow the search. */
export interface VideoQuery {
  ids?: readonly string[];
  text?: string;
  categories?: readonly string[];
  difficulties?: readonly number[];
  feature?: boolean;
  /** In seconds. */
  minDuration?: number;
  maxDuration?: number;
  sort?: string;
  /** -1 is descending. */
  order?: 1 | -1;
  after?: string;
  number?: number;
}

export interface VideoCategory {
  id: string;
  display_name: string;
  displayName: string;
  alias: string;
  type: string;
  prior: number;
  image: string;
}

export interface SubtitleTrack {
  lang: string;
  name: string;
  /** Made by a machine. */
  auto: boolean;
}

const LINE = "seq transcript cueStart cueEnd";
const FACTS = `_id title description image backdrop difficulty difficultyDescription primaryCategory topics duration
  popularityWeight dateFirstPublished created_at updated_at video { file host yt } startSec stopSec`;
const CLIP = `${FACTS} dialogLines { ${LINE} }`;
const PAGE = "total lastCursor hasNextPage";

interface Question {
  field: string;
  /** The variables with their types, as GraphQL declares them. */
  types?: string;
  /** What is wanted of the answer; left out where it has no fields. */
  fields?: string;
  variables?: object;
  /** The order is the learner's own. */
  isPersonal?: boolean;
}

async function ask<Found>(rule: z.ZodType<Found>, question: Question): Promise<Found> {
  const { field, types = "", fields, variables = {}, isPersonal } = question;
  const names = [...types.matchAll(/\$(\w+)/g)].map(([, name]) => `${name}: $${name}`).join(", ");
  const selection = fields ? ` { ${fields} }` : "";
  const call = types
    ? `query (${types}) { found: ${field}(${names})${selection} }`
    : `{ found: ${field}${selection} }`;
  const { data } = await postGraphQL<{ data?: { found?: unknown } }>(call, variables, undefined, isPersonal);
  const found = data.data?.found;
  if (found === null || found === undefined)
    throw new Error(`The content service has no answer to "${field}".`);
  return rule.parse(found);
}

const VIDEO_TYPES = `$ids: [String], $text: String, $categories: [String], $difficulties: [Int],
  $feature: Boolean, $minDuration: Int, $maxDuration: Int, $sort: String, $order: Int, $after: String, $number: Int`;

const TRACK_TYPES = "$videoId: String!, $lang: String!";

/** What the content service is asked of videos. Failures reach the caller, and a wrong answer is one. */
export const VideoApi = {
  /** Lists leave out the lines and clips of their videos. */
  findVideos: (query: VideoQuery) =>
    ask<VideoPage>(videoAnswers.videos, {
      field: "videos",
      types: VIDEO_TYPES,
      fields: `${PAGE} list { ${FACTS} }`,
      variables: query,
      isPersonal: true,
    }),

  /** How many videos a search finds at each of the levels, in one request. */
  countByLevel: async ({ categories, minDuration, maxDuration }: VideoQuery, levels: readonly number[]) => {
    const search = "categories: $categories, minDuration: $minDuration, maxDuration: $maxDuration, number: 0";
    const counts = levels.map((id) => `level${id}: videos(${search}, difficulties: [${id}]) { total }`);
    const { data } = await postGraphQL<{ data?: Record<string, { total?: unknown } | null> }>(
      `query ($categories: [String], $minDuration: Int, $maxDuration: Int) { ${counts.join(" ")} }`,
      { categories, minDuration, maxDuration },
    );
    const totals: Record<number, number> = {};
    for (const id of levels) {
      const total = data.data?.[`level${id}`]?.total;
      if (typeof total !== "number") throw new Error("The content service did not count the videos.");
      totals[id] = total;
    }
    return totals;
  },

  /** Whole records, in the order of the ids; unknown ones are missing. */
  getVideosByIds: async (ids: readonly string[]): Promise<VideoRecord[]> => {
    const fields = `${PAGE} list { ${CLIP} moreClips { ${CLIP} } }`;
    return (
      await ask<VideoPage>(videoAnswers.videos, {
        field: "videos",
        types: VIDEO_TYPES,
        fields,
        variables: { ids, number: ids.length },
      })
    ).list;
  },

  /** The video that is played from a file; undefined for one that is gone. */
  findByFile: async (file: string): Promise<VideoRecord | undefined> =>
    (
      await ask<VideoPage>(videoAnswers.videos, {
        field: "videos",
        types: "$file: String",
        fields: `${PAGE} list { _id title }`,
        variables: { file },
      })
    ).list[0],

  getCategories: () =>
    ask<VideoCategory[]>(videoAnswers.categories, {
      field: "categories",
      fields: "id display_name displayName alias type prior image",
      isPersonal: true,
    }),

  getTracks: (videoId: string) =>
    ask<SubtitleTrack[]>(videoAnswers.tracks, {
      field: "subtitles",
      types: "$videoId: String!",
      fields: "lang name auto",
      variables: { videoId },
    }),

  /** With `auto`, those of the track that a machine made. */
  getLines: (videoId: string, lang: string, auto = false) =>
    auto
      ? ask<DialogLine[]>(videoAnswers.lines, {
          field: "dialogLines",
          types: `${TRACK_TYPES}, $auto: Boolean`,
          fields: LINE,
          variables: { videoId, lang, auto },
        })
      : ask<DialogLine[]>(videoAnswers.lines, {
          field: "dialogLines",
          types: TRACK_TYPES,
          fields: LINE,
          variables: { videoId, lang },
        }),

  huntWord: async (query: { text: string; after?: string; number?: number }) => {
    const page = await ask<VideoPage<Hit>>(videoAnswers.hits, {
      field: "wordHunt",
      types: "$text: String!, $after: String, $number: Int",
      fields: `${PAGE} list { _id title image video { file host yt } totalHits hits { ${LINE} } }`,
      variables: query,
    });
    return { ...page, list: page.list.map((hit) => ({ ...hit, hits: formatDialogLines(hit.hits) })) };
  },

  getHits: async (query: { text: string; videoId: string; from?: number; number?: number }) =>
    formatDialogLines(
      await ask<DialogLine[]>(videoAnswers.lines, {
        field: "wordHits",
        types: "$text: String!, $videoId: String!, $from: Int, $number: Int",
        fields: LINE,
        variables: query,
      }),
    ),

  getWords: (videoId: string) =>
    ask<VideoStatistic>(videoAnswers.words, {
      field: "videoWords",
      types: "$videoId: String!",
      variables: { videoId },
    }),
};
