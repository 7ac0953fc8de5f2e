/*
 * Serves the articles as lists, as single pages and as bare content, and recommends videos. Both
 * lists come from listNews, which filters by kind, level and topic, sorts by age, moves what suits
 * the account to the front and only then cuts out the page. No article has a stored date: its age
 * follows from its place and the number of the day, so the order and the shown date change at
 * midnight UTC without any state. The addresses given out in a list are the ones that the content
 * route recognizes.
 */
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { anyText, boolean, integer, list, record, text } from "@/core/validator/rules";
import { isNewsLevel, newsLevels, toNewsLevel } from "@/state/news/newsLevels";
import type { Account } from "../account/Accounts";
import { getListPart, listQuery } from "../http/listQuery";
import { Reply } from "../http/Reply";
import { type Call, type Routes, route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import { arrange } from "../interests/arrange";
import { readSettings } from "../interests/readSettings";
import { getPictureOf } from "../pictures/pictures";
import type { Service } from "../Service";
import { arrangeVideos } from "../video/arrangeVideos";
import { toVideoHit } from "../video/toVideoHit";
import { getCatalogue } from "../video/videos";
import { type Article, articles } from "./articles";

/**
 * In milliseconds, like the clock of the context.
 */
const day = 24 * 60 * 60 * 1000;
/**
 * One level among the categories is enough. The two lists use this test and its opposite, so each
 * article is in exactly one of them.
 */
const isForLearners = ({ categories }: Article) => categories.some(isNewsLevel);

export const newsService: Service = {
  routes: {
    "GET /news": listNews((article) => !isForLearners(article)),
    "GET /news-learn": listNews(isForLearners),

    "GET /news/getcontent": route({
      access: "anyone",
      query: record({ url: text, saved: boolean.optional() }),
      handle: ({ query, origin }) => {
        // The address is built anew for each article and compared as a whole, so nothing is
        // fetched. An address with another origin than that of this request finds nothing.
        const article = articles.find(({ id }) => query.url === addressOf(id, origin));
        if (!article) throw new ServerError("GENERAL__NOT_FOUND", "Only our own articles can be read here");
        return { title: article.title.en, content: toHtml(article), image: pictureOf(article, origin) };
      },
    }),

    "GET /news/article/:id": route({
      access: "anyone",
      handle: ({ params, origin }) => {
        const article = articles.find(({ id }) => id === params.id);
        if (!article) throw new ServerError("GENERAL__NOT_FOUND", "There is no such article");
        return drawPage(article, origin);
      },
    }),

    "GET /cms/video-recommends": route({
      access: "optional",
      query: record({ ...listQuery, lang: anyText.default("en") }),
      handle: ({ query: { _sort, ...part }, context, account, origin }) => {
        const { database } = context;
        // The whole catalogue is sorted before it is arranged, and the asked part is cut out last.
        // If it were cut first, a video outside that part could never move up to the learner.
        const sorted = getListPart(getCatalogue(origin), { _start: 0, _limit: -1, _sort });
        const arranged = arrangeVideos(sorted, { account, database }, (video) => ({
          ...video,
          videoIds: [video._id],
        }));
        return getListPart(arranged, part).map((video) => toVideoHit(video, origin));
      },
    }),
  },
};

function listNews(belongs: (article: Article) => boolean): Routes[string] {
  return route({
    access: "optional",
    query: record({
      curPage: integer.default(0),
      limit: integer.default(10),
      cateId: anyText.or(list(anyText)).default([]),
    }),
    handle: ({ query: { curPage, limit, cateId }, context, account, origin }) => {
      // A name that is given once comes as text, several come as a list: flat() makes a list of
      // both. Empty names are dropped, so "cateId=" asks for nothing special.
      const asked = [cateId].flat().filter(Boolean);
      // Without names everything passes, otherwise one match is enough.
      const isAsked = (names: string[], { categories }: Article) =>
        names.length === 0 || names.some((name) => categories.includes(name));
      // For beginner, intermediate and science an article must have one of the two levels and also
      // the topic. In a single filter, any science article would pass, whatever its level.
      const found = articles
        .filter(belongs)
        .filter((article) => isAsked(asked.filter(isNewsLevel), article))
        .filter((article) =>
          isAsked(
            asked.filter((name) => !isNewsLevel(name)),
            article,
          ),
        );
      const today = Math.floor(context.now() / day);
      // With 5 siblings, place 3 on day 20,002 has the age (3 + 20,002) % 5 = 0 and is on top. A
      // day later its age is 1, and place 2 has 0. Articles of equal age keep the order in which
      // they were read.
      const newestFirst = found.toSorted((one, other) => getAge(one, today) - getAge(other, today));
      // Callers begin to count at 0 or at 1.
      const start = Math.max(curPage - 1, 0) * limit;
      // With a limit of 10, pages 0 and 1 both start at 0 and page 3 starts at 20. The cut must
      // come after arranging, or each page would be arranged only within itself.
      return arrangeArticles(newestFirst, account)
        .slice(start, start + limit)
        .map((article) => describe(article, context, origin));
    },
  });
}

/** In days. Each level has one new article a day, and begins anew after the last: there is always something new on top. */
const getAge = ({ place, siblings }: Article, today: number) => (place + today) % siblings;

/** Nearest to the learner's level first, and the newest of those. What they have read stays, as pages are numbered. */
function arrangeArticles(found: Article[], account: Account | undefined): Article[] {
  if (!account) return found;
  const settings = readSettings(account);
  const level = newsLevels.indexOf(toNewsLevel(settings[UserExtraDataName.USER_LEVEL]));
  const topics = settings[UserExtraDataName.USER_FAVORITE_TOPIC_READER];
  return arrange(found, { level, topics }, ({ categories }) => {
    // An article without a level counts as being at the learner's own, so general news are told
    // apart by topic only.
    const own = newsLevels.findIndex((name) => categories.includes(name));
    // Level names are taken out, so that they are not compared with the favorite topics.
    return { level: own < 0 ? level : own, topics: categories.filter((name) => !isNewsLevel(name)) };
  });
}

function describe(article: Article, context: Call<"anyone", unknown, unknown>["context"], origin: string) {
  const { id, author, title, description, categories } = article;
  // Must be the same day number as in listNews, or the dates would not fall in the order of the
  // list. An age of 2 gives midnight UTC two days ago.
  const today = Math.floor(context.now() / day);
  return {
    _id: id,
    author,
    title: title.en,
    description: description.en,
    url: addressOf(id, origin),
    urlToImage: pictureOf(article, origin),
    publishedAt: new Date((today - getAge(article, today)) * day).toISOString(),
    content: toHtml(article),
    source: "Tovi News",
    cate: categories,
  };
}

/**
 * Used both for giving out addresses and for recognizing them, so a change here must also be made
 * in the route that opens the page.
 */
const addressOf = (id: string, origin: string) => `${origin}/news/article/${id}`;
const pictureOf = ({ picture }: Article, origin: string) =>
  "scene" in picture ? `${origin}/media/scenes/${picture.scene}.jpg` : getPictureOf(picture.drawing, origin);
/**
 * Only the English sentences are shown, with a space between sentences and one p element for each
 * paragraph.
 */
const toHtml = ({ paragraphs }: Article) =>
  paragraphs.map((paragraph) => `<p>${paragraph.map(({ en }) => en).join(" ")}</p>`).join("\n");

function drawPage(article: Article, origin: string): Reply {
  return Reply.html(`<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${article.title.en}</title>
<style>body { font: 1.125rem/1.6 system-ui; max-width: 40rem; margin: 0 auto; padding: 1rem }
img { width: 100%; border-radius: 12px }</style>
<article><h1>${article.title.en}</h1><p><em>${article.description.en}</em></p>
<img src="${pictureOf(article, origin)}" alt="">${toHtml(article)}<p>${article.author}</p></article></html>`);
}
