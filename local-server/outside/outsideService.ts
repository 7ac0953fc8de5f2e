/*
 * Answers in place of video services from the server's own videos, and stores the forms that are
 * sent in. The video routes all draw on getVideoHits and differ in how they search and in the
 * shape of the answer. Forms of every name share one table, from which they can be read back by
 * name.
 */
import { z } from "zod";
import { anyText, integer, oneOf, record, text } from "@/core/validator/rules";
import type { FormFile } from "../http/FormFile";
import { route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import type { Service } from "../Service";
import { getVideoHits } from "../video/getVideoHits";

const hitsPerPage = 20;

/** What the app asks of services that are not ours, and the forms that it fills in. */
export const outsideService: Service = {
  tables: `
    CREATE TABLE IF NOT EXISTS sentForm (
      id INTEGER PRIMARY KEY,
      name TEXT NOT NULL,
      fields TEXT NOT NULL,
      sentAt TEXT NOT NULL
    );
  `,
  routes: {
    "GET /outside/oembed": route({
      access: "anyone",
      query: record({ url: text, format: oneOf(["json"]) }),
      handle: ({ query, origin }) => {
        // The id may stand anywhere in the address, so different kinds of links to a video are
        // understood.
        const video = getVideoHits(origin).find(({ videoId }) => query.url.includes(videoId));
        if (!video) throw new ServerError("GENERAL__NOT_FOUND", "There is no such video");
        return { title: video.title, author_name: video.author.name, thumbnail_url: video.image };
      },
    }),

    "GET /outside/prod/search-yt": route({
      access: "anyone",
      query: record({ query: anyText }),
      handle: ({ query, origin }) => getVideoHits(origin, query.query),
    }),

    "GET /outside/search-videos": route({
      access: "anyone",
      query: record({ q: anyText, page: integer.default(1) }),
      handle: ({ query: { q, page }, origin }) => {
        // Pages count from 1, and smaller numbers are taken as 1. Page 3 skips (3 - 1) * 20 = 40
        // hits.
        const start = (Math.max(page, 1) - 1) * hitsPerPage;
        return { videosSearch: getVideoHits(origin, q).slice(start, start + hitsPerPage) };
      },
    }),

    "POST /forms/:name": route({
      access: "anyone",
      bodyKind: "form",
      body: z.record(z.string(), z.unknown()),
      handle: ({ context, params: { name = "" }, body }) => {
        context.database.run(
          "INSERT INTO sentForm (name, fields, sentAt) VALUES (?, ?, ?)",
          name,
          JSON.stringify(body, (_, value) => (isFile(value) ? value.name : value)),
          new Date(context.now()).toISOString(),
        );
        return {};
      },
    }),

    "GET /forms/:name": route({
      access: "thisMachine",
      // The newest form comes first, as ids grow with each one stored.
      handle: ({ context, params: { name = "" } }) =>
        context.database
          .all<{ fields: string }>("SELECT fields FROM sentForm WHERE name = ? ORDER BY id DESC", name)
          .map(({ fields }) => JSON.parse(fields)),
    }),
  },
};

/**
 * The type of null is "object" too, and "in" would throw on it, so it is ruled out first.
 */
const isFile = (value: unknown): value is FormFile =>
  typeof value === "object" && value !== null && "bytes" in value;
