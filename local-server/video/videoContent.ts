/*
 * Supplies the GraphQL types and resolvers for browsing videos, reading their lines and hunting
 * for words in them. Lists start from the catalogue for the caller's origin, are filtered and,
 * where it applies, arranged for the learner, and are cut into pages last. Questions about words
 * and subtitles go to `getDialogLines` instead, which also knows clips by their ids. Apart from
 * the learner's settings and watched videos, nothing here depends on earlier requests.
 */
import { GoCategoryType } from "@/core/enums/GoCategoryType";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { favorite } from "@/core/tables/favorite";
import type { DialogLine } from "@/state/video/VideoRecord";
import type { ContentPart } from "../content/ContentPart";
import { getListPart } from "../http/listQuery";
import { readSettings } from "../interests/readSettings";
import { arrangeVideos } from "./arrangeVideos";
import { countWords } from "./countWords";
import { createTextFilter } from "./createTextFilter";
import { findHits } from "./findHits";
import { getPage } from "./getPage";
import { type CatalogueVideo, getCatalogue, getDialogLines, isCompilation } from "./videos";

interface Paging {
  after?: string | null;
  number?: number | null;
}

/**
 * GraphQL arguments can be left out or be null, and the code treats both alike: no such filter.
 */
interface VideoQuery extends Paging {
  /**
   * If given, even as an empty list, the other filters and the sort are ignored.
   */
  ids?: string[] | null;
  file?: string | null;
  text?: string | null;
  categories?: string[] | null;
  difficulties?: number[] | null;
  /**
   * Only true filters; false is the same as leaving it out.
   */
  feature?: boolean | null;
  minDuration?: number | null;
  maxDuration?: number | null;
  sort?: string | null;
  /**
   * -1 sorts downwards, anything else upwards.
   */
  order?: number | null;
}

const subtitleNames = { en: "English", vi: "Tiếng Việt", zh: "中文" };
/**
 * How many lines `wordHunt` sends along with each video; `wordHits` gives the rest.
 */
const firstHits = 3;
const withAutomaticTrack = "why-whales-sing";

/** As a machine writes it down: without capitals and full stops. */
const asHeard = (line: DialogLine) => ({
  ...line,
  transcript: line.transcript.toLowerCase().replace(/[.,!?:;]/g, ""),
});

/**
 * Each field under `extend type Query` has a resolver of the same name in `queries`, so the two
 * have to change together.
 */
