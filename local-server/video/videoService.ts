/*
 * Answers the course list request, and hands the tables and routes for clip progress to the server
 * with it. A request is narrowed in three steps: the collections are filtered by the query, put in
 * order with the help of the account and the database, and cut to one page.
 */
import { anyText, boolean, integer, record } from "@/core/validator/rules";
import { route, takingToken } from "../http/Route";
import type { Service } from "../Service";
import { arrangeVideos } from "./arrangeVideos";
import { clipProgressRoutes, clipProgressTables } from "./clipProgressRoutes";
import { getCollections } from "./collections";
import { getPage } from "./getPage";

/**
 * "a,,b" becomes ["a", "b"]. A missing or empty parameter becomes an empty list, which filters
 * nothing.
 */
const names = anyText.transform((text) => text.split(",").filter(Boolean)).default([]);

/** What the course service keeps of videos; the catalogue itself is in the content queries. */
export const videoService: Service = {
  tables: clipProgressTables,
  routes: {
    ...takingToken(clipProgressRoutes),

    "GET /course/get-video-courses": route({
      access: "optional",
      query: record({
        ids: names,
        categories: names,
        difficulties: names,
        feature: boolean.optional(),
        after: anyText.default(""),
        number: integer.optional(),
      }),
      handle: ({ query: { ids, categories, difficulties, feature, ...page }, context, account, origin }) => {
        // The query brings only texts, so a value is turned into text first: a difficulty of 2
        // matches "2".
        const isOneOf = (wanted: string[], value: unknown) =>
          !wanted.length || wanted.includes(String(value));
        // A collection must pass all four conditions. `feature=false` works like no `feature`: it
        // does not pick the others.
        const found = getCollections(origin).filter(
          (collection) =>
            isOneOf(ids, collection.courseID) &&
            isOneOf(categories, collection.primaryCategory) &&
            isOneOf(difficulties, collection.difficulty) &&
            (!feature || collection.isFeatured),
        );
        const { database } = context;
        const arranged = arrangeVideos(found, { account, database }, ({ difficulty, units }) => {
          const videos = units.flatMap(({ dialogs }) => dialogs);
          return {
            difficulty,
            topics: videos.flatMap(({ topics }) => topics),
            videoIds: videos.map(({ _id }) => _id),
          };
        });
        return getPage(arranged, page, ({ courseID }) => courseID);
      },
    }),
  },
};
