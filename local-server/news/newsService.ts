import { anyText, boolean, integer, list, record, text } from "@/core/validator/rules";
import { getListPart, listQuery } from "../http/listQuery";
import { Reply } from "../http/Reply";
import { type Call, type Routes, route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import { getPictureOf } from "../pictures/pictures";
import type { Service } from "../Service";
import { toVideoHit } from "../video/toVideoHit";
import { getCatalogue } from "../video/videos";
import { type Article, articles, levels } from "./articles";

const day = 24 * 60 * 60 * 1000;
const isForLearners = ({ categories }: Article) => categories.some((name) => levels.includes(name));

export const newsService: Service = {
  routes: {
    "GET /news": listNews((article) => !isForLearners(article)),
    "GET /news-learn": listNews(isForLearners),

    "GET /news/getcontent": route({
      access: "anyone",
      query: record({ url: text, saved: boolean.optional() }),
      handle: ({ query, origin }) => {
        const article = articles.find(({ id }) => query.url === addressOf(id, origin));
        if (!article) throw new ServerError("GENERAL__NOT_FOUND", "Only our own articles can be read here");
        return { title: article.title, content: toHtml(article), image: pictureOf(article, origin) };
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
      access: "anyone",
      query: record({ ...listQuery, lang: anyText.default("en") }),
      handle: ({ query, origin }) =>
        getListPart(getCatalogue(origin), query).map((video) => toVideoHit(video, origin)),
    }),
  },
};

function listNews(belongs: (article: Article) => boolean): Routes[string] {
  return route({
    access: "anyone",
    query: record({
      curPage: integer.default(0),
      limit: integer.default(10),
      cateId: anyText.or(list(anyText)).default([]),
    }),
    handle: ({ query: { curPage, limit, cateId }, context, origin }) => {
      const asked = [cateId].flat().filter(Boolean);
      const isAsked = (names: string[], { categories }: Article) =>
        names.length === 0 || names.some((name) => categories.includes(name));
      const found = articles
        .filter(belongs)
        .filter((article) =>
          isAsked(
            asked.filter((name) => levels.includes(name)),
            article,
          ),
        )
        .filter((article) =>
          isAsked(
            asked.filter((name) => !levels.includes(name)),
            article,
          ),
        );
      // Callers begin to count at 0 or at 1.
      const start = Math.max(curPage - 1, 0) * limit;
      return found.slice(start, start + limit).map((article) => describe(article, context, origin));
    },
  });
}

function describe(article: Article, context: Call<"anyone", unknown, unknown>["context"], origin: string) {
  const { id, author, title, description, categories } = article;
  // One a day, so that there is always something new.
  const age = articles.indexOf(article) * day;
  return {
    _id: id,
    author,
    title,
    description,
    url: addressOf(id, origin),
    urlToImage: pictureOf(article, origin),
    publishedAt: new Date(Math.floor(context.now() / day) * day - age).toISOString(),
    content: toHtml(article),
    source: "Tovi News",
    cate: categories,
  };
}

const addressOf = (id: string, origin: string) => `${origin}/news/article/${id}`;
const pictureOf = ({ picture }: Article, origin: string) =>
  "scene" in picture ? `${origin}/media/scenes/${picture.scene}.jpg` : getPictureOf(picture.drawing, origin);
const toHtml = ({ paragraphs }: Article) => paragraphs.map((paragraph) => `<p>${paragraph}</p>`).join("\n");

function drawPage(article: Article, origin: string): Reply {
  return Reply.html(`<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${article.title}</title>
<style>body { font: 1.125rem/1.6 system-ui; max-width: 40rem; margin: 0 auto; padding: 1rem }
img { width: 100%; border-radius: 12px }</style>
<article><h1>${article.title}</h1><p><em>${article.description}</em></p>
<img src="${pictureOf(article, origin)}" alt="">${toHtml(article)}<p>${article.author}</p></article></html>`);
}