export const videoContent: ContentPart = {
  types: `
    type Category { id: String display_name: String displayName: String alias: String
      type: String prior: Int image: String }
    type Videos { total: Int lastCursor: String hasNextPage: Boolean list: [Video] }
    type Video { _id: String title: String description: String image: String backdrop: String
      difficulty: Int difficultyDescription: String primaryCategory: String topics: [Int] duration: Int
      popularityWeight: Float dateFirstPublished: String created_at: String updated_at: String
      video: Source startSec: Float stopSec: Float dialogLines: [Line] moreClips: [Video] }
    type Source { file: String host: Boolean yt: String }
    type Line { seq: Int transcript: String cueStart: Int cueEnd: Int }
    type Subtitle { lang: String name: String auto: Boolean }
    type Hunt { total: Int lastCursor: String hasNextPage: Boolean list: [Hit] }
    type Hit { _id: String title: String image: String video: Source totalHits: Int hits: [Line] }
    extend type Query {
      categories: [Category]
      videos(ids: [String], file: String, text: String, categories: [String], difficulties: [Int], feature: Boolean,
        minDuration: Int, maxDuration: Int, sort: String, order: Int, after: String, number: Int): Videos
      subtitles(videoId: String!): [Subtitle]
      dialogLines(videoId: String!, lang: String!, auto: Boolean): [Line]
      wordHunt(text: String!, after: String, number: Int): Hunt
      wordHits(text: String!, videoId: String!, from: Int, number: Int): [Line]
      videoWords(videoId: String!): JSON
    }
  `,
  queries: {
    // Only topics with something to watch. First come those that have it for the learner's level.
    categories: (_: object, { account, origin }) => {
      const videos = getCatalogue(origin);
      // Undefined without an account. Each difficulty is then compared with itself, all distances
      // are 0, and the stable sort keeps the order of the topics.
      const level = account && readSettings(account)[UserExtraDataName.USER_LEVEL];
      return favorite
        .flatMap(({ id, name, image }) => {
          const own = videos.filter(({ topics }) => topics.includes(Number(id)));
          // For a learner of level 3, a topic with videos of levels 1 and 4 has the distances 2
          // and 1. The smaller one, 1, decides its place.
          const distances = own.map(({ difficulty }) => Math.abs(difficulty - (level ?? difficulty)));
          const category = {
            id,
            display_name: name,
            displayName: name,
            alias: image,
            type: GoCategoryType.BOTH,
          };
          // The distance is there only for sorting and is taken off again before the answer.
          return own[0] ? [{ ...category, image: own[0].image, distance: Math.min(...distances) }] : [];
        })
        .toSorted((one, other) => one.distance - other.distance)
        .map(({ distance, ...category }, index) => ({ ...category, prior: index + 1 }));
    },

    videos: ({ sort, order, after, number, ...query }: VideoQuery, { account, context, origin }) => {
      const videos = getCatalogue(origin);
      const page = { after, number };
      if (query.ids) return getPage(findByIds(videos, query.ids), page, getId);
      const _sort = sort ? `${sort}:${order === -1 ? "DESC" : "ASC"}` : undefined;
      // Nothing is cut off here: arranging needs all videos that fit, and `getPage` counts them
      // for `total`.
      const found = getListPart(videos.filter(createFilter(query)), { _start: 0, _limit: -1, _sort });
      // Whoever sorts all videos wants the newest. Within topics, it only decides between those that suit alike.
      if (sort && !query.categories?.length) return getPage(found, page, getId);
      const { database } = context;
      // A video already carries `difficulty` and `topics`; as an item to arrange, it consists of
      // just itself.
      const arranged = arrangeVideos(found, { account, database }, (video) => ({
        ...video,
        videoIds: [video._id],
      }));
      return getPage(arranged, page, getId);
    },

    // A language is offered only if the video has lines in it, and the automatic track comes after
    // the written ones.
    subtitles: ({ videoId }: { videoId: string }) => [
      ...Object.entries(subtitleNames).flatMap(([lang, name]) =>
        getDialogLines(videoId, lang).length > 0 ? [{ lang, name, auto: false }] : [],
      ),
      ...(videoId === withAutomaticTrack ? [{ lang: "en", name: subtitleNames.en, auto: true }] : []),
    ],

    dialogLines: ({ videoId, lang, auto }: { videoId: string; lang: string; auto?: boolean | null }) =>
      getDialogLines(videoId, lang).map((line) => (auto ? asHeard(line) : line)),

    wordHunt: ({ text, after, number }: Paging & { text: string }, { origin }) => {
      const found = getCatalogue(origin).flatMap((video) => {
        // A compilation shows other videos again, so its lines would only repeat hits that those
        // already give.
        const hits = isCompilation(video._id) ? [] : findHits(getDialogLines(video._id, "en"), text);
        // With five hits, `totalHits` is 5 and `hits` holds the first three.
        return hits.length > 0 ? [{ ...video, totalHits: hits.length, hits: hits.slice(0, firstHits) }] : [];
      });
      return getPage(found, { after, number }, getId);
    },

    wordHits: (query: { text: string; videoId: string; from?: number | null; number?: number | null }) => {
      const { text, videoId, from, number } = query;
      // `from` counts hits, not lines: after the three that `wordHunt` sent, 3 goes on with the
      // fourth.
      const hits = findHits(getDialogLines(videoId, "en"), text).slice(from ?? 0);
      return hits.slice(0, number ?? hits.length);
    },

    videoWords: ({ videoId }: { videoId: string }) => countWords(getDialogLines(videoId, "en")),
  },
};

/**
 * May stand below its users, because the resolvers run only after the whole module has loaded.
 */
const getId = ({ _id }: { _id: string }) => _id;

/** In the order asked for; clips have ids of their own. */
function findByIds(videos: CatalogueVideo[], ids: string[]): CatalogueVideo[] {
  // Clips are found only by their ids: the other lists search whole videos alone.
  const all = videos.flatMap((video) => [video, ...((video.moreClips ?? []) as CatalogueVideo[])]);
  // An unknown id adds nothing, and one that is asked for twice comes twice.
  return ids.flatMap((id) => all.find(({ _id }) => _id === id) ?? []);
}

function createFilter(query: VideoQuery): (video: CatalogueVideo) => boolean {
  const { file, text, categories, difficulties, feature, minDuration, maxDuration } = query;
  // Prepared once for all videos. It sees only title and description, so a word that is merely
  // spoken does not count here.
  const fits = createTextFilter(text ?? "");
  // All conditions must hold, but one shared topic is enough. Topics are numbers and categories
  // strings, hence the conversion.
  return ({ title, description, topics, difficulty, duration, isFeatured, video }) =>
    (!file || file === video.file) &&
    fits(`${title} ${description}`) &&
    (!categories?.length || topics.some((topic) => categories.includes(String(topic)))) &&
    (!difficulties?.length || difficulties.includes(difficulty)) &&
    (!feature || isFeatured) &&
    duration >= (minDuration ?? 0) &&
    duration <= (maxDuration ?? Number.POSITIVE_INFINITY);
}
